import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';
import { episode2 } from './episode_2/words';
import { episode3 } from './episode_3/words';
import { episode4 } from './episode_4/words';

/** Chapter 9, "修罗场". */
export const story: ChapterStory = {
  chapter: 9,
  folder: 'pack/chapter9/',
  episodes: { 1: episode1, 2: episode2, 3: episode3, 4: episode4 },
};
