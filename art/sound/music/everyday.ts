/** Music for days on which nothing is at stake yet: the title, home, the street, a first game. */
import { beat, both, hold, pick, strum, tune, walk } from './lines';
import type { Track } from './track';

/**
 * The theme of the story has four notes, one for each of the keys of its hero: stay, go, burn, come home
 * (sol, re, mi, do). It is whole here and in the love theme, and turns up elsewhere in other colours.
 */
export const title: Track = {
  tempo: 72,
  beats: 4,
  room: { last: 2.6, size: 2.2, soft: 0.45 },
  band: {
    piano: { plays: 'piano', gain: 0, far: 0.3 },
    harp: { plays: 'guitar', gain: -2, side: -0.3, far: 0.35 },
    pad: { plays: 'strings', gain: -9, far: 0.5 },
    flute: { plays: 'flute', gain: -4, side: 0.25, far: 0.5 },
    bells: { plays: 'celesta', gain: -4, side: 0.35, far: 0.6 },
    bass: { plays: 'bass', gain: -2, far: 0.05 },
    brush: { plays: 'swirl', gain: 4, side: 0.2 },
  },
  sections: [
    {
      chords: 'Cmaj9 | G/B | Am7 | Em7 | Fmaj7 | C/E | Dm9 | G7sus4',
      lines: {
        piano: both(
          tune(`g4:1 d5:1 e5:1.5 c5:.5 | d5:3 -:1 | e5:1 g5:1 a5:1.5 g5:.5 | e5:3 -:1 |
           c5:1 a4:1 c5:1.5 d5:.5 | e5:1.5 d5:.5 c5:2 | a4:1 c5:1 e5:1.5 d5:.5 | d5:4`),
          hold('c4', 0.3),
        ),
        harp: pick('b1232123', 'e4', 0.45),
      },
    },
    {
      chords: 'Cmaj9 | G/B | Am7 | Em7 | Fmaj7 | C/E | Dm7 G7 | Cadd9',
      lines: {
        piano: both(
          tune(
            `g4:1 d5:1 e5:1.5 c5:.5 | d5:2 b4:1 d5:1 | e5:1 g5:1 a5:1.5 g5:.5 | b5:2 g5:2 |
             a5:1 g5:.5 e5:.5 c5:1 d5:1 | e5:1.5 d5:.5 c5:2 | a4:1 c5:1 b4:1.5 d5:.5 | c5:4`,
          ),
          hold('c4', 0.3),
        ),
        harp: pick('b1232123', 'e4', 0.45),
        pad: hold('g4', 0.45),
        bass: walk('r---5---', 'e2'),
        brush: beat('....x.......x...', 0.5),
      },
    },
    {
      chords: 'Fmaj9 | G6 | Em7 | Am9 | Dm9 | Em7 | Fmaj7 | G7sus4',
      lines: {
        flute: tune(
          `a4:2 c5:1 e5:1 | d5:3 b4:1 | g4:2 b4:1 d5:1 | c5:4 |
           f5:2 e5:1 c5:1 | b4:2 d5:2 | c5:1 a4:1 c5:1 e5:1 | d5:4`,
          0.6,
        ),
        harp: pick('b2132132', 'e4', 0.45),
        pad: hold('e4', 0.5),
        bells: tune(
          '-:4 | -:2 g5:1 d6:1 | -:4 | -:2 e6:1 c6:1 | -:4 | -:2 b5:1 g5:1 | -:4 | g5:1 d6:1 e6:2',
          0.4,
        ),
        bass: walk('r---5---', 'e2'),
      },
    },
  ],
};

/**
 * Pitch and length in beats, with - for a rest. Each bar has to fill the four beats of the track:
 * the first is .5 + .5 + .5 + 1 + .5 + 1. Its eight bars lie over the eight chords of the first
 * section. Bars one, three and five share one rhythm, entering half a beat late, and their peaks
 * climb from e5 to g5 to a5. The guitar of the last section repeats the first two bars note for
 * note as its fifth and sixth, so a change to the opening here has to be made there too.
 */
const cafeTune = `-:.5 b4:.5 d5:.5 e5:1 d5:.5 b4:1 | g4:1.5 b4:.5 -:2 | -:.5 c5:.5 e5:.5 g5:1 e5:.5 c5:1 |
  a4:1.5 f#4:.5 -:2 | -:.5 d5:.5 f#5:.5 a5:1 f#5:.5 d5:1 | b4:1.5 g4:.5 b4:1 d5:1 |
  c5:1 b4:.5 a4:1.5 e5:1 | d5:3 -:1`;

/** Everyday indoors: somebody is repairing keyboards, somebody else is in the way. */
export const everyday: Track = {
  tempo: 90,
  beats: 4,
  swing: 0.28,
  room: { last: 1.2, size: 1.2, soft: 0.55 },
  band: {
    keys: { plays: 'rhodes', gain: -10, side: -0.25, far: 0.2 },
    guitar: { plays: 'guitar', gain: 3, side: 0.2, far: 0.2 },
    bells: { plays: 'celesta', gain: -2, side: 0.1, far: 0.35 },
    bass: { plays: 'bass', gain: -8, far: 0.03 },
    kick: { plays: 'kick', gain: -3, far: 0.03 },
    tap: { plays: 'tap', gain: 0, side: 0.1, far: 0.15 },
    swirl: { plays: 'swirl', gain: 4, side: -0.2, far: 0.15 },
  },
  sections: [
    {
      chords: 'Gmaj9 | Em9 | Am9 | D9 | Bm7 | Em7 | Am7 | D7sus4',
      lines: {
        keys: strum('x..o..x.', 'd4', 0.5, 0.8),
        guitar: tune(cafeTune),
        bass: walk('r--58-5-', 'e2'),
        kick: beat('x.......x.......', 0.6),
        tap: beat('....x.......x..o', 0.6),
        swirl: beat('x...x...x...x...', 0.4),
      },
    },
    {
      chords: 'Cmaj9 | Bm7 | Am9 | Gmaj9 | Cmaj9 | Bm7 | Am7 | D7sus4',
      lines: {
        keys: strum('x.....x.', 'd4', 0.5, 1.5),
        bells: tune(
          `e5:1 g5:.5 e5:1 d5:1.5 | d5:1.5 b4:.5 a4:2 | c5:1 e5:.5 c5:1 b4:1.5 | b4:1.5 g4:.5 d5:2 |
           e5:1 g5:.5 b5:1 a5:1.5 | f#5:1.5 d5:.5 b4:2 | c5:1 d5:1 e5:1 g5:1 | a5:3 -:1`,
          0.55,
        ),
        bass: walk('r---5-8-', 'e2'),
        swirl: beat('x...x...x...x...', 0.4),
        tap: beat('............x...', 0.5),
      },
    },
    {
      chords: 'Gmaj9 | Em9 | Am9 | D9 | Gmaj9 | Em7 | Am7 D9 | G6',
      lines: {
        keys: strum('x..o..x.', 'd4', 0.5, 0.8),
        guitar: tune(`-:4 | -:2 g4:.5 b4:.5 d5:1 | -:4 | -:2 f#5:.5 e5:.5 c5:1 |
             -:.5 b4:.5 d5:.5 e5:1 d5:.5 b4:1 | g4:1.5 b4:.5 -:2 | c5:1 b4:.5 a4:1.5 f#4:1 | g4:3 -:1`),
        bass: walk('r--58-5-', 'e2'),
        kick: beat('x.......x.......', 0.6),
        tap: beat('....x.......x..o', 0.6),
        swirl: beat('x...x...x...x...', 0.4),
      },
    },
  ],
};

/**
 * Eight bars of four beats for the flute of the first section; the fifth, for example, is 1 + .5 +
 * .5 + 1.5 + .5. The notes follow the chords: f#4, a4 and d5 spell the D chord, then e5, c#5 and
 * a4 the A chord. It stops on a4 over A7sus4 and so stays open. The last section writes bars three
 * to six out again unchanged, but turns in the seventh to c#5, because A7 comes in halfway through
 * that bar, and closes on d5. Whoever alters those bars has to alter both places.
 */
const streetTune = `f#4:1.5 a4:.5 d5:2 | e5:1.5 c#5:.5 a4:2 | d5:1.5 e5:.5 f#5:2 | e5:3 -:1 |
  d5:1 b4:.5 d5:.5 g5:1.5 f#5:.5 | e5:.5 d5:.5 a4:1 f#4:2 | g4:1 b4:1 d5:1.5 b4:.5 | a4:3 -:1`;

/** On the move: streets, warm air, two people who are in no hurry. */
export const street: Track = {
  tempo: 84,
  beats: 4,
  room: { last: 1.7, size: 1.7, soft: 0.5 },
  band: {
    guitar: { plays: 'guitar', gain: -5, side: -0.25, far: 0.2 },
    flute: { plays: 'flute', gain: -6, side: 0.2, far: 0.4 },
    piano: { plays: 'piano', gain: -2, side: 0.1, far: 0.3 },
    pad: { plays: 'strings', gain: -11, far: 0.5 },
    bass: { plays: 'bass', gain: -7, far: 0.03 },
    shaker: { plays: 'shaker', gain: 3, side: 0.35, far: 0.1 },
    tap: { plays: 'tap', gain: -2, far: 0.2 },
  },
  sections: [
    {
      chords: 'Dadd9 | A/C# | Bm7 | F#m7 | Gmaj7 | D/F# | Em7 | A7sus4',
      lines: {
        guitar: pick('b1232123', 'a3', 0.6),
        flute: tune(streetTune, 0.6),
        shaker: beat('x.o.x.o.x.o.x.oo', 0.45),
      },
    },
    {
      chords: 'Gmaj7 | A | F#m7 | Bm7 | Em9 | A7 | Gmaj7 | A7sus4',
      lines: {
        guitar: pick('b2132132', 'a3', 0.6),
        piano: tune(
          `b4:.5 d5:.5 f#5:1 a5:1.5 f#5:.5 | e5:3 c#5:1 | a4:.5 c#5:.5 e5:1 f#5:1.5 e5:.5 | d5:3 -:1 |
           g4:.5 b4:.5 d5:1 f#5:1.5 e5:.5 | c#5:1.5 e5:.5 a4:2 | b4:1 d5:1 f#5:1 g5:1 | e5:2 d5:2`,
          0.65,
        ),
        pad: hold('d4', 0.4),
        bass: walk('r---5-r-', 'e2'),
        shaker: beat('x.o.x.o.x.o.x.oo', 0.45),
        tap: beat('....x.......x...', 0.5),
      },
    },
    {
      chords: 'Dadd9 | A/C# | Bm7 | F#m7 | Gmaj7 | D/F# | Em7 A7 | Dadd9',
      lines: {
        guitar: pick('b1232123', 'a3', 0.6),
        flute: tune(
          `-:4 | -:2 e5:1 c#5:1 | d5:1.5 e5:.5 f#5:2 | e5:3 -:1 |
           d5:1 b4:.5 d5:.5 g5:1.5 f#5:.5 | e5:.5 d5:.5 a4:1 f#4:2 | g4:1 b4:1 c#5:1.5 e5:.5 | d5:3 -:1`,
          0.55,
        ),
        piano: hold('d4', 0.35),
        bass: walk('r---5-r-', 'e2'),
        shaker: beat('x.o.x.o.x.o.x.oo', 0.45),
      },
    },
  ],
};

/**
 * The marimba plays this in the first, second and fourth sections, so one edit is heard three
 * times. Those sections have to keep the same eight chords, because the notes are cut to them: f#4
 * belongs to the D9 of bars two and four, g#4 to the E7 of bars six and eight. Each bar fills four
 * beats, as in .5 + .5 + .5 + .5 + .5 + .5 + 1 for the first. Bars four and six rest for their
 * last two beats, which leaves the accompaniment alone there. The end on e4 over E7 pulls back to
 * the Am7 it starts with.
 */
const trialTune = `a4:.5 c5:.5 e5:.5 a4:.5 -:.5 g4:.5 a4:1 | f#4:.5 a4:.5 d5:.5 c5:.5 -:1 a4:1 |
  a4:.5 c5:.5 e5:.5 g5:.5 -:.5 e5:.5 d5:1 | c5:.5 a4:.5 f#4:1 -:2 |
  a4:.5 c5:.5 f5:.5 e5:.5 -:.5 c5:.5 a4:1 | g#4:.5 b4:.5 e5:1 -:2 |
  a4:.5 b4:.5 c5:.5 e5:.5 -:.5 d5:.5 c5:1 | b4:1 g#4:1 e4:2`;

/** A trial match: nimble fingers, and everybody pretends not to watch. */
export const trial: Track = {
  tempo: 112,
  beats: 4,
  room: { last: 1.1, size: 1.2, soft: 0.5 },
  band: {
    wood: { plays: 'marimba', gain: 1, side: 0.15, far: 0.25 },
    keys: { plays: 'rhodes', gain: -9, side: -0.3, far: 0.2 },
    flute: { plays: 'flute', gain: -7, side: -0.1, far: 0.4 },
    bass: { plays: 'bass', gain: -6, far: 0.03 },
    kick: { plays: 'kick', gain: -3 },
    rim: { plays: 'rim', gain: -1, side: 0.25, far: 0.25 },
    hat: { plays: 'hat', gain: 5, side: -0.3 },
  },
  sections: [
    {
      chords: 'Am7 | D9 | Am7 | D9 | Fmaj7 | E7 | Am7 | E7',
      lines: {
        wood: tune(trialTune, 0.65),
        bass: walk('r..5..8.', 'e2'),
        hat: beat('..x...x...x...x.', 0.5),
      },
    },
    {
      chords: 'Am7 | D9 | Am7 | D9 | Fmaj7 | E7 | Am7 | E7',
      lines: {
        wood: tune(trialTune, 0.65),
        keys: strum('..x...x.', 'e4', 0.45, 0.3),
        bass: walk('r..5..8.', 'e2'),
        kick: beat('x.....x...x.....', 0.55),
        rim: beat('....x..o....x...', 0.6),
        hat: beat('..x...x...x...x.', 0.5),
      },
    },
    {
      chords: 'Fmaj7 | G6 | Em7 | Am7 | Fmaj7 | G6 | Am7 | E7',
      lines: {
        flute: tune(
          'c5:3 a4:1 | b4:2 d5:2 | b4:3 g4:1 | a4:4 | c5:2 f5:2 | e5:2 d5:2 | c5:3 b4:1 | g#4:4',
          0.55,
        ),
        wood: pick('02132132', 'e4', 0.4),
        keys: strum('x.....x.', 'e4', 0.4, 1),
        bass: walk('r---5-8-', 'e2'),
        rim: beat('....x.......x...', 0.5),
      },
    },
    {
      chords: 'Am7 | D9 | Am7 | D9 | Fmaj7 | E7 | Am7 | E7',
      lines: {
        wood: tune(trialTune, 0.6),
        keys: strum('..x...x.', 'e4', 0.4, 0.3),
        bass: walk('r..5..8.', 'e2'),
        kick: beat('x.....x...x.....', 0.55),
        hat: beat('..x...x...x...x.', 0.5),
      },
    },
  ],
};
