import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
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
    start: DialogView1,
    entries: {
      130: { scene: DialogView2, by: wipe },
      170: { scene: DialogView2, by: wipe },
      210: { scene: DialogView3, by: wipe },
      230: { scene: DialogView4, zooms: true },
      240: { scene: DialogView6, by: wipe },
      350: DialogView6,
      440: DialogView7,
      460: { scene: DialogView6, by: wipe },
      480: DialogView5,
      560: DialogView3,
      570: { scene: DialogView6, zooms: true },
      610: DialogView8,
    },
  };
}
