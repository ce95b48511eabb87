/** Four keys pop up over a match, and four presses decide it: in the order that the hint names, they win. */
import { box, type Control, create, image, label, layout, timer, tween } from '#engine';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { LittleGame } from '../games';
import { centred, dark } from '../parts';

interface DuelScript {
  /** The folder of its pictures, and of them the one below the hint. */
  skins: string;
  tip: string;
  /** The sound of a key. */
  sound: string;
}

const KEYS = [...'QWER'];
const PLACES = [109, 275, 445, 614];
const ORDER = 'WEQR';
const HINT = '提示：请按W、E、Q、R完成技能操作';

const shade = { ...dark, alpha: 0.5 };

/** It is lit, but not while it is held. */
class DuelKey extends layout(
  image('bg', centred, image('hong')),
  box('btn', { width: 100, height: 100, ...centred }),
) {
  constructor(
    private readonly skins: string,
    readonly letter: string,
    private readonly pressed: (letter: string) => void,
  ) {
    super();
  }

  onAdd(): void {
    this.bg.skin = `${this.skins}bule${this.letter}.png`;
    this.hong.skin = `${this.skins}hot${this.letter}.png`;
    this.btn.on('press', this, () => {
      this.hong.visible = false;
    });
    // A finger that slides off the key does not press it.
    this.btn.on('leave', this, this.light);
    this.btn.on('release', this, () => {
      this.light();
      this.pressed(this.letter);
    });
  }

  private light(): void {
    this.hong.visible = true;
  }
}

export class KeyDuel
  extends layout(
    image(shade),
    image('jianbg'),
    image('maskbg2', shade),
    box(
      'box_jian',
      { x: -3, y: 471.5, width: 750 },
      image(
        'tipbg',
        { x: 3, y: 313 },
        label({
          x: 17,
          y: 2,
          width: 700,
          height: 60,
          fontSize: 30,
          color: '#f4efef',
          align: 'center',
          valign: 'middle',
          text: HINT,
        }),
      ),
    ),
  )
  implements LittleGame<boolean>
{
  private keys: DuelKey[] = [];
  private pressed = '';
  private over: (hasWon: boolean) => void = () => {};

  constructor(private readonly script: DuelScript) {
    super();
  }

  init(): void {
    const { skins, tip } = this.script;
    this.jianbg.skin = `${skins}subg3.png`;
    this.tipbg.skin = `${skins}${tip}.png`;
    this.keys = KEYS.map((letter, i) => {
      const key = create(DuelKey, skins, letter, pressed => this.press(pressed));
      return this.box_jian.addChild(Object.assign(key, { x: PLACES[i], y: 104.5 }));
    });
  }

  get next(): Control | undefined {
    const coming = ORDER.startsWith(this.pressed) && ORDER[this.pressed.length];
    return this.box_jian.visible ? this.keys.find(({ letter }) => letter === coming)?.btn : undefined;
  }

  /** One attempt, without a second try and without a clock. */
  play(over: (hasWon: boolean) => void): void {
    this.pressed = '';
    this.over = over;
    this.maskbg2.alpha = 0;
    this.box_jian.visible = false;
    this.tipbg.visible = false;
    for (const key of this.keys) key.scale = 0;
    timer.once(1000, this, this.showKeys);
  }

  private showKeys(): void {
    this.box_jian.visible = true;
    tween.to(this.maskbg2, { alpha: 0.5 }, 300);
    for (const key of this.keys) tween.to(key, { scale: 1 }, 500);
    timer.once(500, this, this.showHint);
  }

  private showHint(): void {
    this.tipbg.visible = true;
  }

  /** A wrong key gives no sign: all four are judged together. */
  private press(letter: string): void {
    BaseSoundPlay.instance.playSound(this.script.sound);
    this.pressed += letter;
    if (this.pressed.length === ORDER.length) this.over(this.pressed === ORDER);
  }
}
