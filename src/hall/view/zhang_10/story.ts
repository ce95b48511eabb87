import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';
import { episode2 } from './episode_2/words';
import { episode3 } from './episode_3/words';

/** Chapter 10, "心中所想". */
export const story: ChapterStory = {
  chapter: 10,
  folder: 'pack/chapter10/',
  episodes: { 1: episode1, 2: episode2, 3: episode3 },
};
