import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo19 } from '../StepInfo19';
import { DialogView1 } from './DialogView1';

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = { steps: StepInfo19, start: DialogView1, entries: {} };
}
