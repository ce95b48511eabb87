import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { StepInfo19 } from '../StepInfo19';
import { DialogView1 } from './DialogView1';

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = { steps: StepInfo19, scenes: { 1: DialogView1 }, start: 1, entries: {} };
}
