/** Three pages of a night in which nobody sleeps: the house, her pillow, the clock. */
import { animation, box, image } from '#engine';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import { type Skyline, skylinePage } from '#game/common/comic/SkylinePage';
import { type Page, slide, still } from '#game/common/kit/page';
import { centred } from '#game/common/kit/parts';
import { goes, grows, shows, sways } from '#game/common/kit/tracks';
import { pack1, pack2, sound } from '../chapter2';

const music = sound(25);

export class MainbgView1 extends skylinePage(
  image('sky', { skin: pack2('mainbg1.png') }),
  image('star1', { x: 10, alpha: 0.5, skin: pack2('star.png') }),
  image('star2', { x: -155, y: 172, skin: pack1('star2.png') }),
  image({ x: 441, y: 173, skin: pack2('yuliang.png') }),
  image('yun1', { y: 1, skin: pack2('yun.png') }),
  box(
    'houses',
    { y: 515 },
    image('house1', { skin: pack2('hourse1.png') }),
    image('house2', { skin: pack2('treebg.png') }),
  ),
  animation('ani2', { star1: { alpha: sways(0.5, 1, 60) }, star2: { alpha: sways(1, 0, 60) } }),
) {
  override readonly page: Page<this> = {
    layer: 1,
    at: 2,
    shift: 0,
    music,
    fills: ['sky'],
    foot: ['houses'],
    loops: ['ani2'],
    clouds: [{ part: 'yun1', from: 750, to: -1200, ms: 80000 }],
    rules: [
      { up: 5, mode: still, twice: true, set: 6 },
      { down: 5, to: slide },
    ],
  };
  override readonly skyline: Skyline<this> = {
    rows: [
      { part: 'house1', top: 230, bottom: 1200, by: 1 },
      { part: 'house2', top: 617, bottom: 1800, by: 1.2 },
    ],
    least: 40,
  };
}

/** Each bubble grows, the later one after a while. */
const appears = (start: number) => ({ ...grows(12, start), alpha: goes(0, 1, 12, start) });

export class MainbgView2 extends comicPage(
  image(
    { skin: pack2('mainbg2.png') },
    image('pop1', { x: 235, y: 480, ...centred, skin: pack2('pop1.png') }),
    image('pop4', { x: 539, y: 685, anchorX: 0.6, skin: pack2('POP_04.png') }),
  ),
  animation('fibs', { pop1: appears(0), pop4: appears(30) }),
) {
  override readonly page: Page<this> = {
    layer: 2,
    at: 7,
    until: 8,
    music,
    swipes: [{ plays: 'fibs' }],
    // What has been said does not show through the gaps of the strip.
    follows: [
      { part: 'pop1', panel: 9, line: 0.9, by: 0.01, min: 0, max: 1, axis: 'alpha' },
      { part: 'pop4', panel: 9, line: 0.9, by: 0.01, min: 0, max: 1, axis: 'alpha' },
    ],
    strip: { end: 10, leadsTo: 12, waits: true },
  };
}

export class MainbgView3 extends comicPage(
  image(
    { skin: pack2('mainbg3.png') },
    image('one', { x: 520, y: 420, skin: pack2('one.png') }),
    image('two', { x: 520, y: 420, skin: pack2('two.png') }),
    box(
      'hours',
      { x: 327, y: 840 },
      image('txt1', { skin: pack2('txtbg2.png') }),
      image('txt2', { y: 168, skin: pack2('txtbg1.png') }),
      image('txt3', { x: 43, y: 336, skin: pack2('txtbg3.png') }),
    ),
  ),
  animation('strikes', {
    txt1: { alpha: goes(0, 1, 10) },
    txt2: { alpha: goes(0, 1, 10, 24) },
    txt3: { alpha: goes(0, 1, 10, 48) },
    one: { visible: shows(24) },
    two: { visible: shows(48) },
  }),
) {
  override readonly page: Page<this> = {
    layer: 3,
    at: 13,
    until: 14,
    music,
    swipes: [{ plays: 'strikes', sound: sound(5) }],
    follows: [{ part: 'hours', panel: 15, line: 0.9, by: 0.01, min: 0, max: 1, axis: 'alpha' }],
    strip: { end: 17, leadsTo: 99, waits: true },
  };
}
