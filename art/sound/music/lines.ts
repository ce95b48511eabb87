/** What a player does with the chords of a section: sing, hold, pick, strum, walk or beat time. */
import { type Chord, handAt, keyOf, layOut } from './harmony';

export interface Note {
  /** In beats from the start of the section. */
  at: number;
  last: number;
  /** Number of the key; for drums, which of them. */
  key: number;
  strength: number;
}

export type Line = (chords: readonly Chord[], beats: number) => Note[];

/** A written melody: `'e5:1.5 d5:.5 | -:2 …'`, lengths in beats, `-` for silence. Bars have to be full. */
export const tune =
  (text: string, strength = 0.75): Line =>
  (_, beats) => {
    const notes: Note[] = [];
    text.split('|').forEach((bar, n) => {
      let at = n * beats;
      for (const token of bar.trim().split(/\s+/)) {
        const [name, length] = token.split(':');
        const last = Number(length ?? 1);
        // The first beat carries, what lies between the beats is lighter.
        const weight = at % beats === 0 ? 1.1 : at % 1 === 0 ? 1 : 0.88;
        if (name !== '-') notes.push({ at, last, key: keyOf(name), strength: strength * weight });
        at += last;
      }
      if (Math.abs(at - (n + 1) * beats) > 0.01) throw new Error(`Bar ${n + 1} is not full: ${bar}`);
    });
    return notes;
  };

function hands(chords: readonly Chord[], center: string): { chord: Chord; keys: number[] }[] {
  let hand = handAt(center);
  return chords.map(chord => {
    hand = layOut(chord, hand);
    return { chord, keys: hand };
  });
}

export const hold =
  (center: string, strength = 0.6): Line =>
  chords =>
    hands(chords, center).flatMap(({ chord, keys }) =>
      keys.map(key => ({ at: chord.at, last: chord.last, key, strength })),
    );

/**
 * Picks the chord apart, eighth by eighth: digits are its notes from below, `b` the bass under them,
 * `.` a rest. Every chord begins the pattern anew.
 */
export const pick =
  (pattern: string, center: string, strength = 0.6, step = 0.5): Line =>
  chords =>
    hands(chords, center).flatMap(({ chord, keys }) => {
      const notes: Note[] = [];
      for (let i = 0; i < chord.last / step; i++) {
        const sign = pattern[i % pattern.length];
        if (sign === '.') continue;
        const place = Number(sign);
        const key =
          sign === 'b'
            ? under(chord.bass, keys[0])
            : keys[place % keys.length] + 12 * Math.floor(place / keys.length);
        const weight = i === 0 ? 1.15 : i % 2 === 0 ? 1 : 0.85;
        notes.push({ at: chord.at + i * step, last: step * 3, key, strength: strength * weight });
      }
      return notes;
    });

const under = (note: number, key: number): number => key - 1 - ((((key - 1 - note) % 12) + 12) % 12);

/** Strikes the whole chord wherever the pattern has an `x` (or a softer `o`); one sign is an eighth. */
export const strum =
  (pattern: string, center: string, strength = 0.55, length = 0.9): Line =>
  chords =>
    hands(chords, center).flatMap(({ chord, keys }) => {
      const notes: Note[] = [];
      for (let i = 0; i < chord.last * 2; i++) {
        const sign = pattern[Math.round(chord.at * 2 + i) % pattern.length];
        if (sign === '.') continue;
        const force = strength * (sign === 'x' ? 1 : 0.6);
        // Fingers are not a machine: the chord opens from below.
        keys.forEach((key, n) => {
          notes.push({ at: chord.at + i / 2 + n * 0.018, last: length, key, strength: force });
        });
      }
      return notes;
    });

/** The bass: `r` root, `5` fifth, `8` octave, `-` lets the last note ring; one sign is an eighth. */
export const walk =
  (pattern: string, lowest: string, strength = 0.7): Line =>
  chords =>
    chords.flatMap(chord => {
      const floor = keyOf(lowest);
      const root = floor + ((((chord.bass - floor) % 12) + 12) % 12);
      const notes: Note[] = [];
      for (let i = 0; i < chord.last * 2; i++) {
        const sign = pattern[i % pattern.length];
        if (sign === '-' && notes.length > 0) notes[notes.length - 1].last += 0.5;
        if (sign === '.' || sign === '-') continue;
        const key = root + (sign === '5' ? 7 : sign === '8' ? 12 : 0);
        notes.push({ at: chord.at + i / 2, last: 0.5, key, strength: strength * (i === 0 ? 1.1 : 0.9) });
      }
      return notes;
    });

/** One drum: a sign is a sixteenth, `x` a stroke, `o` a soft one. Shorter patterns go round. */
export const beat =
  (pattern: string, strength = 0.7): Line =>
  (chords, _) => {
    const end = chords[chords.length - 1].at + chords[chords.length - 1].last;
    const notes: Note[] = [];
    for (let i = 0; i < end * 4; i++) {
      const sign = pattern[i % pattern.length];
      if (sign === 'x' || sign === 'o') {
        notes.push({ at: i / 4, last: 0.25, key: 60, strength: strength * (sign === 'x' ? 1 : 0.5) });
      }
    }
    return notes;
  };

/** Two lines for one player. */
export const both =
  (...lines: Line[]): Line =>
  (chords, beats) =>
    lines.flatMap(line => line(chords, beats));
