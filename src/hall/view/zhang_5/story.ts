import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';
import { episode2 } from './episode_2/words';

/** Chapter 5, "Varen的“阴谋”". */
export const story: ChapterStory = {
  chapter: 5,
  folder: 'pack/chapter5/',
  episodes: { 1: episode1, 2: episode2 },
};
