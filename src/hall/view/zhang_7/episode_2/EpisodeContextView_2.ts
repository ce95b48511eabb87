import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo7 } from '../StepInfo7';
import { comic } from './comic';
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
    steps: StepInfo7,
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
      120: 2,
      230: 3,
      260: 4,
      290: 5,
      300: { scene: 6, zooms: true },
      330: { scene: 7, by: wipe },
      370: { scene: 8, by: wipe },
      400: { scene: 7, by: wipe },
      410: 'comic',
      500: 7,
      520: { scene: 7, by: wipe },
      580: { scene: 9, by: wipe },
    },
    comic,
  };
}
