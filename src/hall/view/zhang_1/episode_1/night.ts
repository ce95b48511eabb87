/** The second strip: a man in black catches a runaway. On the second reading it is the kindest lie in the book. */
import { animation, box, image, panel } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { black, folder, stack } from '#game/common/kit/parts';
import { goes, grows } from '#game/common/kit/tracks';
import { strips1 } from '../chapter1';
import { MainBgView } from './MainBgView';

const pack = folder('pack/big', '.png');

/** The night comes with the panel: the higher the finger has brought it, the darker is what lies above and around. */
const dusk = (height: number) => image('dusk', { ...black, y: -1624, height: 1624 + height, alpha: 0 });
const falls = { part: 'dusk', axis: 'alpha', line: 0.5, by: -0.003, min: 0, max: 0.7 } as const;

const pops = grows(12);

/** Half a hand's breadth nearer, from this frame on. */
const walks = (x: number, y: number, from: number) => ({
  x: goes(x, x + 10, 5, from),
  y: goes(y, y - 10, 5, from),
});

const strip: StripScript = {
  ...strips1,
  isBright: true,
  panels: {
    3: {
      art: [
        dusk(2660),
        image({ skin: pack('long1') }),
        panel({ x: 90, y: 1984, width: 559, height: 610 }, image('shadow', { y: 610, skin: pack('shadow') })),
      ],
      follows: [falls, { part: 'shadow', by: 1, min: 0, max: 610, line: -0.57 }],
      cues: [
        { line: 0.98, sound: 26 },
        { line: 2 / 3, at: 1096, sound: 17 },
      ],
      bubbles: [
        [612, 783, 0.5, 0.5],
        [176, 1096, 0.5, 0.5],
      ],
    },
    // The street shows through, and his words stay on it while the strip moves on.
    4: {
      art: [
        box(
          'words',
          {},
          image('stop', { x: 517, y: 535, anchorX: 1, anchorY: 1, skin: pack('pop_3') }),
          image('onlyYou', { x: 542, y: 619, anchorX: 0.5, skin: pack('pop_4') }),
        ),
        animation('speaks', { stop: pops }),
        animation('goesOn', { onlyYou: pops }),
      ],
      hold: {
        edge: 'top',
        swipes: [
          { plays: 'speaks', voice: 0, sound: 38, stays: true },
          { plays: 'goesOn', voice: 1, stays: true },
        ],
      },
      follows: [{ part: 'words', by: -1, min: 0, max: 2000, line: 0 }],
    },
    5: {
      art: [dusk(2760), ...stack(0, [pack('long2'), 0])],
      follows: [falls],
      bubbles: [
        [288, 472, 0.8, 0, { voice: 3 }],
        [606, 944, 0.5, 1, { voice: 39 }],
        [513, 1201, 1, 0.2, { voice: 4 }],
        [428, 2244, 0, 0.5],
        [466, 2401, 0.5, 0, { voice: 6 }],
      ],
    },
    6: {
      art: [
        image({ skin: pack('bg_3') }),
        image('left', { x: 346, y: 146, skin: pack('pp_1') }),
        image('right', { x: 163, y: 442, skin: pack('pp_2') }),
        animation('firstStep', { left: walks(346, 146, 0), right: walks(163, 442, 5) }),
        animation('secondStep', { left: walks(356, 136, 0), right: walks(173, 432, 5) }),
      ],
      // He takes two steps, and then he waits.
      hold: {
        edge: 'foot',
        swipes: [{ plays: 'firstStep', sound: 49 }, { plays: 'secondStep', sound: 49 }, {}],
      },
    },
    7: {
      art: [dusk(2000), ...stack(70, [pack('long3'), 0])],
      follows: [falls],
      cues: [{ line: 0.9, sound: 33 }],
      bubbles: [
        [604, 675, 0.5, 0.5, { voice: 7 }],
        [230, 1311, 0.7, 0, { voice: 37 }],
      ],
    },
    8: { art: stack(0, [pack('bg_4'), 0]), bubbles: [[330, 471, 0, 1, { voice: 8, line: 1.1 }]] },
  },
};

export const night: ComicScript = { strip, pages: [MainBgView], turns: [] };
