/** The full pages of the comic: a room with the blinds closed, and the door that ends it. */
import { animation, image } from '#engine';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { Page } from '#game/common/kit/page';
import { goes } from '#game/common/kit/tracks';
import { pack1, sound } from '../chapter6';

const inTheDark = { music: sound(3), shift: 1 } as const;

export class MainbgView1 extends comicPage(
  image({ skin: pack1('mainbg1.png') }, image('doctor', { y: 344, skin: pack1('mainbg1_1.png') })),
  animation('leansOver', { doctor: { alpha: goes(0, 1, 7) } }),
) {
  override readonly page: Page<this> = {
    ...inTheDark,
    layer: 2,
    at: 201,
    until: 202,
    hasGuide: true,
    swipes: [{ plays: 'leansOver' }],
    strip: { end: 204, leadsTo: 205 },
  };
}

export class MainbgView2 extends comicPage(image({ skin: pack1('mainbg1.png') })) {
  override readonly page: Page<this> = {
    ...inTheDark,
    layer: 3,
    at: 206,
    strip: { end: 210, leadsTo: 211 },
  };
}

export class MainbgView3 extends comicPage(image({ skin: pack1('mainbg1.png') })) {
  override readonly page: Page<this> = {
    ...inTheDark,
    layer: 4,
    at: 212,
    strip: { end: 215, leadsTo: 216 },
  };
}

export class MainbgView4 extends comicPage(
  image(
    { skin: pack1('mainbg2.png') },
    image('pop19', { x: 274, y: 1220, anchorX: 0.3, anchorY: 1, skin: pack1('POP19.png') }),
  ),
) {
  override readonly page: Page<this> = {
    ...inTheDark,
    layer: 5,
    at: 217,
    begins: [{ pops: 'pop19' }],
    strip: { end: 221, leadsTo: 400 },
  };
}
