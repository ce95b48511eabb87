import { BaseChapterMange, type ChapterScript } from '#game/common/chapter/BaseChapterMange';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { EpisodeContextView_2 } from './episode_2/EpisodeContextView_2';
import { EpisodeContextView_3 } from './episode_3/EpisodeContextView_3';
import { EpisodeContextView_4 } from './episode_4/EpisodeContextView_4';
import { ResGroupsConfigs4 } from './files';
import { StepInfo4 } from './StepInfo4';

export class ChapterManger_4 extends BaseChapterMange {
  readonly chapter: ChapterScript = {
    steps: StepInfo4,
    files: ResGroupsConfigs4,
    episodes: {
      1: EpisodeContextView_1,
      2: EpisodeContextView_2,
      3: EpisodeContextView_3,
      4: EpisodeContextView_4,
    },
    exits: { 1: { at: 366, to: 2 }, 2: { at: 551, to: 3 }, 3: { at: 251, to: 4 } },
    rewinds: { 4: { 421: 420, 422: 420 } },
  };
}
