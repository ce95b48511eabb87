import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';

/** Side story "温泉篇": Teoric. */
export const story: ChapterStory = { chapter: 16, folder: 'pack/chapter19/', episodes: { 1: episode1 } };
