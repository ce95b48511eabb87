/** What a voice clip says: the words that stand on the screen while it plays. */
import { stories, voiceMessages } from '#art/stories';
import { heardIn } from '#game/common/kit/clips';

const lines = new Map(
  stories.flatMap(story => [
    ...heardIn(Object.values(story.episodes).flat(), story).flatMap(
      ({ path, text, isTone }): [string, string][] => (isTone ? [] : [[path, text]]),
    ),
    ...voiceMessages(story).map(({ path, text }): [string, string] => [path, text]),
  ]),
);

/** Nothing for clips that say no words; a clip that nobody wrote a line for only hums in agreement. */
export function lineOf(path: string): string | undefined {
  if (!/^res\/yuyin\/.+\.\w+$/.test(path)) return undefined;
  return lines.get(path.replace(/\.\w+$/, '.ogg')) ?? '嗯。';
}
