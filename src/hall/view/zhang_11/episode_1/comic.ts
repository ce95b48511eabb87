/** The comic of episode 1: a long flight of steps, a photograph, and a push that was meant for nobody. */
import { animation, box, image, panel } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { ComicScript } from '#game/common/comic/Comic';
import type { Page } from '#game/common/kit/page';
import { centred, stack } from '#game/common/kit/parts';
import { grows } from '#game/common/kit/tracks';
import { pack1, sound, strips11 } from '../chapter11';

/** The clouds, which stand in the sky twice, one behind the other. */
const CLOUDS = 1492;

class MainbgView1 extends comicPage(
  image(
    { skin: pack1('tiao_19.png') },
    box(
      'clouds',
      {},
      image({ skin: pack1('tiao_22.png') }),
      image({ x: CLOUDS, skin: pack1('tiao_22.png') }),
    ),
    image('steps', { y: 500, skin: pack1('tiao_20.png') }),
  ),
) {
  override readonly page: Page<this> = {
    music: sound(5),
    ambience: sound(13),
    layer: 2,
    at: 201,
    hasGuide: true,
    clouds: [{ part: 'clouds', from: 0, to: -CLOUDS, ms: 16600 }],
    drag: { part: 'steps', top: 0, rest: 500 },
    strip: { end: 205, leadsTo: 300 },
  };
}

const strip: StripScript = {
  ...strips11,
  panels: {
    202: {
      art: [
        image(
          { x: 25, skin: pack1('tiao_1.png') },
          panel(
            { x: 77, y: 7, width: 600, height: 364 },
            image('friends', { x: 7, y: 400, skin: pack1('tiao_2.png') }),
          ),
          image('pop3', { x: 587, y: 104, ...centred, skin: pack1('pop03.png') }),
        ),
        image(
          { x: 25, y: 994, skin: pack1('tiao_4.png') },
          panel(
            { x: 6, y: 9, width: 687, height: 383 },
            image('elbow', { x: -500, y: -9, skin: pack1('tiao_3.png') }),
          ),
        ),
        image({ x: 25, y: 1420, skin: pack1('tiao_5.png') }),
        image('street', { x: -300, y: 2102, skin: pack1('tiao_8.png') }),
        image('left', { x: -600, y: 2149, skin: pack1('tiao_6.png') }),
        image('right', { x: 500, y: 1982, skin: pack1('tiao_7.png') }),
        animation('clicks', { pop3: grows(3) }),
      ],
      follows: [
        { part: 'friends', line: 0.6, by: 1, min: 23, max: 400 },
        { part: 'elbow', axis: 'x', line: 0.1, by: -1, min: -500, max: -4 },
        { part: 'street', axis: 'x', line: -0.6, by: -0.5, min: -300, max: 0 },
        { part: 'left', axis: 'x', line: -0.6, by: -1, min: -600, max: -29 },
        { part: 'right', axis: 'x', line: -0.6, by: 1, min: 252, max: 500 },
      ],
      cues: [{ line: 0.6, at: 377, plays: 'clicks' }],
      bubbles: [
        [318, 1480, 0.5, 0.5],
        [541, 1581, 0.5, 0.5],
      ],
    },
    203: {
      art: [
        image({ x: 25, skin: pack1('tiao_9.png') }),
        image('street', { x: 400, y: 1232, skin: pack1('tiao_12.png') }),
        panel(
          { x: 43, y: 1237, width: 708, height: 392 },
          image('lira', { x: 800, y: 3, skin: pack1('tiao_11.png') }),
        ),
        image('teoric', { x: -300, y: 1067, skin: pack1('tiao_10.png') }),
        image({ x: 25, y: 1694, skin: pack1('tiao_13.png') }),
        image('arm', { x: -600, y: 2306, skin: pack1('tiao_14.png') }),
      ],
      follows: [
        { part: 'street', axis: 'x', line: -0.1, by: 0.5, min: 38, max: 400 },
        { part: 'lira', axis: 'x', line: -0.1, by: 1, min: 190, max: 800 },
        { part: 'teoric', axis: 'x', line: -0.1, by: -1, min: -300, max: -40 },
        { part: 'arm', axis: 'x', line: -0.7, by: -1, min: -600, max: 0 },
      ],
      cues: [{ line: -0.1, at: 676, sound: 15, isOnce: true }],
    },
    204: {
      art: [
        image({ skin: pack1('tiao_21.png') }),
        image({ x: 26, y: 950, skin: pack1('tiao_15.png') }),
        image(
          { y: 1640, skin: pack1('tiao_17.png') },
          panel(
            { y: 39, width: 750, height: 1112 },
            image('falls', { y: -1200, skin: pack1('tiao_16.png') }),
          ),
          image('pop6', { x: 412, y: -49, anchorX: 0.5, skin: pack1('pop06.png') }),
        ),
        ...stack(62, [pack1('tiao_18.png'), 2968]),
        animation('lands', { pop6: grows(3) }),
      ],
      follows: [{ part: 'falls', line: 0.2, at: 724, by: -1.5, min: -1200, max: 0 }],
      cues: [{ line: 0.2, at: 1524, plays: 'lands', sound: 16 }],
      bubbles: [
        [506, 1000, 0.5, 0.5],
        [381, 3005, 0.5, 0.5],
      ],
    },
  },
};

export const comic: ComicScript = { strip, pages: [MainbgView1], turns: [] };
