import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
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
    start: DialogView1,
    entries: {
      120: DialogView2,
      190: { scene: DialogView3, by: wipe },
      210: { scene: DialogView4, zooms: true },
      230: DialogView5,
      290: DialogView6,
      310: DialogView7,
      320: { scene: DialogView6, by: wipe },
      340: DialogView8,
      370: DialogView6,
      400: 'comic',
      450: DialogView9,
      540: DialogView6,
      560: DialogView10,
    },
    comic,
  };
}
