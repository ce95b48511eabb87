import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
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
    scenes: { 1: DialogView1, 2: DialogView2, 3: DialogView3, 4: DialogView4 },
    start: 1,
    entries: {
      200: 'comic',
      400: 1,
      460: { scene: 2, by: wipe },
      480: { scene: 1, by: wipe },
      600: 3,
      650: { scene: 4, by: wipe },
    },
    comic,
  };
}
