/** The full pages of the comic: a street of tall houses, a crossing, and the sky again, behind smoke. */
import { box, image } from '#engine';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import { openStrip, type Page, slide, still } from '#game/common/kit/page';
import { pops, type Scrub, scrub, slides } from '#game/common/kit/scrub';
import { sound } from '../chapter4';
import { pack } from './pack';

const inTown = { music: sound(6), ambience: sound(21) };

/** The finger pushes up a house, then two people in front of it, then both together. */
export class MainbgView5 extends comicPage(
  image({ skin: pack('mainbg1') }),
  box(
    'street',
    {},
    image(
      'house',
      { y: 1200 },
      image({ skin: pack('hourse_1') }),
      image({ y: 1072, skin: pack('hourse_2') }),
    ),
    image(
      'walkers',
      { x: 25, y: 1624, skin: pack('long1') },
      image('pop1', { x: 418, y: 122, anchorX: 0.6, anchorY: 1, skin: pack('pop_02') }),
      image('pop2', { x: 405, y: 629, anchorX: 0.5, skin: pack('pop_01') }),
    ),
  ),
) {
  override readonly page: Page<this> = {
    ...inTown,
    layer: 1,
    at: 252,
    hasGuide: true,
    rules: [
      { up: 254, mode: still, set: 255 },
      { down: 254, mode: still, to: slide },
    ],
  };

  protected override scenes(): Record<number, Scrub> {
    return {
      252: scrub(
        [
          slides(this.house, { y: 1200 }, { y: 530 }, 670),
          slides(this.walkers, { y: 1624 }, { y: 530 }, 1094),
          pops(this.pop1),
          pops(this.pop2),
          slides(this.street, { y: 0 }, { y: -1048 }, 1048),
        ],
        { next: openStrip },
      ),
    };
  }
}

export class MainbgView6 extends comicPage(image({ skin: pack('mainbg2') })) {
  override readonly page: Page<this> = {
    ...inTown,
    layer: 2,
    shift: 1,
    at: 256,
    strip: { end: 259, leadsTo: 260, isQuick: true },
  };
}

export class MainbgView7 extends comicPage(image({ skin: pack('mainbg3') })) {
  override readonly page: Page<this> = {
    ...inTown,
    layer: 3,
    shift: 1,
    at: 261,
    hasGuide: true,
    strip: { end: 265, leadsTo: 400 },
  };
}
