import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo } from '../StepInfo';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';

export class EpisodeContextView_4 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo,
    scenes: { 1: DialogView1, 2: DialogView2 },
    start: 'comic',
    entries: { 5: { scene: 1, set: 8 }, 17: { scene: 2, by: wipe, set: 18 } },
    comic,
  };
}
