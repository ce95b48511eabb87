/** An arm or a leg: two bones in flesh or cloth that overlap at the joint, with one outline around both. */
import { type Drawing, uid } from '#art/picture';
import { away, edge, fold, lightEdge, lit, type Point, roundLimb, shade, shape, through, unit } from './draw';

/** Shoulder, elbow, wrist; or hip, knee, ankle. */
export type Joints = [Point, Point, Point];

/** Half the thickness from the first joint to the last; the second and the fourth are between the joints. */
export type Girth = [number, number, number, number, number];

export interface Limb {
  joints: Joints;
  girth: Girth;
  colour: string;
  /** Skin has a warmer one than cloth. */
  shadow?: string;
  /**
   * Where its outline leaves the body, on the reader's right of a limb that hangs down, and where it returns. The
   * first point only leads there, without a line.
   */
  root: [leaves: Point[], returns: Point];
  /** The side that the light comes from: 1 for the reader's left. */
  light: 1 | -1;
  /** Cloth throws folds where it bends. */
  folds?: boolean;
}

/** Places beside a bone: how far down it, from 0 to 1, and how far out to the reader's right of one that hangs. */
const beside = (from: Point, to: Point) => {
  const [dx, dy] = unit(from, to);
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
  return (down: number, out: number): Point => away(from, [[dx, dy], length * down], [[dy, -dx], out]);
};

type Place = ReturnType<typeof beside>;

/** Lies half below the limb; its ends are cut off, so that they vanish in the line of the body. */
const outline = (d: string, colour: string): Drawing =>
  `<path d="${d}" fill="none" stroke="${edge(colour)}" stroke-width="6.6" stroke-linejoin="round"/>`;

/** The side that the light does not reach; on cloth its edge runs in and out over the folds. */
const shadowed = (
  place: Place,
  side: 1 | -1,
  [from, half, to]: [number, number, number],
  start: number,
  isCloth = false,
): string => {
  const fold = (down: number, out: number): Point[] => [
    place(down, side * half * out),
    place(down, side * half * out),
  ];
  const edge = isCloth
    ? [
        place(1, side * to * 0.45),
        place(0.88, side * half * 0.6),
        ...fold(0.7, -0.12),
        place(0.6, side * half * 0.5),
        place(0.44, side * half * 0.58),
        ...fold(0.26, 0.05),
        place(0.16, side * from * 0.55),
      ]
    : [place(1, side * to * 0.3), place(0.45, side * half * 0.38)];
  return `${through([place(start, side * from), place(0.4, side * half), place(1, side * to)])} ${through(
    [...edge, place(start, side * from * (start > 0 ? 1 : 0.25))],
    'L',
  )} Z`;
};

export const limb = ({ joints: [a, b, c], girth, colour, root, light, folds, shadow }: Limb): Drawing => {
  const [top, upper, middle, lower, end] = girth;
  const [first, last] = [unit(a, b), unit(b, c)];
  const [above, below] = [beside(a, b), beside(b, c)];
  const length = Math.hypot(b[0] - a[0], b[1] - a[1]);
  /** 1 goes straight on, 0 is a right angle. */
  const straight = first[0] * last[0] + first[1] * last[1];
  /** The side on which the joint sticks out. */
  const out = first[0] * last[1] - first[1] * last[0] > 0 ? 1 : -1;
  const tip = away(b, [
    unit(last, first),
    middle * Math.min(1.12, Math.SQRT2 / Math.sqrt(1 + Math.max(0, straight))),
  ]);
  // A gentle bend makes a corner, a sharp one a round elbow.
  const around = (place: Place, at: 0 | 1): Point[] => {
    const sides: Point[] = [place(at, middle), place(at, -middle)];
    if (straight < 0.5) return [...sides.slice(0, 1), tip, ...sides.slice(1)];
    const corner = straight > 0.995 ? place(at, middle * out) : tip;
    return out === 1 ? [corner, corner, ...sides.slice(1)] : [...sides.slice(0, 1), corner, corner];
  };
  const upperEdge = [
    ...root[0],
    // A raised arm leaves the body further out.
    above((1 - first[1]) * 0.12, top),
    above(0.42, upper),
    ...around(above, 1),
    // Below the armpit.
    above(Math.min(0.94, Math.max(0.42, 96 / length)), -upper),
    root[1],
  ];
  const lowerEdge = through([
    below(1, end),
    below(0.36, lower),
    ...around(below, 0),
    below(0.36, -lower),
    below(1, -end),
  ]);

  const round = uid('limb');
  const dark = shadow ?? shade(colour);
  const unlit = ([x, y]: Point) => (y * light * 0.8 - x * 0.6 > -0.1 ? 1 : -1);
  // On the inside of the bend the cloth is pressed together.
  const creases =
    straight > 0.9
      ? fold(above(0.9, -middle), above(0.98, middle * 0.3), 8, 5) +
        fold(below(0.12, -lower), below(0.04, middle * 0.1), -6, 4)
      : fold(below(0, -out * middle), away(b, [unit(last, first), middle * 0.2]), -4 * out, 5) +
        fold(below(0.16, -out * lower), below(0.02, out * middle * 0.3), -8 * out, 5);
  // From the armpit, and where the sleeve bunches above the wrist.
  const drape =
    fold(above(0.34, -upper), above(0.08, upper * 0.3), 9, 5) +
    fold(above(0.5, -upper), above(0.4, upper * 0.2), 8, 3.6) +
    fold(below(0.8, -lower * 0.96), below(0.9, lower * 0.5), 8, 4.4) +
    fold(below(0.98, lower * 0.96), below(0.84, -lower * 0.2), -7, 3.6);
  const gleam = (place: Place, side: number, from: number, to: number) =>
    fold(place(from, side * upper * 0.66), place(to, side * middle * 0.62), -3 * side, 5);
  const gleams = gleam(above, -unlit(first), 0.36, 0.86) + gleam(below, -unlit(last), 0.2, 0.72);
  return (
    outline(through(upperEdge.slice(1)), colour) +
    outline(lowerEdge, colour) +
    roundLimb(round, colour, light) +
    shape(`${through(upperEdge)} Z`, `url(#${round})`) +
    shape(shadowed(above, unlit(first), [top, upper, middle], 0.04, folds), dark) +
    shape(`${lowerEdge} Z`, `url(#${round})`) +
    shape(shadowed(below, unlit(last), [middle, lower, end], 0, folds), dark) +
    (folds ? shape(creases + drape, dark) + shape(gleams, lit(colour)) : '') +
    (folds && light === -1 && straight > 0.5
      ? lightEdge(
          fold(above(0.1, top * 0.93), above(0.96, middle * 0.9), 3, 3) +
            fold(below(0.04, middle * 0.9), below(0.9, lower * 0.86), 3, 3),
          0.7,
        )
      : '') +
    (straight < 0.5
      ? shape(
          fold(below(0.4, -out * (lower + 1)), below(-0.04, -out * middle * 0.7), 3 * out, 3.4),
          edge(colour),
        )
      : '')
  );
};
