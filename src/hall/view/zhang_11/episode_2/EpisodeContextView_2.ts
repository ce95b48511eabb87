import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { StepInfo11 } from '../StepInfo11';
import { DialogView1 } from './DialogView1';

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo11,
    scenes: { 1: DialogView1 },
    start: 1,
    entries: {},
  };
}
