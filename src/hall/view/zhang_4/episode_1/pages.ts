/** The full pages of the comic: houses that rise into a low sun, and the moment in which he falls behind. */
import { box, image } from '#engine';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { Page } from '#game/common/kit/page';
import { pack1, sound, voice } from '../chapter4';

const inTown = { music: sound(2), ambience: sound(21) };

export class MainbgView1 extends comicPage(
  image(
    { skin: pack1('mainbg1.png') },
    image({ x: 324, y: 1282, skin: pack1('sun.png') }),
    image('yun', { y: 328, skin: pack1('yun.png') }),
  ),
  box({ y: 515 }, image('house', { skin: pack1('hourse.png') })),
) {
  override readonly page: Page<this> = {
    ...inTown,
    layer: 2,
    at: 142,
    hasGuide: true,
    clouds: [{ part: 'yun', from: 750, to: -1895, ms: 80000 }],
    drag: { part: 'house', top: 495, rest: 1200, least: 20 },
    strip: { end: 145, leadsTo: 146 },
  };
}

export class MainbgView2 extends comicPage(
  image(
    { skin: pack1('mainbg2.png') },
    image('pop7', { x: 331, y: 705, anchorX: 0.5, anchorY: 1, skin: pack1('pop-07.png') }),
  ),
) {
  override readonly page: Page<this> = {
    ...inTown,
    layer: 3,
    shift: 1,
    at: 160,
    begins: [{ pops: 'pop7', voice: voice(4) }],
    strip: { end: 165, leadsTo: 200 },
  };
}
