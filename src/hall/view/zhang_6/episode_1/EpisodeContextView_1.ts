import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { StepInfo6 } from '../StepInfo6';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';
import { DialogView5 } from './DialogView5';
import { DialogView6 } from './DialogView6';
import { DialogView7 } from './DialogView7';

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo6,
    scenes: {
      1: DialogView1,
      2: DialogView2,
      3: DialogView3,
      4: DialogView4,
      5: DialogView5,
      6: DialogView6,
      7: DialogView7,
    },
    start: 1,
    entries: {
      150: 2,
      160: 3,
      200: 'comic',
      400: { scene: 2, card: { id: 9, role: 3 } },
      450: 3,
      500: 4,
      560: 5,
      600: 6,
      630: 7,
    },
    comic,
  };
}
