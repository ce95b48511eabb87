import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo10 } from '../StepInfo10';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';

export class EpisodeContextView_3 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo10,
    start: 'comic',
    entries: {
      200: DialogView1,
      290: DialogView2,
      300: { scene: DialogView3, by: wipe },
      330: { scene: DialogView1, by: wipe },
    },
    comic,
  };
}
