import { BaseChapterMange } from '#game/common/chapter/BaseChapterMange';
import { sideStory } from '#game/common/kit/sideStory';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { StepInfo18 } from './StepInfo18';

export class ChapterManger_18 extends BaseChapterMange {
  readonly chapter = sideStory(StepInfo18, EpisodeContextView_1);
}
