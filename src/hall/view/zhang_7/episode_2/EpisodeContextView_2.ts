import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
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
    start: DialogView1,
    entries: {
      120: DialogView2,
      230: DialogView3,
      260: DialogView4,
      290: DialogView5,
      300: { scene: DialogView6, zooms: true },
      330: { scene: DialogView7, by: wipe },
      370: { scene: DialogView8, by: wipe },
      400: { scene: DialogView7, by: wipe },
      410: 'comic',
      500: DialogView7,
      520: { scene: DialogView7, by: wipe },
      580: { scene: DialogView9, by: wipe },
    },
    comic,
  };
}
