import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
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
    start: DialogView1,
    entries: {
      130: { scene: DialogView2, by: wipe },
      160: DialogView5,
      180: { scene: DialogView4, by: wipe },
      200: { scene: DialogView5, by: wipe },
      250: { scene: DialogView6, by: wipe },
      300: { scene: DialogView7, by: wipe },
      330: { scene: DialogView6, by: wipe },
      350: DialogView7,
    },
  };
}
