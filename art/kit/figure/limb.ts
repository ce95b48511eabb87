/** An arm or a leg: two bones in flesh or cloth that overlap at the joint, with one outline around both. */
import type { Drawing } from '#art/picture';
import { away, edge, fold, type Point, shade, shape, through, unit } from './draw';

/** Shoulder, elbow, wrist; or hip, knee, ankle. */
export type Joints = [Point, Point, Point];

/** Half the thickness from the first joint to the last; the second and the fourth are between the joints. */
export type Girth = [number, number, number, number, number];

export interface Limb {
  joints: Joints;
  girth: Girth;
  colour: string;
  /**
   * Where its outline leaves the body, on the reader's right of a limb that hangs down, and where it returns. The
   * first point only leads there, without a line.
   */
  root: [leaves: Point[], returns: Point];
  /** The side that the light comes from: 1 for the reader's left. */
  light: 1 | -1;
  /** Skin has a warmer one than cloth. */
  shadow?: string;
  /** Cloth throws folds where it bends. */
  folds?: boolean;
}

/** To the reader's right of a bone that hangs down. */
const across = ([x, y]: Point): Point => [y, -x];

/** Lies half below the limb; its ends are cut off, so that they vanish in the line of the body. */
const outline = (d: string, colour: string): Drawing =>
  `<path d="${d}" fill="none" stroke="${edge(colour)}" stroke-width="10" stroke-linejoin="round"/>`;

export const limb = ({ joints: [a, b, c], girth, colour, root, light, folds, shadow }: Limb): Drawing => {
  const [top, upper, middle, lower, end] = girth;
  const [first, last] = [unit(a, b), unit(b, c)];
  const [n1, n2] = [across(first), across(last)];
  const back: Point = [-last[0], -last[1]];
  const [long, short] = [Math.hypot(b[0] - a[0], b[1] - a[1]), Math.hypot(c[0] - b[0], c[1] - b[1])];
  const besideUpper = (down: number, out: number) => away(a, [first, long * down], [n1, out]);
  const besideLower = (down: number, out: number) => away(b, [last, short * down], [n2, out]);

  // A raised arm leaves the body further out.
  const lift = (1 - first[1]) * 0.12;
  // The elbow is pointed where the arm bends, and hidden where it does not.
  const straight = Math.max(0, first[0] * last[0] + first[1] * last[1]);
  const tip = (bone: Point, other: Point) =>
    away(b, [unit(away([0, 0], [other, 0.75]), bone), middle * 1.04]);
  /** Keeps the outline of a straight limb straight across the joint. */
  const pass = (bone: Point, normal: Point, side: 1 | -1): Point[] =>
    straight > 0.75 ? [away(b, [bone, 12], [normal, side * middle * 0.95])] : [];
  const around = [
    ...root[0],
    besideUpper(lift, top),
    besideUpper(0.42, upper),
    besideUpper(1, middle),
    ...pass(first, n1, 1),
    tip(first, last),
    ...pass(first, n1, -1),
    besideUpper(1, -middle),
    besideUpper(0.42, -upper),
    root[1],
  ];
  const lowerEdge = through([
    besideLower(1, end),
    besideLower(0.36, lower),
    besideLower(0, middle),
    ...pass(back, n2, 1),
    tip(back, [-first[0], -first[1]]),
    ...pass(back, n2, -1),
    besideLower(0, -middle),
    besideLower(0.36, -lower),
    besideLower(1, -end),
  ]);

  const dark = shadow ?? shade(colour);
  const darkSide = ([x, y]: Point) => (y * light * 0.8 - x * 0.6 > -0.1 ? 1 : -1);
  const [s1, s2] = [darkSide(first), darkSide(last)];
  const upperShade = `${through([besideUpper(0.04, s1 * top * 0.9), besideUpper(0.42, s1 * upper), besideUpper(1, s1 * middle)])} ${through(
    [
      besideUpper(1, s1 * middle * 0.2),
      besideUpper(0.5, s1 * upper * 0.42),
      besideUpper(0.04, s1 * top * 0.9),
    ],
    'L',
  )} Z`;
  const above = (-straight * middle) / short;
  const lowerShade = `${through([besideLower(above, s2 * middle * 0.96), besideLower(0.36, s2 * lower), besideLower(1, s2 * end)])} ${through(
    [
      besideLower(1, s2 * end * 0.3),
      besideLower(0.4, s2 * lower * 0.36),
      besideLower(above, s2 * middle * 0.22),
    ],
    'L',
  )} Z`;

  // The forearm lies over the upper arm; on the inside of the bend it ends in a crease.
  const bent = first[0] * last[1] - first[1] * last[0];
  const hollow = bent > 0 ? -1 : 1;
  const isBent = Math.abs(bent) > 0.35 || straight === 0;
  const isFolded = straight < 0.5;
  const crease = besideLower(0, hollow * middle);
  const inner = away(b, [unit(last, first), middle * 0.2]);
  const marks = isBent
    ? fold(crease, inner, 4 * hollow, 5) +
      fold(besideLower(0.16, hollow * lower), besideLower(0.02, hollow * middle * -0.3), 8 * hollow, 5)
    : fold(besideUpper(0.9, -middle), besideUpper(0.98, middle * 0.3), 8, 5) +
      fold(besideLower(0.12, -lower), besideLower(0.04, middle * 0.1), -6, 4);
  return (
    outline(through(around.slice(1)), colour) +
    outline(lowerEdge, colour) +
    shape(`${through(around)} Z`, colour) +
    shape(upperShade, dark) +
    shape(`${lowerEdge} Z`, colour) +
    shape(lowerShade, dark) +
    (folds ? shape(marks, dark) : '') +
    (isFolded
      ? shape(
          fold(
            besideLower(0.4, hollow * (lower + 1)),
            besideLower(-0.04, hollow * middle * 0.7),
            -3 * hollow,
            3.4,
          ),
          edge(colour),
        )
      : '')
  );
};
