import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { StepInfo20 } from '../StepInfo20';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo20,
    scenes: { 1: DialogView1, 2: DialogView2, 3: DialogView3, 4: DialogView4 },
    start: 1,
    entries: { 140: 2, 160: 3, 190: 4 },
  };
}
