import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo5 } from '../StepInfo5';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo5,
    start: DialogView1,
    entries: { 250: 'comic', 400: DialogView1, 500: DialogView2 },
    comic,
  };
}
