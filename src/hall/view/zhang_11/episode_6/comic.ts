/** The comic of Varen's route: a rainy night in May, fourteen years ago, and what was paid for it. */
import { animation, image } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { ComicScript } from '#game/common/comic/Comic';
import type { Page } from '#game/common/kit/page';
import { centred, stack } from '#game/common/kit/parts';
import { sways } from '#game/common/kit/tracks';
import { pack6, sound, strips11, voice } from '../chapter11';

const music = sound(23);

/** A river, and a bridge over it. */
class MainbgView1 extends comicPage(image({ skin: pack6('mainbg1.png') })) {
  override readonly page: Page<this> = {
    layer: 1,
    at: 441,
    hasGuide: true,
    music,
    strip: { end: 446, leadsTo: 447 },
  };
}

/** The house, when it has stopped raining. */
class MainbgView2 extends comicPage(
  image(
    { skin: pack6('mainbg2.png') },
    image('star1', { x: 13, skin: pack6('star1.png') }),
    image('star2', { x: 162, y: 9, skin: pack6('star1.png') }),
    image('cloud', { y: 100, skin: pack6('yun.png') }),
    image({ skin: pack6('mainbg4.png') }),
  ),
  animation('twinkle', { star1: { alpha: sways(0.8, 0.5, 25) }, star2: { alpha: sways(1, 0, 30) } }),
) {
  override readonly page: Page<this> = {
    layer: 2,
    at: 448,
    music,
    loops: ['twinkle'],
    clouds: [{ part: 'cloud', from: 0, to: -1300, ms: 40000 }],
    strip: { end: 451, leadsTo: 452 },
  };
}

/** The bureau today: he tells her the rest. */
class MainbgView3 extends comicPage(
  image(
    { skin: pack6('mainbg3.png') },
    image('pop27', { x: 322, y: 746, anchorX: 0.3, anchorY: 1, skin: pack6('POP27.png') }),
    image('pop28', { x: 508, y: 1125, ...centred, skin: pack6('POP28.png') }),
  ),
) {
  override readonly page: Page<this> = {
    layer: 3,
    at: 453,
    music,
    begins: [
      { pops: 'pop27', voice: voice(20) },
      { pops: 'pop28', after: 500 },
    ],
    strip: { end: 457, leadsTo: 500, isReturning: true },
  };
}

const strip: StripScript = {
  ...strips11,
  panels: {
    442: {
      art: stack(25, [pack6('tiao1.png'), 92]),
      bubbles: [
        [242, 162, 0, 1],
        [238, 426, 0, 0],
        [306, 1186, 0.9, 1],
        [416, 1395, 1, 0],
      ],
    },
    443: {
      art: stack(24, [pack6('tiao2_1.png'), 0], [pack6('tiao2_2.png'), 1196]),
      bubbles: [
        [153, 71, 0, 1],
        [391, 463, 0.5, 0.5],
        [455, 763, 0.4, 1],
        [247, 907, 0.3, 1],
        [227, 1356, 0.5, 0.5],
        [445, 1607, 0.5, 0.5],
      ],
    },
    444: {
      art: stack(25, [pack6('tiao3_1.png'), 0], [pack6('tiao3_2.png'), 700], [pack6('tiao3_3.png'), 1400]),
      bubbles: [
        [158, 61, 0.5, 0.5],
        [137, 722, 0.5, 0.5],
        [538, 913, 0.7, 1],
        [423, 1300, 0.8, 0],
        [205, 1702, 0.5, 0.5],
        [492, 2006, 0.7, 0],
        [145, 2186, 0.5, 0.5],
      ],
    },
    445: {
      art: stack(25, [pack6('tiao4.png'), 0]),
      bubbles: [
        [277, 113, 0.7, 1],
        [258, 525, 0.4, 0],
        [417, 1476, 0.5, 0.5],
      ],
    },
    449: {
      art: stack(25, [pack6('tiao5.png'), 115]),
      bubbles: [
        [161, 107, 0.5, 0.5],
        [273, 1114, 0.6, 1],
        [251, 1370, 0, 0.7],
      ],
    },
    450: {
      art: stack(25, [pack6('tiao6.png'), 115]),
      bubbles: [
        [252, 269, 0, 1],
        [409, 987, 0.5, 0.5],
        [413, 1415, 0.5, 0.5],
      ],
    },
    454: {
      art: stack(35, [pack6('tiao7.png'), 0], [pack6('tiao8.png'), 1550]),
      bubbles: [
        [164, 111, 0.5, 1, { voice: 21 }],
        [469, 262, 0.5, 0.5],
        [210, 511, 0.3, 0, { voice: 22 }],
        [465, 909, 0.5, 0.5],
        [189, 1188, 0.5, 0.5],
        [368, 1628, 0.3, 1, { voice: 23 }],
        [394, 2319, 0.4, 1],
        [404, 2912, 0.5, 0.5],
      ],
    },
    455: {
      art: stack(35, [pack6('tiao9.png'), 0]),
      bubbles: [
        [183, 27, 0.5, 0.5],
        [479, 164, 0.5, 0.5],
        [324, 786, 0, 0.2, { voice: 24 }],
        [304, 1376, 0.7, 1],
        [417, 1784, 0.5, 0],
      ],
    },
    456: {
      art: stack(0, [pack6('tiao10_1.png'), 0], [pack6('tiao10_2.png'), 930]),
      bubbles: [
        [218, 32, 0.5, 0.5],
        [284, 668, 0.6, 0],
        [274, 1287, 0.5, 0.5],
      ],
    },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView1, MainbgView2, MainbgView3],
  turns: [{ at: 447 }, { at: 452 }],
};
