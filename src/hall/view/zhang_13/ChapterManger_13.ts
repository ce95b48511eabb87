import { BaseChapterMange } from '#game/common/chapter/BaseChapterMange';
import { sideStory } from '#game/common/kit/sideStory';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { StepInfo13 } from './StepInfo13';

export class ChapterManger_13 extends BaseChapterMange {
  readonly chapter = sideStory(StepInfo13, EpisodeContextView_1);
}
