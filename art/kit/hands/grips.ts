/** Hands that fill a panel, seen by their owner: fingers on keys, a mouse, another hand. */
import { edge, ink, line, mix, type Point, shade, shape } from '#art/kit/figure/draw';
import type { Drawing } from '#art/picture';

/** From knuckle over the middle joint to the tip, and how thick. */
type Finger = [knuckle: Point, joint: Point, tip: Point, width: number];

/** A right hand from above, its wrist at 0, 0, fingers up; the thumb comes first. */
export const grips = {
  /** Resting on keys, the middle finger pressing one. */
  keys: [
    [[-36, -46], [-74, -84], [-66, -132], 32],
    [[-40, -122], [-58, -172], [-54, -214], 30],
    [[-12, -136], [-18, -192], [-14, -232], 31],
    [[17, -132], [24, -186], [26, -224], 30],
    [[42, -112], [60, -150], [64, -182], 26],
  ],
  /** Over a mouse: two fingers on its buttons. */
  mouse: [
    [[-36, -46], [-72, -92], [-64, -142], 32],
    [[-36, -122], [-36, -184], [-30, -232], 30],
    [[-8, -136], [0, -196], [6, -240], 31],
    [[20, -130], [44, -170], [50, -208], 30],
    [[42, -108], [70, -140], [74, -172], 26],
  ],
  /** Thumb and forefinger have caught something. */
  pinch: [
    [[-36, -46], [-84, -104], [-66, -172], 32],
    [[-40, -122], [-62, -196], [-52, -196], 30],
    [[-12, -136], [4, -190], [10, -180], 31],
    [[17, -132], [36, -174], [40, -158], 30],
    [[42, -112], [62, -142], [62, -124], 26],
  ],
  /** Open, for another hand to take. */
  open: [
    [[-36, -46], [-86, -86], [-112, -128], 32],
    [[-42, -122], [-66, -188], [-78, -236], 29],
    [[-12, -136], [-16, -212], [-18, -266], 30],
    [[17, -132], [34, -204], [42, -254], 29],
    [[44, -110], [76, -164], [94, -204], 25],
  ],
} satisfies Record<string, Finger[]>;

const text = ([x, y]: Point): string => `${x} ${y}`;
const PALM =
  'M -30 40 C -32 -10 -54 -40 -52 -84 C -52 -110 -46 -128 -36 -134 C -10 -146 22 -144 40 -124 C 54 -108 52 -60 44 -30 C 36 -4 32 20 32 40 Z';

export const bigHand = (grip: keyof typeof grips, skin: string, nail = '#f7b8ae'): Drawing => {
  const fingers: Finger[] = grips[grip] as Finger[];
  const way = ([knuckle, joint, tip]: Finger) => `M ${text(knuckle)} Q ${text(joint)} ${text(tip)}`;
  const shadow = mix(skin, '#c05f68', 0.34);
  const outline = fingers.map(one => line(way(one), ink, one[3] + 10)).join('') + line(PALM, ink, 10);
  const flesh = fingers.map(one => line(way(one), skin, one[3])).join('') + shape(PALM, skin);
  const details = fingers
    .map(([knuckle, joint, tip, width], i) => {
      const [dx, dy] = [tip[0] - joint[0], tip[1] - joint[1]];
      const length = Math.hypot(dx, dy);
      const [ux, uy] = [dx / length, dy / length];
      const end: Point = [tip[0] + ux * width * 0.12, tip[1] + uy * width * 0.12];
      const root: Point = [tip[0] - ux * width * 0.3, tip[1] - uy * width * 0.3];
      const bow: Point = [(knuckle[0] + joint[0] * 2 + tip[0]) / 4, (knuckle[1] + joint[1] * 2 + tip[1]) / 4];
      const side = width * 0.34;
      return (
        line(
          `M ${knuckle[0] - uy * side} ${knuckle[1] + ux * side} Q ${joint[0] - uy * side} ${joint[1] + ux * side} ${tip[0] - uy * side * 0.8} ${tip[1] + ux * side * 0.8}`,
          shadow,
          width * 0.22,
          'stroke-opacity="0.7"',
        ) +
        line(`M ${text(root)} L ${text(end)}`, nail, width * 0.5) +
        line(
          `M ${root[0] - 2} ${root[1] - 2} L ${text(end)}`,
          '#ffffff',
          width * 0.12,
          'stroke-opacity="0.7"',
        ) +
        (i === 0
          ? ''
          : line(
              `M ${bow[0] + uy * width * 0.22} ${bow[1] - ux * width * 0.22} L ${bow[0] - uy * width * 0.22} ${bow[1] + ux * width * 0.22}`,
              mix(skin, ink, 0.35),
              3.5,
            ))
      );
    })
    .join('');
  const gaps = fingers
    .slice(1, -1)
    .map(([[x, y]], i) => {
      const [nx, ny] = fingers[i + 2]?.[0] ?? [x, y];
      return line(
        `M ${(x + nx) / 2} ${(y + ny) / 2 - 16} L ${(x + nx) / 2 - 1} ${(y + ny) / 2 + 16}`,
        mix(skin, ink, 0.5),
        4,
      );
    })
    .join('');
  return (
    outline +
    flesh +
    shape(
      'M 40 -124 C 54 -108 52 -60 44 -30 C 36 -4 32 20 32 40 L 6 40 C 10 0 26 -60 40 -124 Z',
      shadow,
      'fill-opacity="0.6"',
    ) +
    gaps +
    details
  );
};

/** The same with its forearm, which comes from below. */
export const handInSleeve = (grip: keyof typeof grips, skin: string, colour: string, cuff: string): Drawing =>
  line('M 0 90 Q 6 260 30 700', edge(colour), 148) +
  line('M 0 90 Q 6 260 30 700', colour, 138) +
  line('M 44 110 Q 50 260 76 700', shade(colour), 34) +
  line('M -52 200 Q -20 216 6 208 M -46 240 Q -24 250 -8 246', shade(colour), 7) +
  bigHand(grip, skin) +
  line('M -46 40 Q 0 56 46 40', edge(cuff), 56) +
  line('M -46 40 Q 0 56 46 40', cuff, 46) +
  line('M 34 46 L 48 42', shade(cuff), 36);
