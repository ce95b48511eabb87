import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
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
    start: 'comic',
    entries: {
      99: DialogView1,
      103: DialogView2,
      107: DialogView3,
      1000: { scene: DialogView4, by: wipe },
      161: DialogView5,
    },
    comic,
  };
}
