import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo11 } from '../StepInfo11';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView4 } from './DialogView4';
import { DialogView5 } from './DialogView5';
import { DialogView6 } from './DialogView6';
import { DialogView7 } from './DialogView7';

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo11,
    scenes: {
      1: DialogView1,
      2: DialogView2,
      4: DialogView4,
      5: DialogView5,
      6: DialogView6,
      7: DialogView7,
    },
    start: 1,
    entries: {
      130: { scene: 2, by: wipe },
      160: 5,
      180: { scene: 4, by: wipe },
      200: { scene: 5, by: wipe },
      250: { scene: 6, by: wipe },
      300: { scene: 7, by: wipe },
      330: { scene: 6, by: wipe },
      350: 7,
    },
  };
}
