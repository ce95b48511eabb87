/** The comic of Halden's route: a season, told by somebody who had better not praise anybody. */
import { image } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { ComicScript } from '#game/common/comic/Comic';
import type { Page } from '#game/common/kit/page';
import { stack } from '#game/common/kit/parts';
import { pack7, sound, strips11 } from '../chapter11';

const music = sound(5);

class MainbgView1 extends comicPage(image({ skin: pack7('mainbg1.png') })) {
  override readonly page: Page<this> = {
    music,
    layer: 1,
    at: 402,
    hasGuide: true,
    strip: { end: 405, leadsTo: 406 },
  };
}

class MainbgView2 extends comicPage(image({ skin: pack7('mainbg2.png') })) {
  override readonly page: Page<this> = {
    music,
    layer: 2,
    at: 407,
    strip: { end: 409, leadsTo: 410 },
  };
}

class MainbgView3 extends comicPage(image({ skin: pack7('mainbg1.png') })) {
  override readonly page: Page<this> = {
    music,
    layer: 3,
    at: 411,
    strip: { end: 414, leadsTo: 450 },
  };
}

const strip: StripScript = {
  ...strips11,
  panels: {
    403: {
      art: [image({ x: 25, y: 48, skin: pack7('tiao1.png') })],
      bubbles: [
        [461, 75, 0.8, 1, { voice: 30 }],
        [331, 491, 0.7, 0, { voice: 31 }],
        [269, 1180, 0.3, 1, { voice: 32 }],
        [207, 1526, 0.2, 0, { voice: 33 }],
      ],
    },
    404: {
      art: stack(25, [pack7('tiao2_1.png'), 0], [pack7('tiao2_2.png'), 738], [pack7('tiao2_3.png'), 1296]),
    },
    408: {
      art: stack(-9, [pack7('tiao3_1.png'), 0], [pack7('tiao3_2.png'), 660], [pack7('tiao3_3.png'), 1631]),
      bubbles: [
        [330, 903, 0.9, 1],
        [417, 1316, 0.6, 0],
        [270, 1891, 0.7, 1],
        [350, 2245, 0.8, 0],
      ],
    },
    412: {
      art: stack(39, [pack7('tiao4_1.png'), 0], [pack7('tiao4_2.png'), 936], [pack7('tiao4_3.png'), 1751]),
      bubbles: [
        [358, 67, 0.4, 1, { voice: 34 }],
        [254, 599, 0.2, 0, { voice: 35 }],
        [393, 1344, 0.5, 0.5, { voice: 36 }],
        [199, 2048, 0.2, 1],
      ],
    },
    413: {
      art: stack(39, [pack7('tiao5_1.png'), 0], [pack7('tiao5_2.png'), 1060]),
      bubbles: [
        [390, 397, 0.7, 0],
        [347, 1177, 0.7, 1, { voice: 38 }],
        [435, 1483, 0.7, 0, { voice: 39 }],
        [359, 2263, 0.5, 0.5, { voice: 40 }],
      ],
    },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView1, MainbgView2, MainbgView3],
  turns: [{ at: 406 }, { at: 410 }],
};
