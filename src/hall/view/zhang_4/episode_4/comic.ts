/** The comic of episode 4: a kerb, a red light, and a flash that was faster than a scooter. */
import { animation, image, panel } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { centred, stack } from '#game/common/kit/parts';
import { goes, grows, shows, sways } from '#game/common/kit/tracks';
import { strips4 } from '../chapter4';
import { pack } from './pack';
import { MainbgView5, MainbgView6, MainbgView7 } from './pages';

const strip: StripScript = {
  ...strips4,
  panels: {
    253: {
      art: [
        panel(
          { width: 750, height: 1721 },
          ...stack(0, [pack('long2'), 0]),
          image('she', { x: 455, y: 540, skin: pack('bg2_2') }),
          image('he', { x: 25, y: 740, skin: pack('bg2_1') }),
        ),
      ],
      // She goes on, and he goes down.
      follows: [
        { part: 'she', line: 0.3, by: 0.5, min: 480, max: 540 },
        { part: 'he', line: 0.3, by: -0.5, min: 740, max: 870 },
      ],
      cues: [{ line: 0.3, at: 260, sound: 11 }],
    },
    257: {
      art: [
        panel(
          { width: 750, height: 1624 },
          image(
            'guard',
            { x: 86, y: 1400, skin: pack('bg3_1') },
            image('sign', { ...centred, x: 97, y: 139, skin: pack('stop') }),
          ),
          ...stack(25, [pack('long3'), 0]),
        ),
        animation('stops', { sign: grows(7) }),
      ],
      follows: [{ part: 'guard', line: -0.2, by: 1, min: 1200, max: 1400 }],
      cues: [{ line: -0.2, plays: 'stops' }],
      bubbles: [
        [328, 107, 0.4, 1],
        [357, 1441, 0.35, 0],
      ],
    },
    258: {
      art: [
        panel(
          { width: 750, height: 2940 },
          ...stack(25, [pack('long4_1'), 0], [pack('long4_2'), 1051]),
          image('streak', { ...centred, x: 375, y: 469, skin: pack('bg4_4') }),
          panel(
            { x: 31, y: 949, width: 687, height: 794 },
            image('pulled', { x: 222, y: 329, skin: pack('bg4_1') }),
            image('pop5', { ...centred, x: 296, y: 161, skin: pack('pop_05') }),
          ),
          image('trail', { ...centred, x: 376, y: 2244, skin: pack('bg4_5') }),
          image({ x: 184, y: 2152, skin: pack('bg4_2') }),
          image(
            'safe',
            { x: 195, y: 2500, skin: pack('bg4_3') },
            image('pop7', { x: 112, y: 273, anchorX: 0.5, skin: pack('pop_07') }),
          ),
        ),
        animation('vanishes', {
          pulled: { x: goes(222, -204, 10), y: goes(329, 299, 10) },
          pop5: grows(4, 11),
        }),
        animation('glows', { streak: { scale: sways(1, 0.98, 10) }, trail: { scale: sways(1, 0.98, 10) } }),
        animation('asks', { pop7: grows(7) }),
      ],
      follows: [{ part: 'safe', line: 0.95, at: 2500, by: 0.7, min: 2320, max: 2500 }],
      cues: [
        { line: 1, plays: 'glows', loops: true },
        { line: -0.1, plays: 'vanishes' },
        { line: 0.95, at: 2758, plays: 'asks' },
      ],
      bubbles: [
        [475, 364, 1, 1, { line: 0.8, sound: 10 }],
        [404, 2160, 0.8, 1, { line: 0.8 }],
      ],
    },
    262: {
      isBright: true,
      art: [
        panel(
          { width: 750, height: 1705 },
          ...stack(0, [pack('long5'), 0]),
          image({ x: 367, y: 1228, skin: pack('bg5_1') }),
          image('pop8', { x: 440, y: 1207, anchorX: 0.4, anchorY: 1, skin: pack('pop_08') }),
        ),
        animation('calls', { pop8: grows(12) }),
        animation('falls', { pop8: { scale: goes(1, 0, 5, 48) } }),
      ],
      cues: [{ line: 0.8, at: 1207, plays: 'calls' }],
      covered: { plays: 'falls' },
    },
    263: {
      x: 25,
      bubbles: [
        [420, 212, 0.2, 1],
        [262, 634, 0.8, 1],
        [368, 1027, 0.5, 0.5],
      ],
    },
    264: {
      art: [
        panel(
          { width: 750, height: 2703 },
          ...stack(25, [pack('long7_1'), 0], [pack('long7_2'), 1243]),
          image('he', { x: 24, y: 2134, skin: pack('bg7_1') }),
          image('pop16', { x: 460, y: 2500, anchorX: 0.2, skin: pack('pop_16') }),
        ),
        animation('comesOut', { he: { visible: shows(1) }, pop16: grows(7) }),
      ],
      cues: [{ line: 0.85, at: 2500, plays: 'comesOut', voice: 13 }],
      bubbles: [
        [324, 137, 0.5, 0.5],
        [457, 988, 0.5, 1],
        [368, 1458, 0.5, 1],
        [206, 1804, 0.5, 0],
      ],
    },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView5, MainbgView6, MainbgView7],
  turns: [{ at: 255 }, { at: 260 }],
};
