/** A rainy night over the town. A television tower rises, and somebody stands on it. */
import { animation, box, image } from '#engine';
import { type Skyline, skylinePage } from '#game/common/comic/SkylinePage';
import { type Page, slide, still } from '#game/common/kit/page';
import { folder } from '#game/common/kit/parts';
import { sways } from '#game/common/kit/tracks';
import { sound } from '../chapter1';

export const pack = folder('pack/bg_1_4', '.png');

export class MainbgView extends skylinePage(
  image('sky', { skin: pack('mainbg') }),
  image('cloud1', { y: 1, skin: pack('yun1') }),
  box(
    'houses',
    { y: 515 },
    image('house1', { skin: pack('house1') }),
    image('tower', { skin: pack('dianshita') }, image('glow', { x: 142, y: 260, skin: pack('guangyun') })),
  ),
  image('cloud2', { y: 1119, skin: pack('yun2') }),
  image('rain', { skin: pack('rain') }),
  animation('pours', { rain: { alpha: sways(1, 0.7, 20) } }),
  animation('glows', { glow: { alpha: sways(0.5, 1, 30) } }),
) {
  override readonly page: Page<this> = {
    layer: 1,
    at: 1,
    shift: 0,
    fills: ['sky', 'rain'],
    middle: ['houses', 'cloud2'],
    clouds: [
      { part: 'cloud1', from: 750, to: -1000, ms: 160000 },
      { part: 'cloud2', from: 750, to: -1130, ms: 40000 },
    ],
    loops: ['glows', 'pours'],
    // The wind up here is all the music there is.
    music: sound(2),
    rules: [
      { up: 3, mode: still, set: 4 },
      { up: 4, mode: still, set: 5 },
      { down: 3, mode: still, to: slide },
      { down: 4, mode: still, set: 3, to: slide },
    ],
  };
  override readonly skyline: Skyline<this> = {
    rows: [
      { part: 'house1', top: -516, bottom: 300, by: 1 },
      { part: 'tower', top: -515, bottom: 1800, by: 2 },
    ],
    least: 40,
  };
}
