import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { StepInfo } from '../StepInfo';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';

export class EpisodeContextView_3 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo,
    scenes: { 1: DialogView1, 2: DialogView2 },
    start: 1,
    entries: { 13: 'comic', 159: { scene: 2, set: 18 } },
    comic,
  };
}
