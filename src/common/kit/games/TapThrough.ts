/** Something that changes with every tap: a bag that tears, a plate that fills. A tap on its last look ends it. */
import { type Control, image, layout } from '#engine';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { LittleGame } from '../games';
import { centred, screen } from '../parts';

interface TapScript {
  /** The middle of the picture. */
  x: number;
  y: number;
  /** Its looks in their order; an empty text for nothing yet. */
  looks: readonly string[];
  /** The sound of each change; the last one stands for all that follow. */
  sounds?: readonly string[];
  /** The whole screen takes the taps, not only the picture. */
  isWide?: true;
}

export class TapThrough extends layout(image('look', centred)) implements LittleGame {
  private taps = 0;
  private over = (): void => {};

  constructor(private readonly script: TapScript) {
    super();
  }

  onAdd(): void {
    const { x, y, isWide } = this.script;
    Object.assign(this.look, { x, y });
    if (isWide) this.hitArea = { x: 0, y: 0, ...screen };
    this.next.on('click', this, this.tap);
  }

  get next(): Control {
    return this.script.isWide ? this : this.look;
  }

  play(over: () => void): void {
    this.over = over;
    this.taps = 0;
    this.look.skin = this.script.looks[0];
  }

  private tap(): void {
    const { looks, sounds = [] } = this.script;
    this.taps += 1;
    const look = looks[this.taps];
    if (look === undefined) {
      this.over();
      return;
    }
    const sound = sounds[this.taps - 1] ?? sounds.at(-1);
    if (sound) BaseSoundPlay.instance.playSound(sound);
    this.look.skin = look;
  }
}
