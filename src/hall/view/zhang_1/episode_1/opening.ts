/** The first strip: a girl out of the rain, a man on two chairs, and a bet. Nobody speaks; everything moves. */
import { animation, image, label, panel, type TimelineKeys } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { centred, folder, stack } from '#game/common/kit/parts';
import { goes, grows, shows, sways } from '#game/common/kit/tracks';
import { strips1 } from '../chapter1';
import { MainbgView0 } from './MainbgView0';

const pack = folder('pack/bg_0', '.png');

const slides = (from: number, to: number, frames = 5) => ({ x: goes(from, to, frames) });

/** Typed letter by letter, from this frame on. */
const types = (text: string, from = 0): TimelineKeys[string] => ({
  text: [[0, ''], ...[...text].map((_, i) => [from + i * 2, text.slice(0, i + 1)] as [number, string])],
});

const typed = <const Name extends string>(name: Name, y: number) =>
  label(name, { x: 470, y, width: 214, height: 24, fontSize: 18, color: '#fdfdfd' });

const strip: StripScript = {
  ...strips1,
  isBright: true,
  panels: {
    201: {
      art: [
        panel(
          { x: 24, width: 701, height: 419 },
          image({ skin: pack('new_goubg1') }),
          image('shadow', { x: 709, y: 422, alpha: 0.8, skin: pack('new_renbg') }),
          image('zzz', { x: 79, y: 239, ...centred, skin: pack('new_zzz') }),
        ),
        image(
          { x: 24, y: 707, skin: pack('new_goubg2') },
          image('woof', { x: 376, y: 83, anchorX: 0.5, anchorY: 1, skin: pack('new_hengbg') }),
        ),
        image({ x: 29, y: 1646, skin: pack('new_nvbg') }),
        panel(
          { x: 29, y: 1427, width: 721, height: 1186 },
          image('hmpf', { x: 141, y: 120, ...centred, skin: pack('new_hengbg2') }),
          image('heroine', { x: 6, y: 400, skin: pack('new_nvRole') }),
        ),
        animation('sleeps', { zzz: grows(5) }),
        animation('barks', { woof: grows(5) }),
        animation('snorts', { hmpf: grows(5) }),
      ],
      cues: [
        { line: 2 / 3, plays: 'sleeps', stays: true },
        { line: 1 / 3, plays: 'barks', sound: 63, stays: true },
        { line: -0.55, plays: 'snorts' },
      ],
      follows: [
        { part: 'shadow', axis: 'x', by: 1, min: 353, max: 709, line: 2 / 3 },
        { part: 'shadow', by: 1, min: 41, max: 422, line: 2 / 3 },
        { part: 'heroine', by: 1, min: 38, max: 400, line: -1 / 3 },
      ],
    },
    202: { art: stack(25, [pack('long1'), 0]) },
    203: {
      art: [
        image({ x: 25, skin: pack('long2') }),
        image('toothpick', { x: 362, y: -59, anchorX: 1, skin: pack('qianzi') }),
        image('thud', { x: 386, y: 117, ...centred, skin: pack('pa') }),
        animation('falls', {
          toothpick: { x: goes(562, 362, 5), y: goes(-359, -59, 5) },
          thud: grows(2, 6),
        }),
      ],
      cues: [
        { line: 0.5, plays: 'falls', sound: 55 },
        { line: -0.05, sound: 52, isOnce: true },
      ],
    },
    204: {
      art: stack(25, [pack('long3'), 0]),
      bubbles: [
        [563, 93, 0.5, 1],
        [168, 137, 0.7, 1],
        [483, 416, 0.65, 0],
        [424, 1195, 1, 0],
      ],
    },
    205: {
      art: [
        image({ x: 25, skin: pack('long4') }),
        image('lines', { x: 375, y: 1737, ...centred, skin: pack('speedline4') }),
        animation('pulses', { lines: { scale: sways(1, 0.99, 10) } }),
      ],
      cues: [{ line: -0.5, plays: 'pulses', loops: true }],
      bubbles: [
        [209, 29, 0.5, 1],
        [539, 436, 0.5, 0.5],
        [289, 957, 0.7, 0],
        [558, 1431, 0.6, 1],
      ],
    },
    206: {
      art: [
        image({ x: 25, skin: pack('long5') }),
        image(
          'crowd',
          { y: 1286, skin: pack('bg_5') },
          image('cheer', { x: 103, y: 78, ...centred, skin: pack('pop10') }),
        ),
        image(
          'loudmouth',
          { y: 1834, skin: pack('bgNao_5') },
          image('dare', { x: 413, y: 111, ...centred, skin: pack('pop11') }),
        ),
        animation('fromTheRight', { crowd: slides(1021, 121), cheer: grows(2, 6) }),
        animation('fromTheLeft', { loudmouth: slides(-750, 0), dare: grows(2, 6) }),
      ],
      cues: [
        { line: -0.3, plays: 'fromTheRight' },
        { line: -0.5, plays: 'fromTheLeft' },
      ],
      bubbles: [[389, 79, 0.7, 1]],
    },
    207: {
      art: [
        image({ skin: pack('long6') }),
        panel(
          { x: 25, y: 660, width: 700, height: 420 },
          image('dog', { x: 0, y: -3, skin: pack('role') }),
          ...([1, 2, 3] as const).map(n => image(`dot${n}`, { y: 150, skin: pack('point') })),
        ),
        image(
          'groan',
          { y: 1088, skin: pack('pop13') },
          ...([1, 2, 3] as const).map(n => image(`face${n}`, { x: 53, y: 62, skin: pack(`touxu${n}`) })),
        ),
        animation('trots', {
          dog: slides(0, 100),
          dot1: slides(-600, 99, 10),
          dot2: slides(-600, 52, 15),
          dot3: slides(-600, 9, 20),
        }),
        animation('comesIn', { groan: slides(897, 497) }),
        animation('takeTurns', {
          face1: { visible: shows(0, 5) },
          face2: { visible: shows(5, 10) },
          face3: { visible: [...shows(10), [14, true]] },
        }),
      ],
      cues: [
        { line: -0.1, plays: 'trots' },
        { line: -0.3, plays: 'comesIn' },
        { line: -0.3, plays: 'takeTurns', loops: true },
      ],
      bubbles: [[426, 56, 0.7, 1]],
    },
    208: {
      art: [
        image({ x: 21, skin: pack('long7') }),
        typed('account', 880),
        typed('password', 936),
        image('button', { x: 231, y: 1231, skin: pack('mouseup') }),
        image('pressed', { x: 231, y: 1231, skin: pack('mousedown') }),
        image('click1', { x: 251, y: 1308, ...centred, skin: pack('da') }),
        image('click2', { x: 185, y: 1325, ...centred, skin: pack('da') }),
        animation('logsIn', { account: types('oyzvvgiu0108'), password: types('**********', 26) }),
        animation('clicks', {
          button: { visible: sways(true, false, 10) },
          pressed: { visible: shows(5, 10) },
          click1: grows(5),
          click2: grows(5, 5),
        }),
      ],
      cues: [
        { line: 0.1, plays: 'logsIn', sound: 21 },
        { line: -0.1, plays: 'clicks', sound: 54 },
      ],
    },
    209: {
      art: [
        image({ skin: pack('naicha2') }),
        image({ x: 375, y: 1130, ...centred, skin: 'pack/common/goonbg.png' }),
      ],
    },
  },
};

export const opening: ComicScript = { strip, pages: [MainbgView0], turns: [] };
