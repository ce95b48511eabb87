import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo4 } from '../StepInfo4';
import { comic } from './comic';
import { DialogView2 } from './DialogView2';

export class EpisodeContextView_4 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo4,
    start: 'comic',
    entries: { 400: { scene: DialogView2, set: 401 } },
    comic,
  };
}
