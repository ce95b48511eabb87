import { BaseChapterMange } from '#game/common/chapter/BaseChapterMange';
import { sideStory } from '#game/common/kit/sideStory';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { StepInfo16 } from './StepInfo16';

export class ChapterManger_16 extends BaseChapterMange {
  readonly chapter = sideStory(StepInfo16, EpisodeContextView_1);
}
