import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo3 } from '../StepInfo3';
import { comic } from './comic';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo3,
    start: 'comic',
    entries: { 99: DialogView1, 180: DialogView2, 190: DialogView1, 210: DialogView3, 270: DialogView4 },
    comic,
  };
}
