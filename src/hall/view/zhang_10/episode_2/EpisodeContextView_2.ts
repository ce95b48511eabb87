import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo10 } from '../StepInfo10';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo10,
    start: DialogView1,
    entries: { 240: DialogView2, 260: DialogView1 },
  };
}
