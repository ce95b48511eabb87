import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo14 } from '../StepInfo14';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';

export class EpisodeContextView_1 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo14,
    start: DialogView1,
    entries: {
      120: { scene: DialogView2, by: wipe },
      150: { scene: DialogView1, by: wipe },
      210: { scene: DialogView2, by: wipe },
      260: { scene: DialogView1, by: wipe },
    },
  };
}
