import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo11 } from '../StepInfo11';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';
import { DialogView5 } from './DialogView5';
import { DialogView6 } from './DialogView6';
import { DialogView7 } from './DialogView7';
import { DialogView8 } from './DialogView8';

/** Teoric's route. */
export class EpisodeContextView_8 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo11,
    scenes: {
      1: DialogView1,
      2: DialogView2,
      3: DialogView3,
      4: DialogView4,
      5: DialogView5,
      6: DialogView6,
      7: DialogView7,
      8: DialogView8,
    },
    start: 1,
    entries: {
      130: { scene: 2, by: wipe },
      170: { scene: 2, by: wipe },
      210: { scene: 3, by: wipe },
      230: { scene: 4, zooms: true },
      240: { scene: 6, by: wipe },
      350: 6,
      440: 7,
      460: { scene: 6, by: wipe },
      480: 5,
      560: 3,
      570: { scene: 6, zooms: true },
      610: 8,
    },
  };
}
