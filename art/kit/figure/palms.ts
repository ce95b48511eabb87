/** Hands at the ends of arms, small: wrist at 0, 0, fingers down, the thumb to the right. */
import type { Drawing } from '#art/picture';
import { ink, line, mix, shape } from './draw';

export type Hand = 'relaxed' | 'open' | 'fist' | 'keys' | 'tap' | 'hidden';

export const hands: Record<Hand, (skin: string) => Drawing> = {
  hidden: () => '',
  relaxed: skin => {
    const d =
      'M -22 -8 C -28 14 -30 34 -26 54 C -24 74 -18 96 -8 104 C 0 108 4 104 6 98 C 14 100 18 92 18 84 C 24 80 26 66 25 50 C 26 30 24 10 20 -8 Z';
    const thumb = 'M 16 10 C 30 22 34 44 32 62 C 30 72 20 70 19 60 C 19 48 12 38 8 32';
    return (
      shape(d, skin) +
      line(d, ink, 4.5) +
      line('M -6 64 C -6 80 -2 92 6 98 M 8 62 C 10 74 14 82 18 84', mix(skin, ink, 0.45), 3.5) +
      shape(thumb, skin) +
      line(thumb, ink, 4.5)
    );
  },
  open: skin => {
    const d =
      'M -20 -8 C -24 10 -28 28 -30 44 C -36 60 -44 78 -46 90 C -46 100 -36 100 -32 92 C -28 82 -24 74 -20 66 C -20 84 -22 102 -20 114 C -18 122 -8 122 -7 112 C -6 96 -5 82 -3 68 C 0 86 4 104 8 114 C 12 122 21 118 19 108 C 17 94 13 78 12 64 C 18 78 24 90 30 98 C 37 104 43 97 39 89 C 32 74 26 58 25 42 C 34 36 44 30 52 24 C 58 17 52 9 44 12 C 36 15 28 16 22 10 C 22 4 21 -2 20 -8 Z';
    return (
      shape(d, skin) + line(d, ink, 4.5) + line('M -14 40 C -2 34 10 36 18 44', mix(skin, ink, 0.35), 3.5)
    );
  },
  /** Bent over keys or a mouse: the back of the hand lies towards the thumb. */
  keys: skin => {
    const d =
      'M 20 -8 C 28 12 32 34 28 54 C 24 76 8 96 -14 106 C -26 108 -30 98 -22 90 C -10 82 -4 70 -4 58 C -16 56 -24 46 -24 30 C -24 14 -22 2 -20 -8 Z';
    return (
      shape(d, skin) +
      line(d, ink, 4.5) +
      line('M -4 58 C 2 52 4 44 2 34 M 26 58 C 20 78 8 90 -8 98', mix(skin, ink, 0.45), 3.5)
    );
  },
  /** The same from in front: fingertips first. */
  tap: skin => {
    const d =
      'M -20 -8 C -30 8 -37 24 -37 42 C -42 56 -43 72 -37 79 C -30 85 -24 79 -22 70 C -21 84 -18 93 -10 93 C -3 92 -1 84 -1 74 C 1 86 5 92 12 90 C 18 88 19 80 18 68 C 22 78 28 80 33 73 C 38 65 34 52 30 40 C 28 22 24 6 20 -8 Z';
    return (
      shape(d, skin) +
      line(d, ink, 4.5) +
      line(
        'M -22 70 C -22 62 -20 54 -17 48 M -1 74 C -1 64 0 56 1 50 M 18 68 C 17 60 16 54 15 48',
        mix(skin, ink, 0.4),
        3.5,
      )
    );
  },
  fist: skin => {
    const d = 'M -20 -8 C -30 8 -34 30 -28 50 C -22 66 6 70 22 62 C 36 52 34 26 28 12 C 26 4 22 -2 20 -8 Z';
    return (
      shape(d, skin) +
      line(d, ink, 4.5) +
      line(
        'M -14 40 L -14 62 M 0 40 L 1 66 M 14 38 L 15 63 M -26 36 C -8 26 12 28 24 22',
        mix(skin, ink, 0.45),
        3.5,
      )
    );
  },
};
