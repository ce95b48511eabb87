/*
 * Describes chapter 1 to the common chapter player: its steps, files, opening picture, episodes
 * and the exits between them. The playing itself is left to the base class.
 */
import { BaseChapterMange, type ChapterScript } from '#game/common/chapter/BaseChapterMange';
import { wide } from '#game/common/kit/scene';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { EpisodeContextView_2 } from './episode_2/EpisodeContextView_2';
import { EpisodeContextView_3 } from './episode_3/EpisodeContextView_3';
import { EpisodeContextView_4 } from './episode_4/EpisodeContextView_4';
import { ResGroupsConfigs1 } from './files';
import { StepInfo } from './StepInfo';

export class ChapterManger_1 extends BaseChapterMange {
  /**
   * Exits name the step at which an episode ends: episode 1 leaves at 89 for episode 2. Episode 4
   * has none.
   */
  readonly chapter: ChapterScript = {
    steps: StepInfo,
    files: ResGroupsConfigs1,
    opening: wide('pack/bg_0/screen0'),
    episodes: {
      1: EpisodeContextView_1,
      2: EpisodeContextView_2,
      3: EpisodeContextView_3,
      4: EpisodeContextView_4,
    },
    exits: { 1: { at: 89, to: 2 }, 2: { at: 74, to: 3 }, 3: { at: 73, to: 4 } },
  };
}
