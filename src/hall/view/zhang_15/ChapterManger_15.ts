import { BaseChapterMange } from '#game/common/chapter/BaseChapterMange';
import { sideStory } from '#game/common/kit/sideStory';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { StepInfo15 } from './StepInfo15';

export class ChapterManger_15 extends BaseChapterMange {
  readonly chapter = sideStory(StepInfo15, EpisodeContextView_1);
}
