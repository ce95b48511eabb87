import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo9 } from '../StepInfo9';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';

export class EpisodeContextView_3 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo9,
    start: DialogView1,
    entries: { 220: DialogView2, 229: DialogView1, 233: DialogView2 },
  };
}
