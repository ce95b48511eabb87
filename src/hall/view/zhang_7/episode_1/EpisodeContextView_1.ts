import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo7 } from '../StepInfo7';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';
import { DialogView5 } from './DialogView5';
import { DialogView6 } from './DialogView6';

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo7,
    scenes: {
      1: DialogView1,
      2: DialogView2,
      3: DialogView3,
      4: DialogView4,
      5: DialogView5,
      6: DialogView6,
    },
    start: 1,
    entries: {
      200: { scene: 2, by: wipe },
      220: 3,
      240: 2,
      260: 4,
      300: 1,
      400: 5,
      430: 1,
      470: { scene: 6, by: wipe },
      500: { scene: 5, zooms: true },
      560: { scene: 6, zooms: true },
      590: { scene: 6, zooms: true },
    },
  };
}
