import { BaseChapterMange } from '#game/common/chapter/BaseChapterMange';
import { sideStory } from '#game/common/kit/sideStory';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { StepInfo20 } from './StepInfo20';

export class ChapterManger_20 extends BaseChapterMange {
  readonly chapter = sideStory(StepInfo20, EpisodeContextView_1);
}
