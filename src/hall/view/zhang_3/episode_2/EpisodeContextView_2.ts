import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { StepInfo3 } from '../StepInfo3';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo3,
    scenes: { 1: DialogView1, 2: DialogView2, 3: DialogView3, 4: DialogView4 },
    start: 'comic',
    entries: { 99: 1, 180: 2, 190: 1, 210: 3, 270: 4 },
    comic,
  };
}
