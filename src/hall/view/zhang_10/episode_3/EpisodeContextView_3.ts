import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo10 } from '../StepInfo10';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';

export class EpisodeContextView_3 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo10,
    scenes: { 1: DialogView1, 2: DialogView2, 3: DialogView3 },
    start: 'comic',
    entries: { 200: 1, 290: 2, 300: { scene: 3, by: wipe }, 330: { scene: 1, by: wipe } },
    comic,
  };
}
