import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo18 } from '../StepInfo18';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo18,
    scenes: { 1: DialogView1, 2: DialogView2, 3: DialogView3 },
    start: 1,
    entries: { 140: 2, 190: { scene: 3, by: wipe } },
  };
}
