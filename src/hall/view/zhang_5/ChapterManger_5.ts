import { BaseChapterMange, type ChapterScript } from '#game/common/chapter/BaseChapterMange';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { EpisodeContextView_2 } from './episode_2/EpisodeContextView_2';
import { ResGroupsConfigs5 } from './files';
import { StepInfo5 } from './StepInfo5';

export class ChapterManger_5 extends BaseChapterMange {
  readonly chapter: ChapterScript = {
    steps: StepInfo5,
    files: ResGroupsConfigs5,
    episodes: { 1: EpisodeContextView_1, 2: EpisodeContextView_2 },
    exits: { 1: { at: 519, to: 2 } },
    rewinds: { 1: { 498: 510 }, 2: { 599: 578, 600: 578 } },
  };
}
