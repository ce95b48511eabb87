/** The full pages of the comic: the land of the game, the crowd, and two who look at each other through a screen. */
import { animation, image } from '#engine';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { Page } from '#game/common/kit/page';
import { centred, screen } from '#game/common/kit/parts';
import { goes } from '#game/common/kit/tracks';
import { pack2, sound, voice } from '../chapter6';

const inTheMatch = { music: sound(4), shift: 1 } as const;

const land = image(
  { skin: pack2('skey.png') },
  image('cloud', { y: 294, skin: pack2('yun.png') }),
  image({ skin: pack2('shan.png') }),
  image({ skin: pack2('ground.png') }),
);
const drifts = { part: 'cloud', from: 750, to: -1200, ms: 80000 } as const;

export class MainbgView1 extends comicPage(land) {
  override readonly page: Page<this> = {
    ...inTheMatch,
    layer: 2,
    at: 201,
    hasGuide: true,
    clouds: [drifts],
    strip: { end: 205, leadsTo: 206 },
  };
}

export class MainbgView2 extends comicPage(
  image(
    { skin: pack2('mainbg2.png') },
    image('pop8', { x: 374, y: 812, ...centred, skin: pack2('POP08.png') }),
  ),
) {
  override readonly page: Page<this> = {
    ...inTheMatch,
    layer: 3,
    at: 207,
    begins: [{ pops: 'pop8', sound: sound(21) }],
    strip: { end: 209, leadsTo: 210 },
  };
}

export class MainbgView3 extends comicPage(land) {
  override readonly page: Page<this> = {
    ...inTheMatch,
    layer: 4,
    at: 211,
    clouds: [drifts],
    strip: { end: 214, leadsTo: 215 },
  };
}

export class MainbgView4 extends comicPage(
  image({ ...screen, skin: 'pack/common/BG.png' }),
  image(
    'he',
    { y: 150, skin: pack2('bg10_1.png') },
    image('pop14', { x: 459, y: 197, ...centred, skin: pack2('POP14.png') }),
  ),
  image(
    'she',
    { x: 394, y: 600, skin: pack2('bg10_2.png') },
    image('pop15', { x: -148, y: 783, ...centred, skin: pack2('POP15.png') }),
  ),
  animation('meet', { he: { y: goes(-600, 150, 12) }, she: { y: goes(1200, 600, 12) } }),
) {
  override readonly page: Page<this> = {
    ...inTheMatch,
    layer: 5,
    at: 216,
    begins: [
      { plays: 'meet' },
      { pops: 'pop14', voice: voice(39), after: 500 },
      { pops: 'pop15', after: 800 },
    ],
    leadsTo: 400,
    // One swipe would cut off what he says.
    rules: [{ up: 216, twice: true, ready: () => this.pop14.scaleX === 1, set: 400 }],
  };
}
