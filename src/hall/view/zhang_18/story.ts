import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';

/** Side story "游戏篇": Varen. */
export const story: ChapterStory = { chapter: 18, folder: 'pack/chapter14/', episodes: { 1: episode1 } };
