import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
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

export class EpisodeContextView_7 extends BaseEpisodeContext {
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
    },
    start: 1,
    entries: {
      120: 2,
      190: { scene: 3, by: wipe },
      210: { scene: 4, zooms: true },
      230: 5,
      290: 6,
      310: 7,
      320: { scene: 6, by: wipe },
      340: 8,
      370: 6,
      400: 'comic',
      450: 9,
      540: 6,
      560: 10,
    },
    comic,
  };
}
