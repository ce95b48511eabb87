import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo4 } from '../StepInfo4';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo4,
    scenes: { 1: DialogView1, 2: DialogView2, 3: DialogView3, 4: DialogView4 },
    start: 1,
    entries: {
      141: { scene: 2, by: wipe },
      181: 3,
      300: 'comic',
      401: 3,
      451: { scene: 4, by: wipe, isLate: true },
    },
    comic,
  };
}
