/** The words of every chapter, found by its folder: balloons are drawn from them, and voices say them. */
import type { ChapterStory } from '#game/common/kit/story';
import { storyFiles } from './sources';

export const stories: ChapterStory[] = await Promise.all(
  storyFiles().map(async file => {
    // Written out, so that `scripts/bundle.ts` finds it.
    const number = /zhang_(\d+)/.exec(file.pathname)?.[1];
    const { story }: { story: ChapterStory } = await import(`../src/hall/view/zhang_${number}/story.ts`);
    return story;
  }),
);

/** Voice messages: the clips that a chapter's chats play, and what they say. */
export const voiceMessages = ({ spoken = [] }: ChapterStory): { path: string; text: string }[] =>
  spoken.flatMap(({ messages }) =>
    messages.flatMap(({ voice, text }) => (voice ? [{ path: voice, text }] : [])),
  );
