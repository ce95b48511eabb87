import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo } from '../StepInfo';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo,
    start: 'comic',
    entries: { 24: DialogView1 },
    comic,
    resume: [
      { from: 1, play: 'comic', snap: { 23: 22 } },
      { from: 24, play: DialogView1, snap: { 39: 40, 46: 47, 49: 50, 74: 73 } },
    ],
  };
}
