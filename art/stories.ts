/** The words of every chapter, found by its folder: balloons are drawn from them, and voices say them. */
import { readdirSync } from 'node:fs';
import type { ChapterStory } from '#game/common/kit/story';

const CHAPTERS = new URL('../src/hall/view/', import.meta.url);

const files = readdirSync(CHAPTERS, { recursive: true })
  .map(String)
  .filter(file => /^zhang_\d+\/story\.ts$/.test(file))
  .sort();

export const stories: ChapterStory[] = await Promise.all(
  files.map(async file => {
    const { story }: { story: ChapterStory } = await import(new URL(file, CHAPTERS).href);
    return story;
  }),
);

/** Voice messages: the clips that a chapter's chats play, and what they say. */
export const voiceMessages = ({ spoken = [] }: ChapterStory): { path: string; text: string }[] =>
  spoken.flatMap(({ messages }) =>
    messages.flatMap(({ voice, text }) => (voice ? [{ path: voice, text }] : [])),
  );
