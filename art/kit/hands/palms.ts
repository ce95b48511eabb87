/** Hands at the ends of arms: the wrist at 0, 0, fingers down; of an arm on the reader's right. */
import { ink, line, mix, points, shape, through } from '#art/kit/figure/draw';
import type { Drawing } from '#art/picture';

/** Every finger is a line from its knuckle over the joint to the tip. */
interface Palm {
  outline: string;
  /** Behind the palm, from the little finger on. */
  behind?: string[];
  /** Bent over it. */
  over?: string[];
  thumb?: string;
  /** The lines of the palm itself. */
  lines?: string;
}

const back = 'M -14 -12 C -16 8 -27 24 -27 50 C -24 70 22 72 28 52 C 30 32 17 12 14 -12';
const inside = 'M -14 -12 C -17 10 -28 28 -27 54 C -22 72 20 72 27 58 C 30 40 20 14 14 -12';

const palms = {
  /** Hangs, the fingers a little bent. */
  relaxed: {
    outline: back,
    behind: [
      '22 54, 25 78, 17 100',
      '11 58, 12 90, 3 116',
      '-2 60, -3 94, -12 122',
      '-15 56, -19 88, -27 112',
    ],
    thumb: '-18 20, -37 42, -38 74',
  },
  /** Lies flat on cloth: on the hip, on the other arm, in the lap. */
  rest: {
    outline: back,
    behind: [
      '23 54, 31 80, 34 100',
      '10 58, 14 92, 16 118',
      '-3 60, -3 96, -2 126',
      '-16 56, -20 90, -21 116',
    ],
  },
  /** The palm towards the reader. */
  open: {
    outline: inside,
    behind: [
      '-22 52, -33 82, -42 106',
      '-9 58, -15 98, -20 130',
      '5 60, 7 104, 7 140',
      '19 58, 28 96, 35 126',
    ],
    thumb: '14 18, 42 34, 58 60',
    lines: 'M 22 34 C 8 32 -2 22 0 4 M -20 48 C -8 40 8 42 16 48',
  },
  fist: {
    outline: inside,
    over: ['-20 66, -23 54, -18 38', '-7 72, -9 56, -5 36', '7 72, 7 56, 9 36', '21 66, 24 52, 22 36'],
    thumb: '22 14, 22 34, -4 36',
  },
  /** One finger says it all. */
  point: {
    outline: inside,
    behind: ['17 58, 21 98, 22 140'],
    over: ['-21 64, -24 52, -18 38', '-8 70, -10 54, -6 36', '6 70, 6 54, 7 36'],
    thumb: '18 14, 24 36, 4 44',
  },
  /** Round a cup, a phone, a board. */
  hold: {
    outline: back,
    behind: ['22 54, 22 76, 8 90', '11 60, 10 86, -6 102', '-2 60, -4 90, -18 104', '-15 56, -20 82, -32 94'],
    thumb: '-18 18, -38 34, -46 58',
  },
  /** On keys or a mouse, seen from in front: fingertips first. */
  tap: {
    outline: back,
    over: ['24 46, 30 66, 31 78', '10 50, 13 76, 14 90', '-5 50, -6 78, -6 94', '-20 46, -24 70, -25 84'],
  },
  /** The same from the side. */
  keys: {
    outline: back,
    behind: ['22 50, 18 78, -2 92', '10 56, 4 84, -18 96', '-4 56, -12 80, -32 88'],
    thumb: '-18 18, -34 38, -42 60',
  },
} satisfies Record<string, Palm>;

export type Hand = keyof typeof palms | 'pocket' | 'hidden';

const WIDTH = 15.5;

export const palm = (hand: Hand, skin: string): Drawing => {
  if (hand === 'hidden' || hand === 'pocket') return '';
  const { outline, behind = [], over = [], thumb, lines = '' }: Palm = palms[hand];
  const stroke = (finger: string, colour: string, more = 0) =>
    line(through(points(finger)), colour, WIDTH + more);
  const soft = mix(skin, ink, 0.55);
  const last = thumb ? [thumb] : [];
  return (
    [...behind, ...last].map(finger => stroke(finger, ink, 9)).join('') +
    line(outline, ink, 9) +
    behind.map(finger => stroke(finger, soft, 5) + stroke(finger, skin)).join('') +
    shape(outline, skin) +
    line(lines, mix(skin, '#c05f68', 0.5), 3.5) +
    over.map(finger => stroke(finger, ink, 8) + stroke(finger, skin)).join('') +
    last.map(finger => (over.length ? stroke(finger, ink, 9) : '') + stroke(finger, skin, 1)).join('')
  );
};
