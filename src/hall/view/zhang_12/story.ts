import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';

/** Side story "蛋糕篇": Varen. */
export const story: ChapterStory = { chapter: 12, folder: 'pack/chapter12/', episodes: { 1: episode1 } };
