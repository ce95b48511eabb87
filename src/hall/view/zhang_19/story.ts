import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';

/** Side story "射箭篇": Teoric. */
export const story: ChapterStory = { chapter: 19, folder: 'pack/chapter20/', episodes: { 1: episode1 } };
