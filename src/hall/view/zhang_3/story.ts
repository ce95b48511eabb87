import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';
import { episode2 } from './episode_2/words';

/** Chapter 3, "那个女人". */
export const story: ChapterStory = {
  chapter: 3,
  folder: 'pack/chapter3/',
  episodes: { 1: episode1, 2: episode2 },
};
