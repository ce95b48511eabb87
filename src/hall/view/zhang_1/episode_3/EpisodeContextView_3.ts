import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { StepInfo } from '../StepInfo';

export class EpisodeContextView_3 extends BaseEpisodeContext {
  readonly episode: Episode = { steps: StepInfo, scenes: {}, start: 1, entries: {} };
}
