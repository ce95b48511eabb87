/**
 * How a step table is written: one row a beat, in the order in which it is read, so that an episode reads like
 * a screenplay. Nothing here knows the engine: pictures and voices are made from the same rows.
 *
 *   export const episode1: Row[] = [
 *     beat(100, 'the living room'),
 *     think(101, '从门口到沙发，七步。'),
 *     varen.soft(102, ['今天很亮。', 12], '不是灯的缘故。'),
 *     lira(103, '……哦。'),
 *     page(201),
 *     panel(202, { level: 5, height: 1724, bubbles: { 'bg_1/POP01': says(varen, '别动。', 5) } }),
 *     end(203, 5),
 *   ];
 */
import { DESIGN } from '#game/tool/design';
import type { Thread } from './chat/messages';
import type { Clip } from './clips';

/** A screen is taller or shorter than the design; heights of a strip may depend on it. */
export interface Fit {
  /** The design height of this screen. */
  height: number;
  /** Half of what it has more than the design. */
  bottom: number;
}
export type Length = number | ((fit: Fit) => number);

/** Of a panel that fills the screen; a short one cuts it. */
export const fullScreen: Length = ({ height }) => Math.max(DESIGN.height, height);

/** A line for one tap, and what is heard with it. */
export type Line = string | [text: string, clip: Clip];

/** What a face can say; everybody says it in their own way. */
export const moods = ['pleased', 'soft', 'caught', 'worried', 'startled', 'stern'] as const;
export type Mood = (typeof moods)[number];

/** Who speaks, and how they look while they do. */
export interface Speaker {
  /** 1 the heroine, 2 narration, 3 and above everybody else; below 0 who writes in a chat. */
  type: number;
  name: string;
  /** The number of the portrait and of its living picture; nobody to see without it. */
  portrait?: number;
  /** The light runs out: one sees through them. */
  isFading?: true;
  /** Lira's, when they aren't her usual ones: how the files of her small picture end. */
  clothes?: 'Jersey' | 'Finals' | 'HisCoat' | 'PaleCoat' | 'Swim' | 'Rain';
  /** The folder of the voice clips. */
  voice?: string;
  /** The face rests without it. */
  mood?: Mood;
}

/** What stands in a speech bubble. The picture is drawn from it. */
export interface Bubble {
  text: string;
  speaker?: Speaker;
  clip?: Clip;
  mood?: 'plain' | 'shout' | 'think' | 'whisper';
}

/** A beat, a speaker's turn, a comic page or a strip panel. */
export interface Row {
  step: number;
  /** 0 a beat that a scene handles itself, 1 a line, 2 a comic page or panel. */
  state: 0 | 1 | 2;
  /** What happens, for whoever reads the table; never shown. */
  note?: string;
  speaker?: Speaker;
  lines?: Line[];
  /** Who is seen. Left out: the character who speaks, or, beside the heroine, whoever spoke last. */
  seen?: Speaker[];
  panel?: Panel;
  bubbles?: Bubbles;
}

/** From a picture of the chapter's folder, without its extension, to what it says. */
export type Bubbles = Record<string, string | Bubble>;

export interface Panel {
  /** Which strip of the episode it belongs to. */
  level: number;
  /** 0 closes the strip. */
  height: Length;
  /** A picture of its own; most panels are drawn by the strip. */
  picture?: string;
  /** Stops the strip as a full page. */
  pinned?: true;
}

/** All the words of a chapter. */
export interface ChapterStory {
  /** 1 to 20. */
  chapter: number;
  /** Where the pictures of its bubbles lie. */
  folder: string;
  episodes: Record<number, readonly Row[]>;
  /** Chats in which somebody speaks instead of writing. */
  spoken?: readonly Thread[];
}

/** A beat that shows no text: an entry, an exit, a branch, a picture. Whoever is named stands there without a word. */
export const beat = (step: number, note?: string, ...people: Voice[]): Row => ({
  step,
  state: 0,
  note,
  seen: people.map(one => one.speaker),
});

/** A full comic page, or the passage between two of them. */
export const page = (step: number, note?: string, bubbles?: Bubbles): Row => ({
  step,
  state: 2,
  note,
  bubbles,
});

export const panel = (
  step: number,
  { bubbles, ...panel }: Panel & { bubbles?: Bubbles },
  note?: string,
): Row => ({
  step,
  state: 2,
  panel,
  bubbles,
  note,
});

/** The row that closes a strip. */
export const end = (step: number, level: number): Row => ({ step, state: 2, panel: { level, height: 0 } });

/**
 * A voice of the table: called with a step and the lines, one a tap. `varen.worried` is the same with this face, which
 * he keeps while others speak.
 */
export interface Voice extends Readonly<Record<Mood, Voice>> {
  (step: number, ...lines: Line[]): Row;
  speaker: Speaker;
  /** With these people in the picture: one stands in the middle, of two the first stands on the left. */
  with: (...seen: Voice[]) => Voice;
  /** With nobody else in the picture. */
  alone: Voice;
  /** The same character in other clothes, or counted as another speaker type. */
  as: (look: Partial<Speaker>) => Voice;
}

export function voice(speaker: Speaker, seen?: Speaker[]): Voice {
  const say = (step: number, ...lines: Line[]): Row => ({ step, state: 1, speaker, lines, seen });
  return Object.setPrototypeOf(Object.assign(say, { speaker, seen }), manners);
}

type Said = Voice & { seen?: Speaker[] };

/** Thousands of rows say `varen.soft`: it is made for the first of them. */
const kept = (name: string, make: (one: Said) => Voice): PropertyDescriptor => ({
  get(this: Said) {
    const value = make(this);
    Object.defineProperty(this, name, { value });
    return value;
  },
});

/** What all voices have in common. */
const manners = Object.create(Function.prototype, {
  with: {
    value(this: Said, ...others: Voice[]) {
      return voice(
        this.speaker,
        others.map(other => other.speaker),
      );
    },
  },
  alone: kept('alone', ({ speaker }) => voice(speaker, [])),
  as: {
    value(this: Said, look: Partial<Speaker>) {
      return voice({ ...this.speaker, ...look }, this.seen);
    },
  },
  ...Object.fromEntries(
    moods.map(mood => [mood, kept(mood, ({ speaker, seen }) => voice({ ...speaker, mood }, seen))]),
  ),
});

/** A bubble with its speaker, and the clip that speaks it. */
export const says = (who: Voice, text: string, clip?: Clip, mood?: Bubble['mood']): Bubble => ({
  text,
  speaker: who.speaker,
  clip,
  mood,
});
