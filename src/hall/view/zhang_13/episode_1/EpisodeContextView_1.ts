import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo13 } from '../StepInfo13';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';
import { DialogView5 } from './DialogView5';

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo13,
    start: DialogView1,
    entries: {
      120: { scene: DialogView2, by: wipe },
      135: { scene: DialogView3, by: wipe },
      140: { scene: DialogView4, by: wipe },
      210: DialogView5,
    },
  };
}
