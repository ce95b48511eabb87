/**
 * Hair on a turning head. Locks are drawn flat, in whatever view is easiest (`from`), then carried on to a shell
 * around the skull: in that view they look exactly as drawn, and in every other one they turn with the head.
 */
import type { Knot, Path } from './geometry';
import type { Lock, Style } from './hair';
import type { Head } from './skull';
import { neckAxis, type Point } from './space';

/** A ball above the ears, a pillar below them. */
const shell = { y: -85, z: -45, x: 150, tall: 190, deep: 175 } as const;

/** Short hair lies close to the neck, long hair hangs beside it. */
export type Cut = 'short' | 'long';
const girth = (y: number, cut: Cut): number => {
  const low = Math.min(1, Math.max(0, (y + 30) / 120));
  return 1 - (cut === 'short' ? 0.42 : 0.06) * low * low * (3 - 2 * low);
};

export interface Strand extends Style {
  spine: readonly Point[];
  /** How squarely it faced us where it was drawn, 0 to 1. */
  faced: number;
  short: boolean;
  /** The yaw it was drawn for. */
  from: number;
  /** Tied at the nape: it hangs on whichever side is turned to us. */
  tied?: boolean;
}

/** In front, hair lies close to the cheeks; over the forehead it has room. */
const frontDepth = (y: number): number => {
  const low = Math.min(1, Math.max(0, (y + 120) / 100));
  return shell.deep - 62 * low * low * (3 - 2 * low);
};
/** Roughly the face, which hair can't sink into. */
const mask = { half: 122, front: 112 } as const;

/** How far along the line of sight x = across cos + d sin, z = axis - across sin + d cos an oval is met. */
const meet = (
  x0: number,
  z0: number,
  sin: number,
  cos: number,
  wide: number,
  deep: number,
  room: number,
): { d: number; hit: boolean } => {
  const a = (sin / wide) ** 2 + (cos / deep) ** 2;
  const b = (x0 * sin) / wide ** 2 + (z0 * cos) / deep ** 2;
  const c = (x0 / wide) ** 2 + (z0 / deep) ** 2 - room;
  const root = b * b - a * c;
  return { d: (-b + Math.sqrt(Math.max(0, root))) / a, hit: root > 0 };
};

/** From a drawing to a point in space. */
export const carryKnot = ([px, py]: Knot, yaw: number, cut: Cut): Point => {
  const [sin, cos] = [Math.sin((yaw * Math.PI) / 180), Math.cos((yaw * Math.PI) / 180)];
  const across = px - neckAxis.x;
  const height = Math.min(0.98, Math.max(0, shell.y - py) / shell.tall);
  const room = (1 - height * height) * girth(py, cut) ** 2;
  const [x0, z0] = [across * cos, neckAxis.z - across * sin];
  const round = meet(x0, z0 - shell.z, sin, cos, shell.x, shell.deep, room);
  const flat = meet(x0, z0 - shell.z, sin, cos, shell.x, frontDepth(py), room);
  const face = meet(x0, z0, sin, cos, mask.half, mask.front, 1);
  const ahead = z0 + round.d * cos > shell.z;
  const hair = ahead && flat.hit ? flat.d : round.d;
  const d = ahead && face.hit && py > -130 && py < 130 ? Math.max(hair, face.d) : hair;
  return [x0 + d * sin, py, z0 + d * cos];
};

const facing = ([x, , z]: Point, sin: number, cos: number): number => {
  const [nx, nz] = [x / shell.x ** 2, (z - shell.z) / shell.deep ** 2];
  return (nx * sin + nz * cos) / (Math.hypot(nx, nz) || 1);
};

const middle = (spine: readonly Point[]): Point => spine[Math.floor(spine.length / 2)] as Point;

export const carry = (locks: readonly Lock[], cut: Cut, from = 35): Strand[] =>
  locks.map(each => {
    const spine = each.spine.map(knot => carryKnot(knot, from, cut));
    const turn = (from * Math.PI) / 180;
    return {
      ...each,
      spine,
      short: cut === 'short',
      from,
      faced: Math.max(0, facing(middle(spine), Math.sin(turn), Math.cos(turn))),
    };
  });

/** Single hairs. Those over the face are left out in `layLines` when the head turns so far that they would cross it. */
export const carryLines = (lines: readonly Path[], cut: Cut, from = 35): Point[][] =>
  lines.map(line => line.map(knot => carryKnot(knot, from, cut)));

/** The same hair on the other side of the head. */
export const mirrored = (strands: readonly Strand[]): Strand[] =>
  strands.map(each => ({
    ...each,
    from: -each.from,
    spine: each.spine.map(([x, y, z]): Point => [-x, y, z]),
  }));
export const both = (strands: readonly Strand[]): Strand[] => [...mirrored(strands), ...strands];

export const tied = (strands: readonly Strand[]): Strand[] => strands.map(each => ({ ...each, tied: true }));

/** Hair hangs: below the jaw it follows the head's turn, but not its nod. */
export const seeHair = (head: Head, [x, y, z]: Point): Knot => {
  const low = Math.max(0, y - 90);
  const [px, py] = head.see([x, y - low, z]);
  return [px, py + low];
};

interface Laid {
  lock: Lock;
  front: boolean;
}

/**
 * Locks that rise a little over the crown in the view they were drawn for would be a ridge in every other one:
 * there the first part of them is pressed on the ball, and the tip comes along.
 */
const press = (head: Head, spine: Path, from: number, width: number, held = 0.6): Path => {
  const { x, y, wide, tall } = ballOf(head);
  const strange = Math.min(1, Math.max(0, (Math.abs(head.yaw - from) - 8) / 40) + Math.abs(head.pitch) / 14);
  const room = 1.01 - width / 2 / tall;
  let [dx, dy] = [0, 0];
  return spine.map(([px, py], index): Knot => {
    if (index <= (spine.length - 1) * held) {
      const out = Math.hypot((px - x) / wide, (py - y) / tall);
      const part = py > y || out < room ? 0 : (room / out - 1) * strange;
      [dx, dy] = [(px - x) * part, (py - y) * part];
    }
    return [px + dx, py + dy];
  });
};

export const lay = (head: Head, strands: readonly Strand[]): Laid[] =>
  strands.map(each => {
    const strand = each.tied && head.sin < 0 ? (mirrored([each])[0] as Strand) : each;
    const seen = facing(middle(strand.spine), head.sin, head.cos);
    // hair drawn beside the face would hide an eye when it comes to the front: it gets shorter
    const gain = strand.faced > 0.9 ? 0 : Math.max(0, seen - strand.faced);
    const shorter = ([x, y, z]: Point): Point => [
      x,
      strand.short && y > -110 ? -110 + (y + 110) * (1 - gain * 0.5) : y,
      z,
    ];
    const squeeze = (0.5 + 0.5 * Math.max(0, seen)) / (0.5 + 0.5 * strand.faced);
    return {
      lock: {
        ...strand,
        width: strand.width * Math.min(1.25, squeeze),
        spine: press(
          head,
          strand.spine.map(point => seeHair(head, shorter(point))),
          strand.from,
          strand.width,
        ),
      },
      front: seen > -0.12,
    };
  });

export const layLines = (head: Head, lines: readonly (readonly Point[])[]): Path[] =>
  lines
    .filter(line =>
      line.every(point => {
        const seen = facing(point, head.sin, head.cos);
        return seen > -0.25 && (point[1] < -40 || (seen < 0.72 && point[0] * head.sin > -20));
      }),
    )
    .map(line =>
      press(
        head,
        line.map(point => seeHair(head, point)),
        35,
        0,
        1,
      ),
    );

interface Ball {
  x: number;
  y: number;
  wide: number;
  tall: number;
}

export const ballOf = (head: Head): Ball => {
  const [x, y] = head.see([0, shell.y, shell.z]);
  const nod = (head.pitch * Math.PI) / 180;
  return {
    x,
    y,
    wide: Math.hypot(shell.x * head.cos, shell.deep * head.sin) * 0.99,
    tall: Math.hypot(shell.tall * Math.cos(nod), shell.deep * Math.sin(nod)) * 0.975,
  };
};

const arc = ({ x, y, wide, tall }: Ball, from: number, to: number, steps: number): Knot[] =>
  Array.from({ length: steps + 1 }, (_, step) => {
    const angle = ((from + ((to - from) * step) / steps) * Math.PI) / 180;
    return [x + Math.cos(angle) * wide, y - Math.sin(angle) * tall];
  });

/** The mass behind face and ears. At the nape it shows only on the side that is turned to us. */
export const skullMass = (head: Head, nape: number): Path => {
  const ball = ballOf(head);
  const { x, y, wide } = ball;
  const side = head.sin < 0 ? -1 : 1;
  const turned = Math.min(1, Math.abs(head.sin) * 1.8);
  const [nx, ny] = head.see([side * 60, nape, -110]);
  const near: Path = [
    [x + side * wide * 0.94, y + 80],
    [nx + side * 40 * turned, y + 80 + (ny - y - 80) * turned],
    [nx - side * 30, y + 70 + (ny - y - 76) * turned],
  ];
  const far: Knot = [x - side * wide * 0.86, y + 70];
  return side > 0
    ? [...arc(ball, 0, 180, 10), far, ...[...near].reverse()]
    : [...arc(ball, 0, 180, 10), ...near, far];
};

/** Long hair behind neck and shoulders. */
export const curtain = (head: Head, end: number): Path => {
  const { x, y, wide } = ballOf(head);
  const [hx] = seeHair(head, [0, end, -90]);
  return [
    [x - wide * 0.9, y],
    [x + wide * 0.9, y],
    [x + wide * 0.94, y + 120],
    [hx + wide * 0.78, end - 20],
    [hx, end],
    [hx - wide * 0.78, end - 20],
    [x - wide * 0.94, y + 120],
  ];
};

/** The mass over the forehead: from the hairline, a line on the flat face from left to right, over the crown. */
export const cap = (head: Head, hairline: Path): Path => {
  const line = hairline.map(([x, y]) => head.on(x, y, 4));
  return [...line, ...arc(ballOf(head), 4, 176, 10)];
};
