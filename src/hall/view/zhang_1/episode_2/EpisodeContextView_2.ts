import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { StepInfo } from '../StepInfo';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo,
    scenes: { 1: DialogView1 },
    start: 'comic',
    entries: { 24: 1 },
    comic,
  };
}
