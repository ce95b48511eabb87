/** The man in black looks down on the town, and sees a little smoke. */
import { animation, image, label } from '#engine';
import type { ComicScript } from '#game/common/comic/Comic';
import { centred } from '#game/common/kit/parts';
import { goes, grows } from '#game/common/kit/tracks';
import { strips1 } from '../chapter1';
import { MainbgView, pack } from './pages';
import { threat } from './words';

/** What he says is written over the roofs, one letter after another. */
const letters = [...threat].map((text, i) => ({ name: `letter${i}`, text, i }));

export const comic: ComicScript = {
  pages: [MainbgView],
  strip: {
    ...strips1,
    isBright: true,
    panels: {
      3: {
        art: [
          image('coat', { x: 537, y: -24, ...centred, skin: pack('shua') }),
          image('glint', { x: 364, y: 112, ...centred, skin: pack('star') }),
          ...letters.map(({ name, text, i }) =>
            label(name, { x: 87 + i * 48, y: 2380, fontSize: 48, color: '#f4f6ff', text }),
          ),
          animation('flaps', { coat: grows(14) }),
          animation('shines', { glint: { scale: goes(0, 0.6, 14) } }),
          animation(
            'writes',
            Object.fromEntries(letters.map(({ name, i }) => [name, { alpha: goes(0, 1, 5, i * 5) }])),
          ),
        ],
        cues: [
          { line: 0.67, plays: 'flaps', sound: 30 },
          { at: 112, line: 0.7, plays: 'shines' },
          { at: 2380, line: 0.9, plays: 'writes', voice: 28, isOnce: true },
        ],
        bubbles: [
          [345, 924, 0.5, 0.5, { voice: 23, line: 0.7 }],
          [258, 1264, 0.5, 0.5, { voice: 24 }],
          [482, 1988, 0.5, 0.5, { voice: 27, line: 0.9 }],
        ],
      },
    },
  },
  turns: [],
};
