import { BaseChapterMange } from '#game/common/chapter/BaseChapterMange';
import { sideStory } from '#game/common/kit/sideStory';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { StepInfo12 } from './StepInfo12';

export class ChapterManger_12 extends BaseChapterMange {
  readonly chapter = sideStory(StepInfo12, EpisodeContextView_1);
}
