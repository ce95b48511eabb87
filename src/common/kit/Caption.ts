/** Where and when a scene plays: a plate slides in, the words are typed, the plate fades. */
import { dispose, image, label, layout, panel, timer, tween } from '#engine';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { TextPresenta } from '#game/tool/TextPresenta';

const AWAY = -760;
const STRIPE = 289;

export class Caption extends layout(
  image({ skin: 'pack/common/addressbg.png' }),
  // The stripe is revealed from left to right.
  panel('daimask', { x: 467, y: 47, width: 0, height: 105 }, image({ skin: 'pack/common/addressbg1.png' })),
  label('txt_time', {
    x: 52,
    y: 40,
    width: 352,
    height: 57,
    fontSize: 40,
    color: '#f8eeee',
    valign: 'middle',
  }),
) {
  private readonly typewriter = new TextPresenta();

  reset(): void {
    this.x = AWAY;
    this.alpha = 1;
    this.daimask.width = 0;
    this.txt_time.text = '';
  }

  /** `ended` comes when the plate has gone, a second after it has stood there for long enough. */
  play(
    text: string,
    sound: string | undefined,
    ended: () => void,
    { begins = 1000, stays = 2000 }: { begins?: number; stays?: number } = {},
  ): void {
    this.reset();
    const reveal = (): void => tween.to(this.daimask, { width: STRIPE }, 500);
    tween.to(this, { x: 0 }, 400, { ended: reveal });
    timer.once(begins, this, () => {
      if (sound) BaseSoundPlay.instance.playSound(sound);
      this.typewriter.textPlay(text, this.txt_time, this, () => this.fadeAway(stays, ended));
    });
  }

  onRemove(): void {
    this.typewriter.onRemove();
    dispose(this);
  }

  private fadeAway(ms: number, ended: () => void): void {
    timer.once(ms, this, () =>
      tween.to(this, { alpha: 0 }, 500, { ended: () => timer.once(500, this, ended) }),
    );
  }
}
