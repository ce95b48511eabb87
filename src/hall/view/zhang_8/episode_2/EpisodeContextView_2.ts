import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo8 } from '../StepInfo8';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';
import { DialogView5 } from './DialogView5';
import { DialogView6 } from './DialogView6';
import { DialogView7 } from './DialogView7';
import { DialogView8 } from './DialogView8';
import { DialogView9 } from './DialogView9';

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo8,
    scenes: {
      1: DialogView1,
      2: DialogView2,
      3: DialogView3,
      4: DialogView4,
      5: DialogView5,
      6: DialogView6,
      7: DialogView7,
      8: DialogView8,
      9: DialogView9,
    },
    start: 1,
    entries: {
      110: { scene: 2, by: wipe },
      120: { scene: 3, by: wipe },
      130: { scene: 4, by: wipe },
      140: { scene: 3, by: wipe },
      150: { scene: 2, by: wipe },
      180: { scene: 5, by: wipe },
      230: 6,
      250: 7,
      260: 8,
      320: 9,
      350: { scene: 2, by: wipe },
      380: 8,
    },
  };
}
