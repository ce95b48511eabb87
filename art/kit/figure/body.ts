/** The body under the clothes: proportions, limbs and hands, in the units of the head (feet at y 2100). */
import type { Drawing } from '#art/picture';
import {
  bend,
  shade as darker,
  drawn,
  edge,
  flip,
  ink,
  line,
  mix,
  type Point,
  shape,
  symmetric,
} from './draw';
import { type Hand, hands } from './palms';

export interface Build {
  shoulder: number;
  waist: number;
  hip: number;
  neck: number;
  /** Width of a bare upper arm. */
  arm: number;
}

export const builds = {
  man: { shoulder: 194, waist: 136, hip: 140, neck: 46, arm: 64 },
  woman: { shoulder: 152, waist: 96, hip: 140, neck: 32, arm: 44 },
  girl: { shoulder: 140, waist: 92, hip: 124, neck: 30, arm: 40 },
  boy: { shoulder: 172, waist: 118, hip: 124, neck: 38, arm: 52 },
  stout: { shoulder: 200, waist: 176, hip: 172, neck: 54, arm: 72 },
  matron: { shoulder: 160, waist: 128, hip: 160, neck: 36, arm: 52 },
} satisfies Record<string, Build>;

/**
 * Angles of upper arm and forearm, outwards from hanging straight down; an arm that points at the reader reaches
 * less far.
 */
export type Arm = [upper: number, lower: number, hand: Hand, reach?: number];

/** The arm on the reader's left, then the one on the right. */
export const poses = {
  stand: [
    [7, -3, 'relaxed'],
    [7, -3, 'relaxed'],
  ],
  pockets: [
    [20, -29, 'hidden'],
    [20, -29, 'hidden'],
  ],
  pocket: [
    [7, -3, 'relaxed'],
    [20, -29, 'hidden'],
  ],
  hip: [
    [28, -44, 'fist'],
    [7, -3, 'relaxed'],
  ],
  crossed: [
    [13, -99, 'hidden'],
    [13, -104, 'relaxed'],
  ],
  wave: [
    [7, -3, 'relaxed'],
    [15, 172, 'open'],
  ],
  think: [
    [13, -98, 'hidden'],
    [20, -170, 'fist'],
  ],
  offer: [
    [7, -3, 'relaxed'],
    [16, 62, 'open'],
  ],
  hold: [
    [15, -66, 'fist'],
    [15, -66, 'fist'],
  ],
  /** At a desk that stands between us, one hand on the mouse, one on the keys. */
  type: [
    [28, -14, 'tap', 0.72],
    [24, -42, 'tap', 0.72],
  ],
  /** Something heavy over the head, ready to strike. */
  raise: [
    [150, 178, 'fist'],
    [150, 178, 'fist'],
  ],
  /** On the elbows, a phone in both hands. */
  phone: [
    [24, -143, 'fist'],
    [24, -143, 'fist'],
  ],
  /** On a chair, hands in the lap. */
  sit: [
    [14, -34, 'relaxed'],
    [14, -34, 'relaxed'],
  ],
  walk: [
    [17, 6, 'relaxed'],
    [17, 6, 'relaxed'],
  ],
} satisfies Record<string, [Arm, Arm]>;

const unit = ([x0, y0]: Point, [x1, y1]: Point): Point => {
  const length = Math.hypot(x1 - x0, y1 - y0) || 1;
  return [(x1 - x0) / length, (y1 - y0) / length];
};

/** A point at some distance from the first, towards the second. */
const towards = (from: Point, to: Point, distance: number): Point => {
  const [dx, dy] = unit(from, to);
  return [from[0] + dx * distance, from[1] + dy * distance];
};

const at = ([x, y]: Point): string => `${x.toFixed(1)} ${y.toFixed(1)}`;

type Joints = [Point, Point, Point];

/**
 * A tube through three joints with a width at each. `bulge` is how far its top rises over the first joint;
 * there and in the armpit the outline stays open, so that a sleeve grows out of the shoulder.
 */
export const limb = (joints: Joints, widths: [number, number, number], fill: string, bulge = 0): Drawing => {
  const [a, b, c] = joints;
  const [first, last] = [unit(a, b), unit(b, c)];
  const bent = unit([0, 0], [first[0] + last[0], first[1] + last[1]]);
  const thick = Math.min(1.4, 1 / Math.max(0.1, bent[0] * first[0] + bent[1] * first[1]));
  const side = (sign: 1 | -1): Joints => {
    const beside = ([x, y]: Point, [dx, dy]: Point, width: number): Point => [
      x - dy * (width / 2) * sign,
      y + dx * (width / 2) * sign,
    ];
    return [beside(a, first, widths[0]), beside(b, bent, widths[1] * thick), beside(c, last, widths[2])];
  };
  const [inner, outer] = [side(1), side(-1)];
  const corner = ([p, q, r]: Joints) => {
    const reach = Math.min(
      60,
      Math.hypot(q[0] - p[0], q[1] - p[1]) / 2,
      Math.hypot(r[0] - q[0], r[1] - q[1]) / 2,
    );
    return `L ${at(towards(q, p, reach))} Q ${at(q)} ${at(towards(q, r, reach))}`;
  };
  const over = ([x, y]: Point): Point => [x - first[0] * bulge, y - first[1] * bulge];
  const down = `${corner(outer)} L ${at(outer[2])} L ${at(inner[2])} ${corner([inner[2], inner[1], inner[0]])}`;
  const whole = `M ${at(outer[0])} ${down} L ${at(inner[0])} C ${at(over(inner[0]))} ${at(over(outer[0]))} ${at(outer[0])} Z`;
  if (bulge === 0) return drawn(whole, fill);
  const armpit = towards(inner[0], inner[1], Math.min(120, Math.hypot(b[0] - a[0], b[1] - a[1]) * 0.4));
  const [top, up] = [
    outer[0],
    (share: number): Point => [first[0] * bulge * share, first[1] * bulge * share],
  ];
  const arch: Point = [
    top[0] + (inner[0][0] - top[0]) * 0.35 - up(0.75)[0],
    top[1] + (inner[0][1] - top[1]) * 0.35 - up(0.75)[1],
  ];
  const seam = `M ${at(arch)} Q ${at([top[0] - up(0.52)[0], top[1] - up(0.52)[1]])} ${at(top)} ${down} L ${at(armpit)}`;
  return shape(whole, fill) + line(seam, edge(fill), 5);
};

const step = ([x, y]: [number, number], length: number, degrees: number): [number, number] => [
  x + length * Math.sin((degrees * Math.PI) / 180),
  y + length * Math.cos((degrees * Math.PI) / 180),
];

export interface Sleeve {
  colour: string;
  /** Width at shoulder, elbow and cuff beyond the bare arm's. */
  loose: number;
  /** Share of the forearm that it covers; 0 ends above the elbow. */
  length: number;
  cuff?: string;
}

/** One arm in its sleeve; `side` 1 is the one on the reader's right. */
export const arm = (
  build: Build,
  [upper, lower, hand, reach = 1]: Arm,
  side: 1 | -1,
  skin: string,
  sleeve: Sleeve,
): Drawing => {
  const shoulder: [number, number] = [build.shoulder - build.arm * 0.52, 296];
  const elbow = step(shoulder, 318 * reach, upper);
  const forearm = 262 * reach;
  const wrist = step(elbow, forearm, lower);
  const w = build.arm;
  const bulge = 58;
  const turn = (-lower * Math.PI) / 180;
  const size = 0.62 + w / 150;
  const palm = bend(hands[hand](skin), (x, y) => [
    wrist[0] + (x * Math.cos(turn) - y * Math.sin(turn)) * size,
    wrist[1] + (x * Math.sin(turn) + y * Math.cos(turn)) * size,
  ]);
  const bare = sleeve.length < 1 ? limb([shoulder, elbow, wrist], [w, w * 0.82, w * 0.56], skin, bulge) : '';
  const end = sleeve.length > 0 ? step(elbow, forearm * sleeve.length, lower) : step(shoulder, 210, upper);
  const bow = sleeve.length > 0 ? elbow : step(shoulder, 120, upper);
  const loose = w + sleeve.loose;
  const cloth = limb([shoulder, bow, end], [loose * 1.06, loose * 0.94, loose * 0.78], sleeve.colour, bulge);
  const dark = darker(sleeve.colour);
  const beside = (point: Point, share: number, degrees: number) => step(point, loose * share, degrees + 90);
  const [s0, s1, s2] = [
    beside(shoulder, 0.5, upper),
    beside(bow, 0.45, (upper + lower) / 2),
    beside(end, 0.36, lower),
  ];
  const [t1, t2] = [beside(bow, 0.12, (upper + lower) / 2), beside(end, 0.1, lower)];
  const shade = shape(`M ${at(s0)} Q ${at(s1)} ${at(s2)} L ${at(t2)} Q ${at(t1)} ${at(s0)} Z`, dark);
  // The light comes from the upper left.
  const [r0, r1, r2] = [
    beside(step(shoulder, 30, upper), 0.38, upper),
    beside(bow, 0.37, (upper + lower) / 2),
    beside(end, 0.27, lower),
  ];
  const rim = line(`M ${at(r0)} Q ${at(r1)} ${at(r2)}`, mix(sleeve.colour, '#ffffff', 0.4), 5);
  const folds =
    sleeve.length > 0 && Math.abs(upper - lower) < 45
      ? line(
          `M ${at(beside(bow, -0.4, upper))} Q ${at(beside(bow, -0.1, upper))} ${at(beside(step(bow, -26, lower), 0.1, upper))}`,
          dark,
          5,
        ) +
        line(
          `M ${at(beside(step(bow, 30, lower), -0.4, lower))} Q ${at(beside(step(bow, 24, lower), -0.1, lower))} ${at(beside(step(bow, 4, lower), 0.04, lower))}`,
          dark,
          5,
        )
      : '';
  const from = step(end, -22, lower);
  const cuff = sleeve.cuff
    ? limb(
        [from, step(from, 14, lower), step(from, 28, lower)],
        [loose * 0.84, loose * 0.84, loose * 0.8],
        sleeve.cuff,
      )
    : '';
  const drawing =
    bare + palm + cloth + (Math.abs(upper - lower) > 55 ? '' : side === 1 ? shade : rim) + folds + cuff;
  return side === 1 ? drawing : flip(drawing);
};

/** Turns a body drawn from the front, as far as the head's turn allows. */
export const turnBody = (drawing: Drawing, turn: number): Drawing =>
  turn === 0
    ? drawing
    : bend(drawing, (x, y) => [
        x * (1 - 0.07 * Math.abs(turn)) + turn * 26 * Math.max(0, 1 - (x / 230) ** 2),
        y + turn * x * 0.02,
      ]);

/** Outline of the trunk from the collar to below the hips; `loose` is how far the cloth stands off. */
export const trunk = (build: Build, loose = 0, end = 930): string => {
  const { shoulder, waist, hip, neck } = build;
  return symmetric(
    `0 236, ${neck * 0.6} 234, ${neck + 2} 216, ${neck + 6} 196, ${neck + 36} 226, ${shoulder - 56} 232, ${shoulder - 24} 252, ${shoulder - 14} 270, ${shoulder - 12} 330, ${shoulder - 22} 390, ${shoulder - 26 + loose} 500, ${waist + 6 + loose} 590, ${waist + loose} 680, ${waist + loose} 750, ${hip + loose} 800, ${hip + loose + 2} ${end - 30}, ${hip * 0.7} ${end + 4}, ${hip * 0.4} ${end + 8}, 0 ${end + 8}`,
  );
};

export const neck = (build: Build, skin: string): Drawing => {
  const n = build.neck;
  const d = `M ${-n} 96 C ${-n} 150 ${-n - 2} 180 ${-n - 8} 204 C ${-n - 40} 236 ${-n - 60} 240 ${-n - 90} 250 L 0 400 L ${n + 90} 250 C ${n + 60} 240 ${n + 40} 236 ${n + 8} 204 C ${n + 2} 180 ${n} 150 ${n} 96 Z`;
  const shadow = mix(skin, '#b0505c', 0.42);
  return (
    shape(d, skin) +
    shape(`M ${-n} 100 L ${n} 100 L ${n + 1} 186 C ${n * 0.4} 206 ${-n * 0.2} 196 ${-n} 160 Z`, shadow) +
    line(`M ${-n} 110 C ${-n} 150 ${-n - 2} 180 ${-n - 8} 204`, ink, 4.5) +
    line(`M ${n} 110 C ${n} 150 ${n + 2} 180 ${n + 8} 204`, ink, 4.5) +
    line(
      `M ${-n * 0.9} 246 C ${-n * 0.5} 254 ${-n * 0.3} 258 -8 266 M ${n * 0.9} 246 C ${n * 0.5} 254 ${n * 0.3} 258 8 266`,
      shadow,
      4,
    )
  );
};
