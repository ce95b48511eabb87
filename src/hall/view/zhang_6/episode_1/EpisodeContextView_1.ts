import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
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
    start: DialogView1,
    entries: {
      150: DialogView2,
      160: DialogView3,
      200: 'comic',
      400: { scene: DialogView2, card: { id: 9, role: 3 } },
      450: DialogView3,
      500: DialogView4,
      560: DialogView5,
      600: DialogView6,
      630: DialogView7,
    },
    comic,
  };
}
