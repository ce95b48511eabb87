import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';
import { episode2 } from './episode_2/words';

/** Chapter 7, "Mirela的谎言". */
export const story: ChapterStory = {
  chapter: 7,
  folder: 'pack/chapter7/',
  episodes: { 1: episode1, 2: episode2 },
};
