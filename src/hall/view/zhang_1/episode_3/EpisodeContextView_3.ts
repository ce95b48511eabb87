import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo } from '../StepInfo';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';

export class EpisodeContextView_3 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo,
    start: DialogView1,
    entries: { 13: 'comic', 159: { scene: DialogView2, set: 18 } },
    comic,
    resume: [
      { from: 1, play: DialogView1 },
      { from: 13, play: 'comic', snap: { 13: 151, 154: 153, 155: 153, 156: 157 } },
      { from: 159, play: DialogView2, snap: { 159: 18, 36: 37, 39: 40, 41: 42, 100: 101, 73: 72 } },
    ],
  };
}
