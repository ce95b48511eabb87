/** Music for the city of eternal night, and for the battles that are fought there. */
import { beat, both, hold, pick, tune, walk } from './lines';
import type { Track } from './track';

/** The night city: lamps, a zither on some roof, footsteps that stop when yours do. */
export const nightCity: Track = {
  tempo: 64,
  beats: 4,
  room: { last: 3.4, size: 3, soft: 0.45 },
  band: {
    zither: { plays: 'zither', gain: 3, side: 0.2, far: 0.45 },
    flute: { plays: 'flute', gain: -9, side: -0.3, far: 0.6 },
    low: { plays: 'low', gain: -10, far: 0.4 },
    bells: { plays: 'celesta', gain: -1, side: 0.4, far: 0.7 },
    skin: { plays: 'skin', gain: 3, far: 0.4 },
    surge: { plays: 'surge', gain: 10, side: -0.2, far: 0.5 },
  },
  sections: [
    {
      chords: 'Em | Fmaj7/E | Em | Dm/E | Em9 | Cmaj7/E | Am/E | B7sus4',
      lines: {
        zither: tune(
          `e4:1 b4:1 -:2 | -:2 c5:1 b4:1 | e4:.5 g4:.5 b4:1 -:2 | a4:1 f4:1 -:2 |
           e4:1 b4:1 d5:2 | -:1 c5:1 g4:2 | a4:1 c5:.5 b4:.5 -:2 | f#4:1 e4:3`,
          0.6,
        ),
        low: hold('e3', 0.5),
        skin: beat('x...............................', 0.5),
      },
    },
    {
      chords: 'Em | Fmaj7/E | Em | Dm/E | Em9 | Cmaj7/E | Am/E | B7sus4',
      lines: {
        flute: tune(
          '-:2 b4:2 | c5:3 b4:1 | g4:4 | -:2 a4:1 f4:1 | g4:1 b4:1 d5:2 | e5:3 b4:1 | c5:2 a4:2 | b4:4',
          0.5,
        ),
        zither: both(
          pick('b...2...', 'e4', 0.4),
          tune('-:4 | -:4 | -:2 e5:.5 d5:.5 b4:1 | -:4 | -:4 | -:4 | -:2 e5:.5 c5:.5 a4:1 | -:4', 0.45),
        ),
        low: hold('e3', 0.5),
        bells: tune('-:4 | -:4 | b5:1 -:3 | -:4 | -:4 | -:4 | e6:1 -:3 | -:4', 0.35),
        skin: beat('x.....o.........................', 0.5),
        surge: tune('-:4 | -:4 | -:4 | -:4 | -:4 | -:4 | -:4 | -:2 c4:2', 0.5),
      },
    },
  ],
};

/**
 * Written once because the second and fourth sections of the match both play it, over the same
 * eight chords; a change here is heard in both. `tune` throws unless each bar adds up to four
 * beats, but does not compare the number of bars with the chords, so a ninth bar would sound into
 * the next section. The line break is harmless, since each bar is trimmed after the split at `|`.
 * At strength 0.6 the first bar gives d4 0.66 on the first beat, a4 0.528 at beat 1.5, and the
 * long a4 0.6 at beat 2.
 */
const horns = `d4:1.5 a4:.5 a4:2 | -:1 g4:.5 a4:.5 f4:2 | d4:1.5 bb4:.5 bb4:2 | -:1 a4:.5 g4:.5 e4:2 |
  f4:1.5 a4:.5 d5:2 | c5:1.5 a4:.5 f4:2 | g4:1 bb4:1 d5:1 bb4:1 | a4:3 -:1`;

/** The match everybody watches: it pulls forward, and leaves room for reading. */
export const match: Track = {
  tempo: 124,
  beats: 4,
  room: { last: 2, size: 2.2, soft: 0.5 },
  band: {
    bows: { plays: 'bows', gain: -8, side: -0.25, far: 0.3 },
    horns: { plays: 'horns', gain: -3, side: 0.2, far: 0.4 },
    strings: { plays: 'strings', gain: -2, far: 0.45 },
    bass: { plays: 'low', gain: -5, far: 0.15 },
    skin: { plays: 'skin', gain: -1, far: 0.3 },
    tom: { plays: 'tom', gain: -3, side: 0.3, far: 0.3 },
    hat: { plays: 'shaker', gain: 2, side: -0.3 },
    surge: { plays: 'surge', gain: 7, far: 0.4 },
  },
  sections: [
    {
      chords: 'Dm | Dm | Bbmaj7 | C | Dm | F | Gm | A7',
      lines: {
        bows: pick('01021012', 'a3', 0.5),
        bass: walk('r---r---', 'd2', 0.6),
        skin: beat('x.....x.........', 0.55),
        hat: beat('x.o.x.o.x.o.x.o.', 0.4),
        surge: tune('-:4 | -:4 | -:4 | -:4 | -:4 | -:4 | -:4 | c4:4', 0.5),
      },
    },
    {
      chords: 'Dm | Dm | Bbmaj7 | C | Dm | F | Gm | A7',
      lines: {
        bows: pick('01021012', 'a3', 0.5),
        horns: tune(horns, 0.6),
        bass: walk('r-r-r-r-', 'd2', 0.6),
        skin: beat('x.....x...x.....', 0.6),
        tom: beat('............x.xo', 0.5),
        hat: beat('x.o.x.o.x.o.x.o.', 0.4),
      },
    },
    {
      chords: 'Bbmaj7 | C | Am7 | Dm | Gm7 | C | F | A7',
      lines: {
        strings: tune(
          'd5:3 f5:1 | e5:3 c5:1 | c5:2 e5:2 | d5:4 | bb4:2 d5:2 | c5:2 e5:2 | f5:3 e5:1 | c#5:4',
          0.6,
        ),
        bows: pick('02120212', 'f3', 0.4),
        bass: walk('r-------', 'd2', 0.6),
        skin: beat('x...............', 0.5),
        surge: tune('-:4 | -:4 | -:4 | -:4 | -:4 | -:4 | -:4 | c4:4', 0.5),
      },
    },
    {
      chords: 'Dm | Dm | Bbmaj7 | C | Dm | F | Gm | A7',
      lines: {
        bows: pick('01021012', 'a3', 0.5),
        horns: tune(horns, 0.6),
        strings: hold('a4', 0.35),
        bass: walk('r-r-r-r-', 'd2', 0.6),
        skin: beat('x.....x...x.....', 0.6),
        tom: beat('............x.xo', 0.5),
        hat: beat('x.o.x.o.x.o.x.o.', 0.4),
      },
    },
  ],
};

/** Before the blow: a heartbeat, and fingers over the keys. */
export const tension: Track = {
  tempo: 108,
  beats: 4,
  room: { last: 2, size: 1.9, soft: 0.5 },
  band: {
    low: { plays: 'bows', gain: -9, side: -0.2, far: 0.3 },
    zither: { plays: 'zither', gain: -1, side: 0.25, far: 0.35 },
    horns: { plays: 'horns', gain: -6, side: 0.1, far: 0.5 },
    pad: { plays: 'strings', gain: -12, far: 0.6 },
    bass: { plays: 'bass', gain: -7, far: 0.05 },
    heart: { plays: 'kick', gain: -5, far: 0.1 },
    hat: { plays: 'hat', gain: 7, side: 0.3 },
    rim: { plays: 'rim', gain: 3, side: -0.3, far: 0.4 },
  },
  sections: [
    {
      chords: 'Am | Am | Fmaj7 | Fmaj7 | Dm7 | Dm7 | E7sus4 | E7',
      lines: {
        low: pick('0.0.1.0.', 'c3', 0.45),
        bass: walk('r-------', 'e2'),
        heart: beat('x.x.............', 0.55),
        hat: beat('..x...x...x...x.', 0.4),
      },
    },
    {
      chords: 'Am | Am | Fmaj7 | Fmaj7 | Dm7 | Dm7 | E7sus4 | E7',
      lines: {
        zither: tune(
          `a4:.5 e5:.5 -:1 d5:.5 e5:.5 c5:1 | -:2 b4:.5 a4:.5 -:1 | a4:.5 f5:.5 -:1 e5:.5 c5:.5 a4:1 | -:4 |
           d5:.5 a5:.5 -:1 g5:.5 f5:.5 d5:1 | -:2 c5:.5 a4:.5 -:1 | b4:1 e5:1 d5:1 b4:1 | g#4:2 -:2`,
          0.55,
        ),
        low: pick('0.0.1.0.', 'c3', 0.45),
        pad: hold('e4', 0.4),
        bass: walk('r--r--r-', 'e2'),
        heart: beat('x.x.....x.......', 0.55),
        hat: beat('..x...x...x...x.', 0.4),
        rim: beat('............x...', 0.5),
      },
    },
    {
      chords: 'Fmaj7 | G | Em7 | Am | Fmaj7 | G | E7sus4 | E7',
      lines: {
        horns: tune('a3:3 c4:1 | b3:4 | g3:3 b3:1 | a3:4 | c4:3 e4:1 | d4:4 | e4:2 d4:2 | b3:4', 0.55),
        low: pick('01020102', 'c3', 0.5),
        pad: hold('c5', 0.4),
        bass: walk('r-r-r-r-', 'e2'),
        heart: beat('x.x.....x.x.....', 0.55),
        rim: beat('....x.......x..o', 0.5),
      },
    },
  ],
};
