import { BaseChapterMange, type ChapterScript } from '#game/common/chapter/BaseChapterMange';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { EpisodeContextView_2 } from './episode_2/EpisodeContextView_2';
import { EpisodeContextView_3 } from './episode_3/EpisodeContextView_3';
import { EpisodeContextView_4 } from './episode_4/EpisodeContextView_4';
import { ResGroupsConfigs2 } from './files';
import { StepInfo2 } from './StepInfo2';

export class ChapterManger_2 extends BaseChapterMange {
  readonly chapter: ChapterScript = {
    steps: StepInfo2,
    files: ResGroupsConfigs2,
    episodes: {
      1: EpisodeContextView_1,
      2: EpisodeContextView_2,
      3: EpisodeContextView_3,
      4: EpisodeContextView_4,
    },
    exits: { 1: { at: 120, to: 2 }, 2: { at: 300, to: 3 }, 3: { at: 160, to: 4 } },
    rewinds: { 4: { 200: 199 } },
  };
}
