import { BaseChapterMange, type ChapterScript } from '#game/base/BaseChapterMange';
import { ResGroupsConfigs5 } from '#game/base/resgroups/ResGroupsConfigs';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { EpisodeContextView_2 } from './episode_2/EpisodeContextView_2';
import { StepInfo5 } from './StepInfo5';

export class ChapterManger_5 extends BaseChapterMange {
  readonly chapter: ChapterScript = {
    steps: StepInfo5,
    episodes: { 1: EpisodeContextView_1, 2: EpisodeContextView_2 },
    exits: { 1: { at: 519, to: 2, frees: () => ResGroupsConfigs5.clearTextureRes() } },
    // A scene's last row already belongs to the next one.
    resume: {
      1: [
        { from: 100, play: 1 },
        { from: 112, play: 'comic', snap: 200 },
        { from: 300, play: 2 },
        { from: 309, play: 3, snap: 320 },
        { from: 344, play: 4, snap: 360 },
        { from: 385, play: 3, snap: 400 },
        { from: 421, play: 5, snap: 450 },
        { from: 498, play: 6, snap: 510 },
      ],
      2: [
        { from: 100, play: 1 },
        { from: 249, play: 'comic' },
        { from: 400, play: 1 },
        { from: 499, play: 2, snap: { 499: 500, 599: 578, 600: 578 } },
      ],
    },
  };
}
