import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';

/** Chapter 4, "黑衣男子". */
export const story: ChapterStory = {
  chapter: 4,
  folder: 'pack/chapter4/',
  episodes: { 1: episode1 },
};
