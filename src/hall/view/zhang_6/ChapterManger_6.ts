import { BaseChapterMange, type ChapterScript } from '#game/common/chapter/BaseChapterMange';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { EpisodeContextView_2 } from './episode_2/EpisodeContextView_2';
import { EpisodeContextView_3 } from './episode_3/EpisodeContextView_3';
import { ResGroupsConfigs6 } from './files';
import { StepInfo6 } from './StepInfo6';

export class ChapterManger_6 extends BaseChapterMange {
  readonly chapter: ChapterScript = {
    steps: StepInfo6,
    files: ResGroupsConfigs6,
    episodes: { 1: EpisodeContextView_1, 2: EpisodeContextView_2, 3: EpisodeContextView_3 },
    exits: { 1: { at: 700, to: 2 }, 2: { at: 800, to: 3 } },
    rewinds: { 2: { 799: 697, 800: 697 }, 3: { 906: 904 } },
  };
}
