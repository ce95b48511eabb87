import { BaseChapterMange, type ChapterScript } from '#game/common/chapter/BaseChapterMange';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { EpisodeContextView_2 } from './episode_2/EpisodeContextView_2';
import { ResGroupsConfigs7 } from './files';
import { StepInfo7 } from './StepInfo7';

export class ChapterManger_7 extends BaseChapterMange {
  readonly chapter: ChapterScript = {
    steps: StepInfo7,
    files: ResGroupsConfigs7,
    episodes: { 1: EpisodeContextView_1, 2: EpisodeContextView_2 },
    exits: { 1: { at: 640, to: 2 } },
    rewinds: { 2: { 599: 590, 600: 590 } },
  };
}
