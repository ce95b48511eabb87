import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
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
    start: DialogView1,
    entries: {
      110: { scene: DialogView2, by: wipe },
      120: { scene: DialogView3, by: wipe },
      130: { scene: DialogView4, by: wipe },
      140: { scene: DialogView3, by: wipe },
      150: { scene: DialogView2, by: wipe },
      180: { scene: DialogView5, by: wipe },
      230: DialogView6,
      250: DialogView7,
      260: DialogView8,
      320: DialogView9,
      350: { scene: DialogView2, by: wipe },
      380: DialogView8,
    },
  };
}
