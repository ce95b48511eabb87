import { BaseChapterMange } from '#game/common/chapter/BaseChapterMange';
import { sideStory } from '#game/common/kit/sideStory';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { StepInfo14 } from './StepInfo14';

export class ChapterManger_14 extends BaseChapterMange {
  readonly chapter = sideStory(StepInfo14, EpisodeContextView_1);
}
