import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo12 } from '../StepInfo12';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo12,
    start: DialogView1,
    entries: { 130: DialogView2 },
  };
}
