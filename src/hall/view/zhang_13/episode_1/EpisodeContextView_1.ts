import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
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
    scenes: { 1: DialogView1, 2: DialogView2, 3: DialogView3, 4: DialogView4, 5: DialogView5 },
    start: 1,
    entries: {
      120: { scene: 2, by: wipe },
      135: { scene: 3, by: wipe },
      140: { scene: 4, by: wipe },
      210: 5,
    },
  };
}
