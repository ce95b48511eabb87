import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo15 } from '../StepInfo15';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo15,
    start: DialogView1,
    entries: { 140: DialogView2 },
  };
}
