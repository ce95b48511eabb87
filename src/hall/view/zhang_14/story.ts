import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';

/** Side story "停电篇": Halden. */
export const story: ChapterStory = { chapter: 14, folder: 'pack/chapter15/', episodes: { 1: episode1 } };
