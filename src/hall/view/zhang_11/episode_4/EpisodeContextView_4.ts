import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo11 } from '../StepInfo11';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';

export class EpisodeContextView_4 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo11,
    start: DialogView1,
    entries: { 120: 'comic' },
    comic,
  };
}
