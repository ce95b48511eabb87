import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo17 } from '../StepInfo17';
import { DialogView1 } from './DialogView1';

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = { steps: StepInfo17, start: DialogView1, entries: {} };
}
