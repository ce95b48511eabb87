import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo2 } from '../StepInfo2';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';
import { DialogView5 } from './DialogView5';

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo2,
    scenes: { 1: DialogView1, 2: DialogView2, 3: DialogView3, 4: DialogView4, 5: DialogView5 },
    start: 'comic',
    entries: { 99: 1, 103: 2, 107: 3, 1000: { scene: 4, by: wipe }, 161: 5 },
    comic,
  };
}
