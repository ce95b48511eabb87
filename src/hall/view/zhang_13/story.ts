import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';

/** Side story "游艇篇": Teoric. */
export const story: ChapterStory = { chapter: 13, folder: 'pack/chapter18/', episodes: { 1: episode1 } };
