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
    image('pop28', { x: 584, y: 850, ...centred, skin: pack6('POP28.png') }),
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
    strip: { end: 457, leadsTo: 500 },
  };
}

const strip: StripScript = {
  ...strips11,
  panels: {
    442: {
      art: stack(25, [pack6('tiao1.png'), 92]),
      bubbles: [
        [60, 370, 0, 1],
        [735, 550, 1, 1],
        [40, 1090, 0, 0.5],
        [735, 1450, 1, 0],
      ],
    },
    443: {
      art: stack(24, [pack6('tiao2_1.png'), 0], [pack6('tiao2_2.png'), 1196]),
      bubbles: [
        [30, 14, 0, 0],
        [40, 640, 0, 0],
        [735, 640, 1, 0],
        [30, 1120, 0, 0.5],
        [20, 1206, 0, 0],
        [60, 1880, 0, 0],
      ],
    },
    444: {
      art: stack(25, [pack6('tiao3_1.png'), 0], [pack6('tiao3_2.png'), 700], [pack6('tiao3_3.png'), 1400]),
      bubbles: [
        [340, 10, 0, 0],
        [40, 714, 0, 0],
        [735, 1130, 1, 0.5],
        [20, 1300, 0, 0.5],
        [560, 1710, 0.5, 0.5],
        [30, 1776, 0, 0],
        [735, 2210, 1, 1],
      ],
    },
    445: {
      art: stack(25, [pack6('tiao4.png'), 0]),
      bubbles: [
        [40, 40, 0, 0],
        [16, 1160, 0, 0],
        [590, 1420, 1, 0, { line: 0.85 }],
      ],
    },
    449: {
      art: stack(25, [pack6('tiao5.png'), 115]),
      bubbles: [
        [30, 140, 0, 0],
        [735, 720, 1, 0],
        [735, 930, 1, 0],
      ],
    },
    450: {
      art: stack(25, [pack6('tiao6.png'), 115]),
      bubbles: [
        [20, 560, 0, 0],
        [735, 740, 1, 0],
        [590, 1420, 1, 0, { line: 0.85 }],
      ],
    },
    454: {
      art: stack(35, [pack6('tiao7.png'), 0], [pack6('tiao8.png'), 1550]),
      bubbles: [
        [30, 16, 0, 0, { voice: 21 }],
        [40, 560, 0, 0],
        [735, 1440, 1, 0, { voice: 22 }],
        [735, 1630, 1, 0],
        [40, 2000, 0, 0],
        [735, 2390, 1, 0, { voice: 23 }],
        [30, 2940, 0, 0],
        [735, 3080, 1, 0],
      ],
    },
    455: {
      art: stack(35, [pack6('tiao9.png'), 0]),
      bubbles: [
        [30, 16, 0, 0],
        [30, 290, 0, 0],
        [735, 1000, 1, 0, { voice: 24 }],
        [20, 1190, 0, 0],
        [375, 1780, 0.5, 0, { voice: 25 }],
      ],
    },
    456: {
      art: stack(0, [pack6('tiao10_1.png'), 0], [pack6('tiao10_2.png'), 930]),
      bubbles: [
        [40, 20, 0, 0],
        [735, 800, 1, 0],
        [40, 1010, 0, 0],
      ],
    },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView1, MainbgView2, MainbgView3],
  turns: [{ at: 447 }, { at: 452 }],
};
