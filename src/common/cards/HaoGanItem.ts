/** The affection card: slides in with flying hearts when an answer brings one of the leads closer. */
import { animation, dispose, type Image, image, label, layout, timer, tween } from '#engine';
import { centred } from '#game/common/kit/parts';
import { sways } from '#game/common/kit/tracks';

const HEART = 'pack/common/hao_heart.png';
const START = { x: 33, y: 33, alpha: 1, scale: 0.4, ...centred };
const heart = <const Name extends string>(name: Name) => image(name, { skin: HEART, ...START });

/** Where the hearts fly to, one after another. */
const FLIGHTS = [
  { x: 33, y: -24 },
  { x: 50, y: -34 },
  { x: 11, y: -44 },
  { x: 30, y: -4 },
  { x: 50, y: -14 },
];

export class HaoGanItem extends layout(
  image(
    'box_haogan',
    { skin: 'pack/common/hao_bg1.png' },
    image(
      'quanbg',
      { x: 20, y: 6, skin: 'pack/common/hao_bg11.png' },
      heart('heart1'),
      heart('heart2'),
      heart('heart3'),
      heart('heart4'),
      heart('heart5'),
      image('heartbg', { x: 32, y: 36, ...centred, skin: HEART }),
    ),
    image({ x: 216, y: 29, skin: 'pack/common/hao_up.png' }),
    label('txt_haogan', {
      x: 104,
      y: 19,
      width: 104,
      height: 37,
      fontSize: 30,
      color: '#ffffff',
      align: 'right',
      valign: 'middle',
      text: '好感度',
    }),
  ),
  animation('ani1', { heartbg: { scale: sways(1, 0.9, 4) } }),
) {
  onAdd(): void {
    Object.assign(this, { x: -350, y: 200, alpha: 1 });
  }

  /** Whom the answer pleased. Nobody keeps the picture as it is. */
  setBackbg(varen: number, halden: number, teoric: number): void {
    const everybody = varen && halden && teoric;
    const picture = everybody ? 3 : varen ? 1 : halden ? 4 : teoric ? 2 : 0;
    if (picture === 0) return;
    this.box_haogan.skin = `pack/common/hao_bg${picture}.png`;
    this.quanbg.skin = `pack/common/hao_bg${picture}${picture}.png`;
  }

  playAnim(): void {
    // The one before may still be there.
    dispose(this);
    this.onAdd();
    for (const heart of this.hearts) Object.assign(heart, START);
    tween.to(this, { x: 0 }, 500, { ended: () => this.flyHearts() });
    timer.once(2500, this, () => tween.to(this, { alpha: 0 }, 500, { ended: () => this.ani1.stop() }));
  }

  onRemove(): void {
    dispose(this);
    this.destroy();
  }

  private get hearts(): Image[] {
    return [this.heart1, this.heart2, this.heart3, this.heart4, this.heart5];
  }

  private flyHearts(): void {
    this.ani1.play({ loop: true });
    this.hearts.forEach((heart, i) => {
      timer.once(i * 200, this, () => {
        tween.to(heart, FLIGHTS[i], 2000);
        timer.once(1000, this, () => tween.to(heart, { scale: 0 }, 1000));
      });
    });
  }
}
