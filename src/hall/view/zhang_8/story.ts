import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';
import { episode2 } from './episode_2/words';
import { episode3 } from './episode_3/words';

/** Chapter 8, "考核的成绩". */
export const story: ChapterStory = {
  chapter: 8,
  folder: 'pack/chapter8/',
  episodes: { 1: episode1, 2: episode2, 3: episode3 },
};
