import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';

/** Side story "滑冰场篇": Varen. */
export const story: ChapterStory = { chapter: 15, folder: 'pack/chapter13/', episodes: { 1: episode1 } };
