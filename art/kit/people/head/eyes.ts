/** Eyes, lids and brows, drawn on the flat face: `side` is -1 for the left one in the picture, 1 for the right. */

import { mix } from '#art/kit/tone';
import { type Knot, type Path, shape, stroke } from '../draw/geometry';
import { inside, linear, radial } from '../draw/paint';
import type { Expression } from './expression';
import type { Features } from './features';
import type { Head } from './skull';

export type Side = -1 | 1;
const inner = 21;
const width = 79;

const clamp = (value: number, limit: number): number => Math.min(limit, Math.max(-limit, value));

export const drawEye = (side: Side, head: Head, face: Features, mood: Expression): string => {
  const { complexion, iris, eye } = face;
  const wide = width * eye.wide;
  const start = inner + (width - wide) * 0.35 + (eye.apart ?? 0);
  const fold = eye.fold ?? 1;
  const { open, squint } = mood;
  const flat = (u: number, v: number): [number, number] => [
    side * (start + u * wide),
    6 + (eye.low ?? 0) + v * 1.2 * eye.tall - u * eye.tilt,
  ];
  const at = (u: number, v: number, smooth?: number): Knot => {
    const [x, y] = head.on(...flat(u, v), 3);
    return [x, y, smooth];
  };
  /** How much of the width is seen: about 1 for the near eye, a half for the far one. */
  const seen = Math.min(1.05, Math.abs(at(1, 0)[0] - at(0, 0)[0]) / wide);
  if (seen < 0.1) return '';
  // shut with joy, both lids bow upwards
  const joy = Math.min(1, Math.max(0, squint - 0.6) * 2.5) * Math.max(0, 1 - open * 1.4);
  const low = (v: number): number => v - squint * 7 - joy * (v - 4) * 1.35;
  // a shut upper lid lies on the lower one, whatever the cheek does to it
  const lid = (v: number, rest: number, lift = 0): number => low(rest) + (v - low(rest)) * open - lift;
  const upperLid = (lift = 0): Knot[] => [
    at(0.12, lid(-7, 10, lift)),
    at(0.34, lid(-18.5, 14, lift)),
    at(0.6, lid(-19.5, 15, lift)),
    at(0.84, lid(-11, 10.5, lift)),
  ];
  const corner = lid(1, 4);
  const upper: Path = [at(0, 4, 0), ...upperLid(), at(1, corner, 0)];
  const lower: Path = [
    at(1, corner, 0),
    at(0.88, low(9)),
    at(0.58, low(15)),
    at(0.26, low(13.5)),
    at(0.06, 8),
  ];
  const opening: Path = [...upper, ...lower.slice(1)];
  // wide eyes show the white around the iris
  const size = 1 - Math.max(0, open - 1) * 0.55;
  const rx = 21 * eye.iris * size * (0.35 + 0.65 * seen);
  const ry = 22.5 * eye.iris * size * (0.5 + eye.tall * 0.5);
  const gaze = [
    clamp(mood.gaze[0] + head.yaw / 50, 1.1),
    clamp(mood.gaze[1] + head.pitch / 34, 1.1),
  ] as const;
  const [cx, cy] = head.on(
    side * (start + wide * 0.49) + gaze[0] * 15,
    2.5 + (eye.low ?? 0) + gaze[1] * 8 - eye.tilt * 0.5,
    3,
  );
  const ball = linear(
    [0, cy - 22],
    [0, cy + 16],
    [
      [0, '#b59aa6'],
      [0.42, '#f4e9e6'],
      [1, '#fffaf4'],
    ],
  );
  const colour = linear(
    [0, cy - ry],
    [0, cy + ry],
    [
      [0, iris.dark],
      [0.45, iris.colour],
      [1, iris.light],
    ],
  );
  const bowl = radial(cx + 1, cy + ry * 0.55, rx * 1.1, [
    [0, iris.light, 0.95],
    [1, iris.light, 0],
  ]);
  const fibres = Array.from({ length: 11 }, (_, index) => {
    const angle = (index / 10) * Math.PI * 1.1 - 0.16;
    const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
    const line: Path = [
      [cx + dx * rx * 0.45, cy + dy * ry * 0.45],
      [cx + dx * rx * 0.86, cy + dy * ry * 0.86],
    ];
    return stroke(
      line,
      2,
      index % 2 ? iris.light : iris.dark,
      0.5,
      0,
      `fill-opacity="${index % 2 ? 0.8 : 0.3}"`,
    );
  }).join('');
  const disc = (x: number, y: number, w: number, h: number, more: string): string =>
    `<ellipse cx="${x}" cy="${y}" rx="${w}" ry="${h}" ${more}/>`;
  const look = [
    `<rect x="${cx - 90}" y="${cy - 60}" width="180" height="120" fill="${ball.fill}"/>`,
    disc(cx, cy, rx, ry, `fill="${colour.fill}"`),
    disc(cx, cy, rx, ry, `fill="${bowl.fill}"`),
    disc(
      cx,
      cy,
      rx - 1,
      ry - 1,
      `fill="none" stroke="${mix(iris.dark, '#1a0a14', 0.45)}" stroke-width="2.2"`,
    ),
    fibres,
    disc(cx, cy - 0.5, rx * 0.42, ry * 0.44, `fill="${mix(iris.dark, '#12060e', 0.75)}"`),
    // the upper lid's shadow on the ball
    shape(
      [...upper, at(0.9, lid(2, 12)), at(0.6, lid(-10, 16)), at(0.3, lid(-9, 15)), at(0.08, 5)],
      '#3a1730',
      'fill-opacity=".42"',
    ),
    disc(
      cx - rx * 0.36,
      cy - ry * (0.42 - Math.max(0, 1 - open) * 1.1),
      rx * 0.3,
      ry * 0.27,
      'fill="#ffffff"',
    ),
    disc(cx + rx * 0.42, cy + ry * 0.46, rx * 0.15, ry * 0.13, 'fill="#ffffff" fill-opacity=".85"'),
  ].join('');
  const pen = 0.5 + seen * 0.5;
  const wing = eye.wing;
  const lashes: Path = [
    at(0, 4),
    ...upperLid(1),
    at(1.03, corner + 1 - wing * 2),
    at(1.08 + wing * 0.06, corner + 2 - wing * 7),
  ];
  const crease: Path = [
    at(0.1, lid(-16, 4, 2)),
    at(0.36, lid(-26, 2, 2)),
    at(0.64, lid(-27, 3, 2)),
    at(0.92, lid(-16, 2, 1)),
  ];
  return [
    ball.defs,
    colour.defs,
    bowl.defs,
    stroke([...lower.slice(1)].reverse(), 3 * pen, complexion.deep, 0.6, 0.2, 'transform="translate(0 1)"'),
    open < 0.08
      ? ''
      : inside(opening, look + shape([at(-0.02, 2), at(0.1, 4), at(0.06, 10), at(-0.02, 9)], '#e58a80')),
    stroke(lashes, 8.4 * pen * eye.lashes, face.lash, 0.72),
    stroke(
      [at(0.86, lid(-12, 9)), at(1.0, corner - 5), at(1.1, corner - 6 - wing * 4)],
      3.4 * pen * eye.lashes,
      face.lash,
      0.25,
    ),
    wing > 0.3
      ? stroke(
          [at(0.74, lid(-17, 9)), at(0.9, corner - 14), at(1.02, corner - 17)],
          3 * pen * eye.lashes,
          face.lash,
          0.25,
        )
      : '',
    fold > 0 ? stroke(crease, 2 * pen, complexion.line, 0.4, 0, `fill-opacity="${0.7 * fold}"`) : '',
    drawLidSkin(at, lid, low, pen, face, head.yaw < 0 ? -side : side),
    stroke(
      [at(1.0, corner + 2), at(0.82, low(10.5)), at(0.5, low(15.6))],
      2.4 * pen,
      face.lash,
      0.3,
      0,
      'fill-opacity=".75"',
    ),
  ].join('');
};

/** What age and weight do to an eye: a hood over its outer corner, a pouch below it. */
const drawLidSkin = (
  at: (u: number, v: number) => Knot,
  lid: (v: number, rest: number, lift?: number) => number,
  low: (v: number) => number,
  pen: number,
  { complexion, eye }: Features,
  near: number,
): string => {
  const { hood = 0, pouch = 0 } = eye;
  const skin = mix(complexion.skin, complexion.shade, near > 0 ? 0.12 : 0.3);
  const edge: Path = [
    at(0.3, lid(-21, 8)),
    at(0.62, lid(-19 + hood * 5, 12)),
    at(0.92, lid(-10 + hood * 11, 13)),
    at(1.14, lid(-2 + hood * 11, 13)),
  ];
  return [
    hood > 0
      ? shape([...edge, at(1.2, lid(-16, 0)), at(0.9, lid(-29, -3)), at(0.5, lid(-29, -2))], skin) +
        stroke(edge, 3.2 * pen, complexion.line, 0.6, 0, 'fill-opacity=".8"')
      : '',
    pouch > 0
      ? shape(
          [at(0.08, low(13)), at(0.5, low(19)), at(0.98, low(12)), at(0.74, low(27)), at(0.4, low(28))],
          complexion.shade,
          `fill-opacity="${0.5 * pouch}"`,
        ) +
        stroke(
          [at(0.12, low(20)), at(0.42, low(29)), at(0.78, low(27)), at(1, low(17))],
          2.4 * pen,
          complexion.deep,
          0.4,
          0,
          `fill-opacity="${0.7 * pouch}"`,
        )
      : '',
  ].join('');
};

const drawBrow = (side: Side, head: Head, face: Features, mood: Expression): string => {
  const { colour, thick, arch, gentle, low = 0, long = 1 } = face.brow;
  const up = (mood.brow + Math.max(0, mood.wry * side)) * -12 + low;
  const anger = Math.max(0, mood.frown);
  const grief = Math.max(0, -mood.frown);
  // anger presses the inner end down, grief lifts it and lets the outer end fall
  const [a, b, c, d] = [
    up + anger * 12 - grief * 17 - gentle * 9,
    up + anger * 8 - grief * 8 - gentle * 6 - arch * 0.5,
    up + anger * 2 + grief * 4 - arch,
    up - anger * 5 + grief * 8 + gentle * 5,
  ];
  const spine: Path = [
    head.on(side * (19 - anger * 3), -21 + a, 5),
    head.on(side * (19 + 27 * long), -30 + b, 5),
    head.on(side * (19 + 59 * long), -39 + c, 4),
    head.on(side * (19 + 87 * long), -32 + d, 2),
  ];
  const seen = Math.abs((spine[3] as Knot)[0] - (spine[0] as Knot)[0]) / 87;
  return stroke(spine, thick * Math.min(1, 0.7 + seen * 0.32), colour, 0.34, 0.12);
};

/** Drawn once on the skin and once more, faintly, over the fringe: the brows act even behind hair. */
export const drawBrows = (head: Head, face: Features, mood: Expression): string =>
  drawBrow(-1, head, face, mood) + drawBrow(1, head, face, mood);
