import type { ChapterStory } from '#game/common/kit/story';
import { story as chapter1 } from '#game/hall/view/zhang_1/story';
import { story as chapter5 } from '#game/hall/view/zhang_5/story';

/** A new chapter joins here: its balloons can be read, and its voices say their lines. */
export const stories: ChapterStory[] = [chapter1, chapter5];
