import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo6 } from '../StepInfo6';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo6,
    start: DialogView1,
    entries: {
      200: 'comic',
      400: DialogView1,
      460: { scene: DialogView2, by: wipe },
      480: { scene: DialogView1, by: wipe },
      600: DialogView3,
      650: { scene: DialogView4, by: wipe },
    },
    comic,
  };
}
