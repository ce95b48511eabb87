import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo6 } from '../StepInfo6';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';

export class EpisodeContextView_3 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo6,
    start: DialogView1,
    entries: { 900: 'comic', 906: { end: '第六章 完' } },
    comic,
  };
}
