import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo9 } from '../StepInfo9';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';
import { DialogView5 } from './DialogView5';

export class EpisodeContextView_4 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo9,
    start: 'comic',
    entries: {
      200: { scene: DialogView1, card: { id: 18, role: 4 } },
      240: { scene: DialogView2, by: wipe },
      270: DialogView3,
      330: { scene: DialogView4, by: wipe },
      350: { scene: DialogView3, by: wipe },
      380: DialogView5,
    },
    comic,
  };
}
