/** His hand, which has to be cleaned and then covered. Each time a finger takes hold of the ring and slides off it. */
import { animation, image, layout, timer } from '#engine';
import type { LittleGame } from '#game/common/kit/games';
import { centred, dusk } from '#game/common/kit/parts';
import { goes } from '#game/common/kit/tracks';
import { pack1 } from '../chapter11';

const RING = 'pack/common/quan.png';
/** Where a finger takes hold: the head of the swab, and the middle of the plaster. */
const HOLDS = { swab: { x: 402, y: 780 }, plaster: { x: 370, y: 869 } };

export class WoundCare
  extends layout(
    dusk,
    image(
      'hand',
      { x: 375, y: 811, ...centred, skin: pack1('wu_shang3.png') },
      image('scratch', { skin: pack1('wu_shang6.png') }),
      image('advice', { x: 60, y: 980, skin: pack1('wu_shang7.png') }, image('words')),
      image('swab', { x: 350, y: 740, skin: pack1('wu_shang9.png') }),
      image('bottle', { skin: pack1('wu_shang8.png') }),
      image('covered', { skin: pack1('wu_shang2.png') }),
      image('plaster', { x: 260, y: 814, skin: pack1('wu_shang1.png') }),
      image(
        'ring',
        { ...centred, scale: 1.5, skin: RING },
        // It runs ahead, and takes no touch itself.
        image('way', { skin: RING, mouseEnabled: false }),
      ),
    ),
    animation('opens', {
      hand: {
        scaleY: goes(0.005, 1, 5, 5),
      },
    }),
    animation('showsTheWay', { way: { y: goes(0, -250, 18), alpha: goes(0.8, 0, 18) } }),
    animation('cleans', {
      scratch: {
        alpha: [
          [5, 1],
          [10, 0.7],
          [15, 0.4],
          [20, 0],
        ],
      },
      swab: {
        x: [
          [0, 350],
          [5, 149],
          [10, 249],
          [15, 8],
          [20, 248],
        ],
        y: [
          [0, 740],
          [5, 264],
          [10, 216],
          [15, 283],
          [20, 223],
        ],
      },
    }),
    animation('covers', {
      plaster: {
        x: goes(260, 143, 5),
        y: goes(814, 288, 5),
        alpha: goes(1, 0, 1, 5),
      },
      covered: { alpha: goes(0, 1, 1, 5) },
      advice: { alpha: goes(1, 0, 1, 5) },
    }),
  )
  implements LittleGame
{
  private isClean = false;
  private over = (): void => {};

  onAdd(): void {
    this.ring.on('leave', this, this.slideOff);
  }

  play(over: () => void): void {
    this.over = over;
    this.opens.play();
    this.offer(false);
  }

  /** First swab and bottle, then the plaster. */
  private offer(isClean: boolean): void {
    this.isClean = isClean;
    for (const part of [this.scratch, this.swab, this.bottle]) part.alpha = isClean ? 0 : 1;
    this.plaster.alpha = isClean ? 1 : 0;
    this.covered.alpha = 0;
    this.words.skin = pack1(isClean ? 'wu_shang5.png' : 'wu_shang4.png');
    Object.assign(this.ring, isClean ? HOLDS.plaster : HOLDS.swab, { visible: true });
    this.showsTheWay.play({ loop: true });
  }

  private slideOff(): void {
    this.ring.visible = false;
    this.showsTheWay.stop();
    if (this.isClean) {
      this.covers.play();
      timer.once(1000, this, this.over);
    } else {
      this.cleans.play();
      timer.once(1500, this, () => this.offer(true));
    }
  }
}
