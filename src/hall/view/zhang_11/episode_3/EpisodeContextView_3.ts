import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo11 } from '../StepInfo11';
import { comic } from './comic';

export class EpisodeContextView_3 extends BaseEpisodeContext {
  readonly episode: Episode = { steps: StepInfo11, start: 'comic', entries: {}, comic };
}
