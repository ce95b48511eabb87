import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { whiteFade, wipe } from '#game/common/kit/Transition';
import { StepInfo11 } from '../StepInfo11';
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
import { DialogView10 } from './DialogView10';
import { DialogView11 } from './DialogView11';
import { DialogView12 } from './DialogView12';
import { DialogView13 } from './DialogView13';

/** Varen's route: a summer in which he comes a little later every day. */
export class EpisodeContextView_6 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo11,
    start: DialogView1,
    entries: {
      130: DialogView2,
      140: { scene: DialogView3, zooms: true },
      150: { scene: DialogView4, by: wipe },
      180: DialogView5,
      190: { scene: DialogView4, zooms: true },
      240: { scene: DialogView6, by: wipe },
      260: { scene: DialogView4, by: wipe },
      270: DialogView7,
      290: DialogView8,
      300: { scene: DialogView9, by: wipe },
      340: DialogView10,
      350: { scene: DialogView11, by: wipe },
      370: DialogView4,
      390: { scene: DialogView6, by: wipe },
      410: { scene: DialogView12, by: whiteFade },
      440: 'comic',
      500: DialogView4,
      520: DialogView12,
      540: DialogView13,
    },
    comic,
  };
}
