import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';

/** Side story "游泳篇": Halden. */
export const story: ChapterStory = { chapter: 17, folder: 'pack/chapter16/', episodes: { 1: episode1 } };
