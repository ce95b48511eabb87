import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { StepInfo5 } from '../StepInfo5';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo5,
    scenes: { 1: DialogView1, 2: DialogView2 },
    start: 1,
    entries: { 250: 'comic', 400: 1, 500: 2 },
    comic,
  };
}
