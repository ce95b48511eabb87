import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { StepInfo } from '../StepInfo';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';

export class EpisodeContextView_4 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo,
    start: 'comic',
    entries: { 5: { scene: DialogView1, set: 8 }, 17: { scene: DialogView2, by: wipe, set: 18 } },
    comic,
    resume: [
      { from: 1, play: 'comic', snap: { 4: 3, 5: 3, 6: 3, 7: 3 } },
      { from: 8, play: DialogView1 },
      { from: 17, play: DialogView2, snap: { 17: 18, 50: 51, 57: 68, 75: 74 } },
    ],
  };
}
