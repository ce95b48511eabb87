import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';

/** Side story "游乐场篇": Halden. */
export const story: ChapterStory = { chapter: 20, folder: 'pack/chapter17/', episodes: { 1: episode1 } };
