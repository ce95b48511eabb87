import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';
import { episode2 } from './episode_2/words';
import { episode3 } from './episode_3/words';

/** Chapter 6, "有你的嘉年华". */
export const story: ChapterStory = {
  chapter: 6,
  folder: 'pack/chapter6/',
  episodes: { 1: episode1, 2: episode2, 3: episode3 },
};
