import { BaseChapterMange, type ChapterScript } from '#game/common/chapter/BaseChapterMange';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { EpisodeContextView_2 } from './episode_2/EpisodeContextView_2';
import { EpisodeContextView_3 } from './episode_3/EpisodeContextView_3';
import { ResGroupsConfigs8 } from './files';
import { StepInfo8 } from './StepInfo8';

export class ChapterManger_8 extends BaseChapterMange {
  readonly chapter: ChapterScript = {
    steps: StepInfo8,
    files: ResGroupsConfigs8,
    episodes: { 1: EpisodeContextView_1, 2: EpisodeContextView_2, 3: EpisodeContextView_3 },
    exits: { 1: { at: 450, to: 2 }, 2: { at: 400, to: 3 } },
    rewinds: { 3: { 369: 357, 370: 357 } },
  };
}
