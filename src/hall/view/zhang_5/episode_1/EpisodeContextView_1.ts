import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo5 } from '../StepInfo5';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';
import { DialogView5 } from './DialogView5';
import { DialogView6 } from './DialogView6';

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo5,
    start: DialogView1,
    entries: {
      200: 'comic',
      300: DialogView2,
      320: { scene: DialogView3, by: wipe },
      360: { scene: DialogView4, by: wipe },
      400: { scene: DialogView3, by: wipe },
      450: DialogView5,
      510: DialogView6,
    },
    comic,
  };
}
