import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo4 } from '../StepInfo4';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';
import { DialogView5 } from './DialogView5';
import { DialogView6 } from './DialogView6';

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo4,
    start: DialogView1,
    entries: {
      139: 'comic',
      200: DialogView2,
      260: DialogView3,
      300: { scene: DialogView4, set: 301 },
      320: DialogView5,
      350: DialogView6,
    },
    comic,
  };
}
