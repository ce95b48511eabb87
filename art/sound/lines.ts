/** What a voice clip says: the words that stand on the screen while it plays. */
import { stories } from '#art/stories';
import { isTone, type Row, type Speaker, voicePath } from '#game/common/kit/story';

type Spoken = [speaker: Speaker | undefined, text: string, clip: number | string | undefined];

const spokenIn = ({ speaker, lines = [], bubbles = {} }: Row): Spoken[] => [
  ...lines.flatMap((line): Spoken[] => (typeof line === 'string' ? [] : [[speaker, line[0], line[1]]])),
  ...Object.values(bubbles).flatMap((bubble): Spoken[] =>
    typeof bubble === 'string' ? [] : [[bubble.speaker, bubble.text, bubble.clip]],
  ),
];

const lines = new Map(
  stories.flatMap(({ chapter, episodes }) =>
    Object.values(episodes)
      .flat()
      .flatMap(spokenIn)
      .flatMap(([speaker, text, clip]): [string, string][] =>
        clip === undefined || isTone(clip) ? [] : [[voicePath(speaker, clip, chapter), text]],
      ),
  ),
);

/** Nothing for clips that say no words; a clip that nobody wrote a line for only hums in agreement. */
export function lineOf(path: string): string | undefined {
  if (!/^res\/yuyin\/.+\.\w+$/.test(path)) return undefined;
  return lines.get(path.replace(/\.\w+$/, '.ogg')) ?? '嗯。';
}
