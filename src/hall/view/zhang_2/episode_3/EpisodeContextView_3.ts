import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo2 } from '../StepInfo2';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';
import { DialogView5 } from './DialogView5';
import { DialogView6 } from './DialogView6';

export class EpisodeContextView_3 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo2,
    start: DialogView1,
    entries: {
      23: DialogView2,
      60: { scene: DialogView3, by: wipe },
      100: DialogView4,
      120: DialogView5,
      140: DialogView6,
    },
  };
}
