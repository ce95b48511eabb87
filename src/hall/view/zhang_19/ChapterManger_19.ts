import { BaseChapterMange } from '#game/common/chapter/BaseChapterMange';
import { sideStory } from '#game/common/kit/sideStory';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { StepInfo19 } from './StepInfo19';

export class ChapterManger_19 extends BaseChapterMange {
  readonly chapter = sideStory(StepInfo19, EpisodeContextView_1);
}
