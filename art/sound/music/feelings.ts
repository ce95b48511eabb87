/** Music for what nobody says aloud: tenderness, loss, unrest, and the moment that everything led to. */
import { beat, both, hold, pick, strum, tune, walk } from './lines';
import type { Track } from './track';

/** Tender, and going somewhere: the theme over a piano that does not stand still. */
export const tender: Track = {
  tempo: 76,
  beats: 4,
  room: { last: 2.2, size: 2, soft: 0.5 },
  band: {
    piano: { plays: 'piano', gain: 0, side: 0.1, far: 0.3 },
    left: { plays: 'piano', gain: -9, side: -0.2, far: 0.3 },
    strings: { plays: 'strings', gain: -7, far: 0.5 },
    cello: { plays: 'low', gain: 0, side: -0.25, far: 0.4 },
    bass: { plays: 'bass', gain: -5, far: 0.03 },
    kick: { plays: 'kick', gain: -4 },
    swirl: { plays: 'swirl', gain: 2, side: 0.25, far: 0.2 },
  },
  sections: [
    {
      chords: 'Fmaj9 | C/E | Dm9 | Bbmaj9 | F/A | Bbmaj7 | Gm9 | C7sus4',
      lines: {
        piano: tune(
          `c5:1 g5:1 a5:2 | g5:1.5 e5:.5 c5:2 | f5:1 e5:1 a4:2 | d5:3 c5:1 |
           c5:1 f5:1 a5:2 | bb5:1 a5:1 f5:2 | d5:1 f5:1 bb4:1 a4:1 | g4:3 -:1`,
          0.65,
        ),
        left: pick('b1213121', 'a3', 0.45),
      },
    },
    {
      chords: 'Dm9 | Am7 | Bbmaj9 | F/A | Gm9 | Am7 | Bbmaj7 | C7sus4',
      lines: {
        cello: tune(
          'a3:3 f3:1 | e4:2 c4:2 | d4:3 f4:1 | c4:4 | bb3:2 d4:2 | c4:2 e4:2 | f4:3 a4:1 | g4:4',
          0.7,
        ),
        left: pick('b2132132', 'c4', 0.45),
        piano: tune(
          '-:4 | -:2 g5:1 e5:1 | -:4 | -:2 a5:1 c6:1 | -:4 | -:2 e5:1 g5:1 | -:4 | c5:1 g5:1 a5:2',
          0.45,
        ),
        strings: hold('c5', 0.35),
        bass: walk('r-------', 'e2'),
        swirl: beat('....x.......x...', 0.5),
      },
    },
    {
      chords: 'Fmaj9 | C/E | Dm9 | Bbmaj9 | F/A | Bbmaj7 | Gm9 C7 | Fadd9',
      lines: {
        piano: tune(
          `c5:1 g5:1 a5:2 | g5:1 a5:.5 g5:.5 e5:2 | f5:1 a5:1 c6:1.5 a5:.5 | bb5:2 a5:1 f5:1 |
           c5:1 f5:1 a5:2 | g5:1 f5:1 d5:2 | d5:1 f5:1 e5:1 g5:1 | f5:4`,
          0.7,
        ),
        left: pick('b1213121', 'a3', 0.5),
        strings: hold('a4', 0.45),
        bass: walk('r---5---', 'e2'),
        kick: beat('x.........x.....', 0.5),
        swirl: beat('....x.......x...', 0.5),
      },
    },
  ],
};

/** Loss: the same four notes, with the light turned off. */
export const loss: Track = {
  tempo: 60,
  beats: 4,
  room: { last: 3, size: 2.6, soft: 0.5 },
  band: {
    piano: { plays: 'piano', gain: 0, side: 0.1, far: 0.35 },
    left: { plays: 'piano', gain: -7, side: -0.15, far: 0.35 },
    strings: { plays: 'strings', gain: 0, far: 0.55 },
    cello: { plays: 'low', gain: -7, side: -0.2, far: 0.45 },
  },
  sections: [
    {
      chords: 'Cm | Abmaj7 | Eb | Bb/D | Fm7 | Cm/Eb | Abmaj7 | G7sus4 G7',
      lines: {
        piano: tune(
          `g4:1 d5:1 eb5:2 | c5:3 -:1 | g4:1 bb4:1 eb5:2 | d5:3 -:1 |
           c5:1 ab4:1 f4:2 | g4:2 eb4:2 | c5:1.5 bb4:.5 ab4:2 | g4:3 -:1`,
          0.6,
        ),
        left: pick('b.1.2.1.', 'g3', 0.4),
      },
    },
    {
      chords: 'Abmaj7 | Bb | Gm7 | Cm7 | Fm9 | Gm7 | Abmaj7 | G7sus4 G7',
      lines: {
        strings: tune(
          'c5:3 eb5:1 | d5:3 bb4:1 | bb4:2 d5:2 | eb5:4 | ab4:2 c5:2 | d5:2 bb4:2 | c5:3 eb5:1 | d5:2 b4:2',
          0.6,
        ),
        cello: hold('c3', 0.45),
        left: pick('b.2.1.2.', 'g3', 0.4),
        piano: tune(
          '-:4 | -:2 f5:1 d5:1 | -:4 | g4:1 d5:1 eb5:1 c5:1 | -:4 | -:2 d5:1 f5:1 | -:4 | -:4',
          0.4,
        ),
      },
    },
  ],
};

/**
 * In three-time each bar adds up to three beats, as in 2 + 1 or 1 + 1 + 1, and eight bars make 24.
 * The celesta plays it in the first and third sections, which therefore share their chords; the
 * second number handed to tune goes from 0.5 to 0.45 the second time. Some notes rub against the
 * harmony: a4 and f#4 in the sixth bar lie outside the G triad under them, while a4, c#5 and e5 in
 * the seventh spell the A chord exactly. It ends on c#5 over F#m7, not on the b of its opening
 * chord.
 */
const boxTune = `f#5:2 d5:1 | b4:3 | g5:2 f#5:1 | e5:3 | d5:1 c#5:1 b4:1 | a4:2 f#4:1 | a4:1 c#5:1 e5:1 | c#5:3`;

/** Something is not quite right: a waltz in a room where the clock goes too loudly. */
export const unrest: Track = {
  tempo: 88,
  beats: 3,
  room: { last: 2.2, size: 1.8, soft: 0.45 },
  band: {
    box: { plays: 'celesta', gain: 0, side: 0.25, far: 0.4 },
    keys: { plays: 'rhodes', gain: -8, side: -0.25, far: 0.3 },
    flute: { plays: 'flute', gain: -9, side: 0.1, far: 0.5 },
    strings: { plays: 'strings', gain: -12, far: 0.6 },
    bass: { plays: 'bass', gain: -5, far: 0.03 },
    tick: { plays: 'rim', gain: -5, side: 0.4, far: 0.4 },
  },
  sections: [
    {
      chords: 'Bm9 | Gmaj7 | Em9 | F#7sus4 | Bm9 | Gmaj7 | A | F#m7',
      lines: { box: tune(boxTune, 0.5), keys: pick('b.2.3.', 'd4', 0.4), tick: beat('x...x...x...', 0.4) },
    },
    {
      chords: 'Em9 | A | F#m7 | Bm7 | Em9 | Gmaj7 | F#7sus4 | F#7',
      lines: {
        flute: tune(
          'g4:2 b4:1 | c#5:3 | a4:2 c#5:1 | b4:3 | g4:1 b4:1 e5:1 | d5:3 | c#5:2 b4:1 | a#4:3',
          0.5,
        ),
        keys: pick('b.2.3.', 'd4', 0.4),
        strings: hold('d4', 0.4),
        bass: walk('r-----', 'e2'),
      },
    },
    {
      chords: 'Bm9 | Gmaj7 | Em9 | F#7sus4 | Bm9 | Gmaj7 | A | F#m7',
      lines: {
        box: tune(boxTune, 0.45),
        keys: strum('x.o.o.', 'd4', 0.4, 0.7),
        strings: hold('f#4', 0.35),
        bass: walk('r-----', 'e2'),
        tick: beat('x...x...x...', 0.4),
      },
    },
    {
      chords: 'Em9 | A | F#m7 | Bm7 | Em9 | Gmaj7 | F#7sus4 | F#7',
      lines: {
        keys: both(
          pick('b.2.3.', 'd4', 0.4),
          tune('-:3 | e5:2 c#5:1 | -:3 | f#5:2 d5:1 | -:3 | b5:2 f#5:1 | -:3 | -:3', 0.4),
        ),
        strings: hold('d4', 0.4),
        bass: walk('r-----', 'e2'),
      },
    },
  ],
};

/** The love theme: what the four notes were for. */
export const love: Track = {
  tempo: 66,
  beats: 4,
  room: { last: 2.8, size: 2.3, soft: 0.45 },
  band: {
    piano: { plays: 'piano', gain: 0, side: 0.05, far: 0.3 },
    left: { plays: 'piano', gain: -8, side: -0.2, far: 0.3 },
    strings: { plays: 'strings', gain: 3, side: 0.1, far: 0.5 },
    pad: { plays: 'strings', gain: -9, far: 0.6 },
    bells: { plays: 'celesta', gain: -2, side: 0.35, far: 0.6 },
    bass: { plays: 'bass', gain: -4, far: 0.03 },
  },
  sections: [
    {
      chords: 'Ebmaj9 | Bb/D | Cm9 | Gm7 | Abmaj9 | Eb/G | Fm9 | Bb7sus4',
      lines: {
        piano: tune(
          `bb4:1 f5:1 g5:2 | f5:1.5 d5:.5 bb4:2 | g4:1 d5:1 eb5:2 | d5:3 bb4:1 |
           c5:1 eb5:1 g5:1.5 f5:.5 | eb5:1.5 f5:.5 g5:2 | ab4:1 c5:1 eb5:1 g5:1 | f5:4`,
          0.65,
        ),
        left: pick('b1232321', 'g3', 0.42),
        bells: tune('-:4 | -:4 | -:4 | -:4 | -:4 | -:2 bb5:1 eb6:1 | -:4 | bb5:1 f6:1 g6:2', 0.35),
      },
    },
    {
      chords: 'Abmaj9 | Bb | Gm7 | Cm9 | Fm9 | Gm7 | Abmaj7 | Bb7sus4',
      lines: {
        strings: tune(
          `eb5:1 g5:1 bb5:2 | ab5:1.5 g5:.5 f5:2 | d5:1 f5:1 bb5:1.5 f5:.5 | g5:4 |
           c5:1 f5:1 ab5:2 | g5:1.5 f5:.5 d5:2 | eb5:1 f5:1 g5:1 c6:1 | bb5:4`,
          0.65,
        ),
        left: pick('b1232321', 'bb3', 0.5),
        pad: hold('g4', 0.45),
        bass: walk('r---5---', 'e2'),
      },
    },
    {
      chords: 'Ebmaj9 | Bb/D | Cm9 | Abmaj9 | Fm9 Bb7 | Ebadd9',
      lines: {
        piano: tune(
          'bb4:1 f5:1 g5:2 | f5:1 bb5:1 d5:2 | g4:1 d5:1 eb5:2 | c5:1 eb5:1 g5:2 | ab5:1 g5:1 f5:1 d5:1 | eb5:4',
          0.6,
        ),
        left: pick('b1232321', 'g3', 0.42),
        pad: hold('g4', 0.35),
        bass: walk('r-------', 'e2'),
      },
    },
  ],
};
