import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo4 } from '../StepInfo4';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';

export class EpisodeContextView_3 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo4,
    start: 'comic',
    entries: { 124: { scene: DialogView1, set: 200 }, 231: { scene: DialogView2, by: wipe, isLate: true } },
    comic,
  };
}
