/** What is heard with a line: a clip of the speaker's own voice, or a wordless tone of a mood. */
import type { ChapterStory, Row, Speaker } from './story';

/**
 * `12` is the chapter's clip of that number and `'78_79'` one that says two lines. A text that begins with a letter is
 * the clip's own name, as the routes of the last chapter have them: `'VrBE_7'`. Names like `'sneer_qingA_male_05'`
 * are tones.
 */
export type Clip = number | string | EarlierClip;

interface EarlierClip {
  chapter: number;
  clip: number | string;
}

/** Words that were said in an earlier chapter, and are heard again. */
export const from = (chapter: number, clip: number | string): EarlierClip => ({ chapter, clip });

/** A tone carries a mood and no words; its name tells who makes it, or that it is a noise. */
export const isTone = (clip: Clip): clip is string =>
  typeof clip === 'string' && /_(fe)?male_|^audio_/.test(clip);

export function clipPath(speaker: Speaker | undefined, clip: Clip, chapter: number): string {
  if (typeof clip === 'object') return clipPath(speaker, clip.clip, clip.chapter);
  if (isTone(clip)) return `res/yuyin/chapter${chapter}/${clip.replace(/^(?!audio_)/, 'voice_')}.ogg`;
  const name = /^[a-z]/i.test(String(clip)) ? clip : `${String(chapter).padStart(2, '0')}_${clip}`;
  // From chapter 6 on the voices of a chapter lie in a folder of its own.
  const folder = chapter < 6 ? '' : `chapter${chapter}/`;
  return `res/yuyin/${speaker?.voice}/${folder}Chap${name}.ogg`;
}

export interface Heard {
  step: number;
  text: string;
  path: string;
  isTone: boolean;
}

/** Everything that is heard while these rows are read, in their order. */
export const heardIn = (rows: readonly Row[], { chapter }: ChapterStory): Heard[] =>
  rows.flatMap(({ step, speaker, lines = [], bubbles = {} }) => {
    const heard = (who: Speaker | undefined, text: string, clip?: Clip): Heard[] =>
      clip === undefined ? [] : [{ step, text, path: clipPath(who, clip, chapter), isTone: isTone(clip) }];
    return [
      ...lines.flatMap(line => (typeof line === 'string' ? [] : heard(speaker, ...line))),
      ...Object.values(bubbles).flatMap(bubble =>
        typeof bubble === 'string' ? [] : heard(bubble.speaker, bubble.text, bubble.clip),
      ),
    ];
  });
