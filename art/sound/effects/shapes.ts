/** Parts that many effects share. */
import type { Part } from '../kit/effect';

/** The same parts, some seconds later. */
export const later = (time: number, parts: readonly Part[]): Part[] =>
  parts.map(part => ({ ...part, at: (part.at ?? 0) + time }));

/** Air moved aside: a swish from one brightness to another. */
export const swish = (from: number, to: number, last: number, more: Partial<Part> = {}): Part =>
  ({ source: 'noise', band: [from, to], q: 1.1, last, volume: [0, 0.6, 1, 0.35, 0], ...more }) as Part;

/** A row of small bells, each a little after the other. */
export const bells = (pitches: readonly number[], every: number, more: Partial<Part> = {}): Part[] =>
  pitches.map((hz, n) => ({ strike: 'bell', hz, at: n * every, ...more }) as Part);

/** A foot on the floor: the heel, then the sole. */
export const step = (heel: number, sole: number, again?: Part['again']): Part[] => [
  { strike: 'wood', hz: heel, gain: 0.4, again },
  // A phone has no bass: there this is the whole heel.
  { strike: 'wood', hz: heel * 3.6, gain: 0.5, again },
  { source: 'noise', band: sole, q: 0.8, last: 0.07, volume: [0, 1, 0.3, 0], gain: 0.5, at: 0.035, again },
];

/** Something heavy comes down; the overtones carry it on a phone, which has no bass. */
export const thud = (hz: number, last: number, more: Partial<Part> = {}): Part =>
  ({
    source: 'saw',
    hz: [hz * 1.9, hz, hz * 0.8],
    low: [hz * 14, hz * 5],
    last,
    fall: last,
    gain: 1.2,
    ...more,
  }) as Part;

/** Paper or foil that gives way in many small cracks. */
export const crackle = (often: number, colour: number, last: number, more: Partial<Part> = {}): Part =>
  ({ source: 'grains', hz: often, band: colour, q: 1.2, last, volume: [0.2, 1, 0.7, 0], ...more }) as Part;

/** Notes used by everything that rings in the interface, so that no two disagree. */
export const note = {
  G4: 392,
  A4: 440,
  C5: 523.3,
  D5: 587.3,
  E5: 659.3,
  G5: 784,
  A5: 880,
  C6: 1046.5,
  D6: 1174.7,
  E6: 1318.5,
  G6: 1568,
  C7: 2093,
};
