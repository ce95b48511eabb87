/** Who speaks, and how. */

export interface Speaker {
  /** Pitch in hertz, from the lowest tone to the highest. */
  pitch: readonly [number, number];
  /** Syllables are this much longer than ordinary: 1.1 is unhurried. */
  pace: number;
  /** How much the melody of a sentence moves: 50 is ordinary. */
  range: number;
  /** Size of the head: 1.05 sounds younger and slighter. */
  head: number;
  /** Decibels around 170, 900 and 3000 Hz: chest, mouth, edge. */
  colour: readonly [number, number, number];
  /** Share of air in the tone. */
  breath: number;
  /** Time that pauses take compared to the ordinary reader. */
  pause: number;
  room: { wet: number; last: number; size: number; soft: number };
}

const near = { wet: 0.06, last: 0.3, size: 0.5, soft: 0.6 };

const speakers = {
  // A prince of fire: rings a little, never hurries.
  varen: {
    pitch: [106, 174],
    pace: 0.88,
    range: 96,
    head: 1.03,
    colour: [1, -2, 5],
    breath: 0.04,
    pause: 1,
    room: { ...near, wet: 0.09, last: 0.5 },
  },
  // A doctor at your bedside.
  halden: {
    pitch: [90, 139],
    pace: 0.9,
    range: 92,
    head: 1,
    colour: [1, -2, 7],
    breath: 0.06,
    pause: 1.1,
    room: near,
  },
  // Eight characters at most, and the least melody of all.
  teoric: {
    pitch: [74, 109],
    pace: 0.94,
    range: 76,
    head: 0.97,
    colour: [1, -2, 7],
    breath: 0.04,
    pause: 1.35,
    room: near,
  },
  // The voice of every match, out of the hall's loudspeakers.
  kexa: {
    pitch: [140, 245],
    pace: 0.72,
    range: 84,
    head: 1.06,
    colour: [-3, -1, 6],
    breath: 0.05,
    pause: 0.6,
    room: { wet: 0.2, last: 1.1, size: 1.8, soft: 0.5 },
  },
} satisfies Record<string, Speaker>;

const folders: Record<string, Speaker> = {
  vr: speakers.varen,
  hd: speakers.halden,
  trq: speakers.teoric,
  tqr: speakers.teoric,
  kx: speakers.kexa,
};

/** Clips lie in a folder of their speaker. */
export const speakerOf = (path: string): Speaker | undefined => folders[path.split('/')[2]];
