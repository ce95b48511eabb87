import { BaseChapterMange, type ChapterScript } from '#game/common/chapter/BaseChapterMange';
import { wipe } from '#game/common/kit/Transition';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { EpisodeContextView_2 } from './episode_2/EpisodeContextView_2';
import { EpisodeContextView_3 } from './episode_3/EpisodeContextView_3';
import { StepInfo10 } from './StepInfo10';

export class ChapterManger_10 extends BaseChapterMange {
  readonly chapter: ChapterScript = {
    steps: StepInfo10,
    episodes: { 1: EpisodeContextView_1, 2: EpisodeContextView_2, 3: EpisodeContextView_3 },
    exits: { 1: { at: 360, to: 2, by: wipe }, 2: { at: 290, to: 3 } },
    rewinds: { 3: { 349: 331, 350: 331 } },
  };
}
