import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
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
    start: DialogView1,
    entries: {
      200: { scene: DialogView2, by: wipe },
      220: DialogView3,
      240: DialogView2,
      260: DialogView4,
      300: DialogView1,
      400: DialogView5,
      430: DialogView1,
      470: { scene: DialogView6, by: wipe },
      500: { scene: DialogView5, zooms: true },
      560: { scene: DialogView6, zooms: true },
      590: { scene: DialogView6, zooms: true },
    },
  };
}
