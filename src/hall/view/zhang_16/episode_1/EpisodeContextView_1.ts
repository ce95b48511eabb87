import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { quickFade, wipe } from '#game/common/kit/Transition';
import { StepInfo16 } from '../StepInfo16';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo16,
    start: DialogView1,
    entries: {
      180: { scene: DialogView2, by: wipe },
      210: { scene: DialogView3, by: quickFade },
      240: { scene: DialogView4, by: wipe },
      400: { scene: DialogView2, by: wipe },
      500: { scene: DialogView3, by: wipe },
    },
  };
}
