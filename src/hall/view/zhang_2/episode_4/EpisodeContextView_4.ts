import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo2 } from '../StepInfo2';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';

export class EpisodeContextView_4 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo2,
    start: 'comic',
    entries: { 100: DialogView1, 191: DialogView2 },
    comic,
  };
}
