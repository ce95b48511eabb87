/** Chords from their names, laid out so that the hand hardly moves from one to the next. */

const shapes: Record<string, readonly number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  '5': [0, 7, 12],
  '6': [0, 4, 7, 9],
  '7': [0, 4, 7, 10],
  '9': [0, 4, 7, 10, 14],
  maj7: [0, 4, 7, 11],
  maj9: [0, 4, 7, 11, 14],
  add9: [0, 4, 7, 14],
  m6: [0, 3, 7, 9],
  m7: [0, 3, 7, 10],
  m9: [0, 3, 7, 10, 14],
  madd9: [0, 3, 7, 14],
  sus2: [0, 2, 7],
  sus4: [0, 5, 7],
  '7sus4': [0, 5, 7, 10],
  m7b5: [0, 3, 6, 10],
  dim: [0, 3, 6],
};

const steps: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };

/** `'f#4'` as the number of its key, middle C being 60. */
export function keyOf(name: string): number {
  const match = /^([a-g])([#b]?)(-?\d)$/.exec(name);
  if (!match) throw new Error(`No such note: ${name}`);
  return steps[match[1]] + (match[2] === '#' ? 1 : match[2] === 'b' ? -1 : 0) + 12 * (Number(match[3]) + 1);
}

export interface Chord {
  /** In beats from the start of the section. */
  at: number;
  last: number;
  /** Lowest note, 0 to 11. */
  bass: number;
  root: number;
  /** Every note of the chord, 0 to 11, from the root up. */
  notes: readonly number[];
}

function chordOf(name: string, at: number, last: number): Chord {
  const match = /^([A-G][#b]?)([^/]*)(?:\/([A-G][#b]?))?$/.exec(name);
  const shape = match && shapes[match[2]];
  if (!shape) throw new Error(`No such chord: ${name}`);
  const root = keyOf(`${match[1].toLowerCase()}0`) % 12;
  const bass = match[3] ? keyOf(`${match[3].toLowerCase()}0`) % 12 : root;
  return { at, last, bass, root, notes: shape.map(step => (root + step) % 12) };
}

/** `'C | Am7 D7 | G'`: bars, each shared evenly by its chords. */
export function chordsOf(text: string, beats: number): Chord[] {
  return text.split('|').flatMap((bar, n) => {
    const names = bar.trim().split(/\s+/);
    const last = beats / names.length;
    return names.map((name, i) => chordOf(name, n * beats + i * last, last));
  });
}

/** Four notes of the chord, each next to one that sounded before. */
export function layOut(chord: Chord, before: readonly number[]): number[] {
  const notes = chord.notes.length > 4 ? chord.notes.slice(1) : chord.notes;
  const middle = before.reduce((sum, key) => sum + key, 0) / before.length;
  const choices = notes.map((_, turn) => {
    const order = [...notes.slice(turn), ...notes.slice(0, turn)];
    const keys: number[] = [];
    for (const note of order) {
      const floor: number = keys.length > 0 ? keys[keys.length - 1] + 1 : Math.round(middle) - 6;
      keys.push(floor + ((((note - floor) % 12) + 12) % 12));
    }
    return keys;
  });
  const distance = (keys: number[]): number =>
    keys.reduce((sum, key) => sum + Math.min(...before.map(old => Math.abs(old - key))), 0) +
    Math.abs(keys.reduce((sum, key) => sum + key, 0) / keys.length - middle) * 1.5;
  return choices.reduce((best, keys) => (distance(keys) < distance(best) ? keys : best));
}

/** Keeps a hand near where it belongs: `center` is the middle of what it plays. */
export const handAt = (center: string): number[] => [-5, -2, 2, 5].map(step => keyOf(center) + step);
