import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo8 } from '../StepInfo8';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';

export class EpisodeContextView_3 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo8,
    start: 'comic',
    entries: {
      200: DialogView1,
      240: { scene: DialogView2, by: wipe },
      290: { scene: DialogView1, by: wipe },
      300: { scene: DialogView2, by: wipe },
      340: DialogView3,
    },
    comic,
  };
}
