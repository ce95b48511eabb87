/** Eye, lashes and brow from the side. */

import { mix } from '#art/kit/tone';
import { type Knot, type Path, shape, stroke } from '../draw/geometry';
import { inside, linear, radial } from '../draw/paint';
import type { Expression } from './expression';
import type { Features } from './features';
import type { Side } from './side';

export const drawEyeAside = (side: Side, face: Features, mood: Expression): string => {
  const { complexion, iris, eye } = face;
  const { hood = 0, pouch = 0 } = eye;
  const { open, squint } = mood;
  const wide = 45 * eye.wide;
  const at = (u: number, v: number, smooth?: number): Knot =>
    side.at(-66 + u * wide, 5 + v * 1.16 * eye.tall - u * eye.tilt * 0.8, smooth);
  const low = (v: number): number => v - squint * 5;
  const lid = (v: number, rest: number, lift = 0): number => low(rest) + (v - low(rest)) * open - lift;
  const shut = Math.max(0, 1 - open * 1.6);
  const upperLid = (lift = 0): Knot[] => [
    at(0.02, lid(-15, 11, lift)),
    at(0.2, lid(-19.5, 16, lift)),
    at(0.5, lid(-16, 17.5, lift)),
    at(0.8, lid(-6, 11.5, lift)),
  ];
  const corner = lid(3, 2);
  const lower: Path = [at(1, corner, 0), at(0.76, low(10)), at(0.42, low(14)), at(0.1, low(13))];
  const opening: Path = [...upperLid(), ...lower, at(-0.05, lid(6, 10)), at(-0.06, lid(-5, 10))];
  const rx = 10.6 * eye.iris;
  const ry = 22 * eye.iris * (0.5 + eye.tall * 0.5);
  const glance = Math.min(0.3, Math.max(0, mood.gaze[0] * side.way) * 0.14);
  const [cx, cy] = at(0.11 + glance, -1.5 + mood.gaze[1] * 6);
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
  const bowl = radial(cx, cy + ry * 0.55, rx * 1.3, [
    [0, iris.light, 0.95],
    [1, iris.light, 0],
  ]);
  const disc = (dx: number, dy: number, w: number, h: number, more: string): string =>
    `<ellipse cx="${cx + dx * side.way}" cy="${cy + dy}" rx="${w}" ry="${h}" ${more}/>`;
  const look = [
    `<rect x="${cx - 90}" y="${cy - 60}" width="180" height="120" fill="${ball.fill}"/>`,
    `<g transform="rotate(${side.pitch * side.way} ${cx} ${cy})">`,
    disc(0, 0, rx, ry, `fill="${colour.fill}"`),
    disc(0, 0, rx, ry, `fill="${bowl.fill}"`),
    disc(
      0,
      0,
      rx - 0.8,
      ry - 1,
      `fill="none" stroke="${mix(iris.dark, '#1a0a14', 0.45)}" stroke-width="2.2"`,
    ),
    disc(-2.4, -0.5, rx * 0.4, ry * 0.44, `fill="${mix(iris.dark, '#12060e', 0.75)}"`),
    '</g>',
    shape(
      [
        ...upperLid(),
        at(1, corner),
        at(0.8, lid(3, 11)),
        at(0.5, lid(-7, 15)),
        at(0.2, lid(-10, 14)),
        at(-0.1, lid(-7, 11)),
      ],
      '#3a1730',
      'fill-opacity=".42"',
    ),
    `<ellipse cx="${cx - 2}" cy="${cy - ry * 0.4}" rx="${rx * 0.42}" ry="${ry * 0.25}" fill="#ffffff"/>`,
    `<ellipse cx="${cx + 3}" cy="${cy + ry * 0.46}" rx="${rx * 0.2}" ry="${ry * 0.13}" fill="#ffffff" fill-opacity=".85"/>`,
  ].join('');
  const { lashes, wing } = eye;
  const line: Path = [
    at(-0.1, lid(-12, 9)),
    ...upperLid(1),
    at(1.02, corner),
    at(1.1 + wing * 0.1, corner + 1 - wing * 7 * (1 - shut) - shut * 3),
  ];
  // they point ahead and up, and down when the eye is shut
  const hair = (u: number, v: number, rest: number, long: number): string => {
    const y = lid(v, rest);
    const reach = long * (0.55 + wing * 1.3);
    return stroke(
      [
        at(u + 0.12, y + 1),
        at(u - reach * 0.45, y - 1 + shut * 6),
        at(u - reach, y - 7 * (1 - shut) + shut * 9),
      ],
      3.9 * lashes,
      face.lash,
      0.16,
      0.1,
    );
  };
  const crease: Path = [
    at(0, lid(-23, 2)),
    at(0.24, lid(-28, 0)),
    at(0.58, lid(-24, 1)),
    at(0.94, lid(-11, 0)),
  ];
  return [
    ball.defs,
    colour.defs,
    bowl.defs,
    open < 0.08
      ? ''
      : inside(opening, look) +
        stroke(
          [at(-0.03, lid(-13, 10)), at(-0.07, lid(-3, 10)), at(0.0, low(11))],
          1.8,
          complexion.deep,
          0.5,
          0.3,
        ),
    stroke(
      [at(0.98, corner + 2), at(0.74, low(10.5)), at(0.4, low(14.8)), at(0.06, low(13))],
      2.4,
      face.lash,
      0.3,
      0,
      'fill-opacity=".7"',
    ),
    hair(0.02, -14, 11, 0.3),
    hair(0.16, -18.5, 15.5, 0.34),
    shut > 0.5 ? hair(0.34, -19, 17.5, 0.32) + hair(0.52, -16, 17.5, 0.26) : '',
    stroke(line, 8 * lashes, face.lash, 0.34, 0.05),
    shut > 0.5
      ? ''
      : stroke(
          [at(0.82, lid(-7, 9)), at(0.98, corner - 4), at(1.12, corner - 3 - wing * 5)],
          3.2 * lashes,
          face.lash,
          0.25,
        ),
    stroke(crease, 2, complexion.line, 0.4, 0, 'fill-opacity=".65"'),
    hood > 0
      ? stroke(
          [
            at(0.3, lid(-20 + hood * 3, 10)),
            at(0.7, lid(-10 + hood * 4, 10)),
            at(1.16, lid(4 + hood * 4, 11)),
          ],
          3.4,
          complexion.line,
          0.5,
          0,
          'fill-opacity=".8"',
        )
      : '',
    pouch > 0
      ? stroke(
          [at(0.04, low(19)), at(0.4, low(27)), at(0.84, low(20))],
          2.6,
          complexion.deep,
          0.4,
          0,
          `fill-opacity="${0.7 * Math.min(1, pouch)}"`,
        )
      : '',
  ].join('');
};

export const drawBrowAside = (side: Side, face: Features, mood: Expression): string => {
  const { colour, thick, arch, gentle } = face.brow;
  const up = (mood.brow + Math.max(0, mood.wry * side.way)) * -11;
  const anger = Math.max(0, mood.frown);
  const grief = Math.max(0, -mood.frown);
  return stroke(
    [
      side.at(-83 - anger * 2, -25 + up + anger * 11 - grief * 14 - gentle * 7),
      side.at(-66, -33 + up + anger * 6 - grief * 7 - gentle * 5 - arch * 0.5),
      side.at(-40, -40 + up + anger + grief * 3 - arch),
      side.at(-15, -31 + up - anger * 4 + grief * 7 + gentle * 4),
    ],
    thick,
    colour,
    0.32,
    0.14,
  );
};
