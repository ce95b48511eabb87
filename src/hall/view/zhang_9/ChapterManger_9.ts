import { BaseChapterMange, type ChapterScript } from '#game/common/chapter/BaseChapterMange';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { EpisodeContextView_2 } from './episode_2/EpisodeContextView_2';
import { EpisodeContextView_3 } from './episode_3/EpisodeContextView_3';
import { EpisodeContextView_4 } from './episode_4/EpisodeContextView_4';
import { ResGroupsConfigs9 } from './files';
import { StepInfo9 } from './StepInfo9';

export class ChapterManger_9 extends BaseChapterMange {
  readonly chapter: ChapterScript = {
    steps: StepInfo9,
    files: ResGroupsConfigs9,
    episodes: {
      1: EpisodeContextView_1,
      2: EpisodeContextView_2,
      3: EpisodeContextView_3,
      4: EpisodeContextView_4,
    },
    exits: { 1: { at: 390, to: 2 }, 2: { at: 270, to: 3 }, 3: { at: 260, to: 4 } },
    rewinds: { 1: { 390: 375 }, 2: { 270: 262 }, 3: { 260: 241 }, 4: { 400: 383 } },
  };
}
