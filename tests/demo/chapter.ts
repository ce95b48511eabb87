/*
 * Gives the game's chapter base class the demo's steps and three episode scripts. Episodes run 1,
 * 3, 2: the exits lead from 1 to 3 and from there to 2.
 */
import { BaseChapterMange, type ChapterScript } from '#game/common/chapter/BaseChapterMange';
import { EpisodeContextView_1 } from './episode1';
import { EpisodeContextView_2 } from './episode2';
import { EpisodeContextView_3 } from './episode3';
import { StepInfo20 } from './shared';

export class ChapterManger_20 extends BaseChapterMange {
  readonly chapter: ChapterScript = {
    steps: StepInfo20,
    episodes: { 1: EpisodeContextView_1, 2: EpisodeContextView_2, 3: EpisodeContextView_3 },
    exits: { 1: { at: 350, to: 3 }, 3: { at: [46, 65], to: 2 } },
    rewinds: { 2: { 130: 121, 131: 121 } },
  };
}
