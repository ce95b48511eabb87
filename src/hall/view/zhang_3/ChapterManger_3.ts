import { BaseChapterMange, type ChapterScript } from '#game/common/chapter/BaseChapterMange';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { EpisodeContextView_2 } from './episode_2/EpisodeContextView_2';
import { ResGroupsConfigs3 } from './files';
import { StepInfo3 } from './StepInfo3';

export class ChapterManger_3 extends BaseChapterMange {
  readonly chapter: ChapterScript = {
    steps: StepInfo3,
    files: ResGroupsConfigs3,
    episodes: { 1: EpisodeContextView_1, 2: EpisodeContextView_2 },
    exits: { 1: { at: 380, to: 2 } },
    rewinds: { 2: { 272: 271 } },
  };
}
