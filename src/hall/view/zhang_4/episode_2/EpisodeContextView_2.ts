import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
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
    start: DialogView1,
    entries: {
      141: { scene: DialogView2, by: wipe },
      181: DialogView3,
      300: 'comic',
      401: DialogView3,
      451: { scene: DialogView4, by: wipe, isLate: true },
    },
    comic,
  };
}
