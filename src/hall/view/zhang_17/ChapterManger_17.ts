import { BaseChapterMange } from '#game/common/chapter/BaseChapterMange';
import { sideStory } from '#game/common/kit/sideStory';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { StepInfo17 } from './StepInfo17';

export class ChapterManger_17 extends BaseChapterMange {
  readonly chapter = sideStory(StepInfo17, EpisodeContextView_1);
}
