import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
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
      10: DialogView10,
      11: DialogView11,
      12: DialogView12,
      13: DialogView13,
    },
    start: 1,
    entries: {
      130: 2,
      140: { scene: 3, zooms: true },
      150: { scene: 4, by: wipe },
      180: 5,
      190: { scene: 4, zooms: true },
      240: { scene: 6, by: wipe },
      260: { scene: 4, by: wipe },
      270: 7,
      290: 8,
      300: { scene: 9, by: wipe },
      340: 10,
      350: { scene: 11, by: wipe },
      370: 4,
      390: { scene: 6, by: wipe },
      410: { scene: 12, by: whiteFade },
      440: 'comic',
      500: 4,
      520: 12,
      540: 13,
    },
    comic,
  };
}
