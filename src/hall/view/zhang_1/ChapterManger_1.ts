import { BaseChapterMange, type ChapterScript, type Exit } from '#game/base/BaseChapterMange';
import { ResGroupsConfigs1 } from '#game/base/resgroups/ResGroupsConfigs';
import { wide } from '#game/common/kit/scene';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { EpisodeContextView_2 } from './episode_2/EpisodeContextView_2';
import { EpisodeContextView_3 } from './episode_3/EpisodeContextView_3';
import { EpisodeContextView_4 } from './episode_4/EpisodeContextView_4';
import { StepInfo } from './StepInfo';

const exit = (at: number, to: number): Exit => ({
  at,
  to,
  frees: () => ResGroupsConfigs1.clearTextureRes(),
});

export class ChapterManger_1 extends BaseChapterMange {
  readonly chapter: ChapterScript = {
    steps: StepInfo,
    opening: wide('pack/bg_0/screen0'),
    episodes: {
      1: EpisodeContextView_1,
      2: EpisodeContextView_2,
      3: EpisodeContextView_3,
      4: EpisodeContextView_4,
    },
    exits: { 1: exit(89, 2), 2: exit(74, 3), 3: exit(73, 4) },
    // The lines follow the order of reading, not of the numbers.
    resume: {
      1: [
        { from: 120, play: 'comic', snap: { 121: 120, 200: 122 } },
        { from: 14, play: 2, snap: { 14: 13, 15: 13, 16: 13 } },
        { from: 38, play: 1, snap: 1 },
        { from: 40, play: 3, snap: { 40: 39, 51: 50, 56: 58, 57: 58, 75: 74, 79: 74 } },
        { from: 101, play: 4, snap: 82 },
        { from: 89, play: 'nothing' },
      ],
      2: [
        { from: 1, play: 'comic', snap: { 23: 22 } },
        { from: 24, play: 1, snap: { 39: 40, 46: 47, 49: 50, 74: 73 } },
      ],
      3: [
        { from: 1, play: 1 },
        { from: 13, play: 'comic', snap: { 13: 151, 154: 153, 155: 153, 156: 157 } },
        { from: 159, play: 2, snap: { 159: 18, 36: 37, 39: 40, 41: 42, 100: 101, 73: 72 } },
      ],
      4: [
        { from: 1, play: 'comic', snap: { 4: 3, 5: 3, 6: 3, 7: 3 } },
        { from: 8, play: 1 },
        { from: 17, play: 2, snap: { 17: 18, 50: 51, 57: 68, 75: 74 } },
      ],
    },
  };
}
