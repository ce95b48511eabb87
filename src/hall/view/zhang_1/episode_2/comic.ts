/** The night flight: five pages and four strips, and who walks over them. */
import { animation, image } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { strips1 } from '../chapter1';
import { Admirers } from './Admirers';
import { Arrows } from './Arrows';
import { CrossAngel } from './CrossAngel';
import { LateHunter } from './LateHunter';
import { MainbgView4 } from './MainbgView4';
import { MainbgView5 } from './MainbgView5';
import { MainbgView, MainbgView2, MainbgView3, pack } from './pages';

const strip: StripScript = {
  ...strips1,
  isBright: true,
  pictureTop: 1 / 3,
  panels: {
    3: { x: 60 },
    5: { x: -50, bubbles: [[303, 350, 0, 1, { line: 0.7 }]] },
    7: { x: 60 },
    9: { x: 60, bubbles: [[186, 629, 0.5, 0.5, { line: 0.7, voice: 12 }]] },
    15: { x: 60, bubbles: [[180, 35, 0.5, 0.5]] },
    19: {
      x: 60,
      // The alarm flashes three times and stays on.
      art: [
        image('alarm', { x: 250, y: 371, skin: pack('lighticon') }),
        animation('rings', {
          alarm: {
            alpha: [
              [0, 0],
              [2, 1],
              [5, 0],
              [7, 1],
              [10, 0],
              [12, 1],
            ],
          },
        }),
      ],
      cues: [{ line: -0.1, plays: 'rings', sound: 61, isOnce: true }],
      bubbles: [
        [567, 225, 0.5, 0.5],
        [216, 691, 0.5, 0.5, { voice: 35 }],
        [564, 1139, 0.5, 0.5],
      ],
    },
  },
};

export const comic: ComicScript = {
  pages: [MainbgView, MainbgView2, MainbgView3, MainbgView4, MainbgView5],
  strip,
  turns: [{ at: 7 }, { at: 9 }, { at: 11 }, { at: 16 }],
  turnsAtOnce: true,
  figures: [
    { layer: 1, view: Arrows },
    { layer: 1, view: CrossAngel },
    { layer: 1, view: Admirers },
    { layer: 4, view: LateHunter },
  ],
};
