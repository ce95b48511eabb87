/** The neck grows out of the shoulders and finds the head, whatever both of them do. */

import { mix } from '#art/kit/tone';
import { type Knot, move, type Path, shape, stroke } from '../draw/geometry';
import { inside } from '../draw/paint';
import type { Features } from './features';
import { drawSecondChin } from './flesh';
import type { Side } from './side';
import type { Head } from './skull';

/** Where the neck meets the body, in the head's units, and how far the shoulders lean there, in degrees. */
export interface Pit {
  at: Knot;
  lean: number;
  /** The body is seen from the side, and has no slopes on which the neck could end. */
  isNarrow?: boolean;
}

/** A place beside and above the pit, in parts of half the neck. */
const footOf =
  ({ at: [x, y], lean }: Pit, neck: number) =>
  (across: number, up: number, smooth?: number): Knot => {
    const [sin, cos] = [Math.sin((lean * Math.PI) / 180), Math.cos((lean * Math.PI) / 180)];
    return [x + (across * cos + up * sin) * neck, y + (across * sin - up * cos) * neck, smooth];
  };

const between = (a: Knot, b: Knot, part: number): Knot => [
  a[0] + (b[0] - a[0]) * part,
  a[1] + (b[1] - a[1]) * part,
];

/** From under the ear down one side, over the slope of the shoulder and the chest, and back on the other. */
const column = (
  left: Knot,
  right: Knot,
  foot: ReturnType<typeof footOf>,
  neck: number,
  isNarrow = false,
): Path => {
  if (isNarrow)
    return [
      left,
      between(left, foot(-1, 0.6), 0.55),
      foot(-1, 0.2),
      foot(-0.8, -0.6, 0),
      foot(0, -2, 0),
      foot(0.8, -0.6, 0),
      foot(1, 0.2),
      between(right, foot(1, 0.6), 0.55),
      right,
    ];
  // a thick neck does not make the slope of the shoulders longer
  const far = Math.min(1, 70 / neck);
  return [
    left,
    between(left, foot(-1, 0.6), 0.55),
    foot(-1.1, 0.62),
    foot(-1.7 * far, 0.1),
    foot(-2.5 * far, -0.35, 0),
    foot(0, -4, 0),
    foot(2.5 * far, -0.35, 0),
    foot(1.7 * far, 0.1),
    foot(1.1, 0.62),
    between(right, foot(1, 0.6), 0.55),
    right,
  ];
};

const sides = (outline: Path, line: string): string =>
  stroke(outline.slice(0, 5), 3.2, line, 0.5, 0.3) + stroke(outline.slice(6), 3.2, line, 0.5, 0.3);

export const drawNeck = (head: Head, face: Features, pit: Pit): string => {
  const { complexion, neck, skull } = face;
  const [x, y] = head.see([0, 60, -104]);
  const top = Math.max(40, y);
  const foot = footOf(pit, neck);
  const outline = column([x - neck, top], [x + neck, top], foot, neck, pit.isNarrow);
  const low = (skull.at(-1) as readonly number[])[0] as number;
  // what shows of the underside when the chin is lifted
  const side = head.yaw < 0 ? -1 : 1;
  const under: Path = [
    head.on(side * 66, low - 60),
    head.on(0, low - 12),
    head.on(side * -34, low - 26),
    head.see([side * -16, low - 22, 34]),
    head.see([side * 34, low - 16, 10]),
  ];
  const thrown = move(head.outline.slice(5), 10, 34);
  const [px, py] = pit.at;
  return [
    shape(outline, complexion.shade),
    inside(
      outline,
      [
        shape([...thrown, [px + 200, py - 120], [px + 200, 0]], complexion.deep, 'fill-opacity=".75"'),
        // the muscle from behind the ear to the pit of the neck, and the collar bones
        stroke(
          [[x + neck * 0.8, top + 40], between([x, top], foot(0.5, 0), 0.6), foot(0.2, 0.1)],
          5,
          complexion.deep,
          0.6,
        ),
        stroke(
          [foot(0.22, 0.02), foot(0.9, 0.12), foot(1.9, -0.06)],
          4,
          complexion.deep,
          0.4,
          0,
          'fill-opacity=".7"',
        ),
        stroke(
          [foot(-0.22, 0.02), foot(-0.9, 0.12), foot(-1.9, -0.06)],
          4,
          complexion.deep,
          0.4,
          0,
          'fill-opacity=".7"',
        ),
      ].join(''),
    ),
    head.pitch > 4 ? shape(under, mix(complexion.shade, complexion.deep, 0.45)) : '',
    drawSecondChin(head, face),
    sides(outline, complexion.line),
  ].join('');
};

/** From the side the neck leans forward to the head. */
export const drawNeckAside = (side: Side, { complexion, neck, skull }: Features, pit: Pit): string => {
  const low = (skull.at(-1) as readonly number[])[0] as number;
  const { way } = side;
  const place = footOf(pit, neck);
  const foot = (across: number, up: number, smooth?: number): Knot => place(across * way, up, smooth);
  const far = Math.min(1, 60 / neck);
  const throat = side.at(6, low - 16);
  const nape = side.at(92 + neck * 0.62, 60);
  const outline: Path = [
    side.at(-40, low - 30),
    throat,
    between(throat, foot(-0.95, 0.1), 0.5),
    foot(-1, 0.1),
    foot(-2 * far, -0.6, 0),
    foot(0, -4, 0),
    foot(2 * far, -0.8, 0),
    foot(1.5 * far, 0.2),
    between(nape, foot(1.2, 0.8), 0.6),
    nape,
    side.at(60, 0),
  ];
  const thrown = [
    side.at(-60, low - 10),
    side.at(-6, low + 26),
    side.at(40, low + 14),
    side.at(70, low - 10),
    side.at(110, low - 60),
    side.at(60, 0),
  ];
  return [
    shape(outline, complexion.shade),
    inside(
      outline,
      shape(thrown, complexion.deep, 'fill-opacity=".7"') +
        stroke(
          [side.at(66, 60), between(side.at(66, 60), foot(-0.6, 0.2), 0.5), foot(-0.6, 0.1)],
          5,
          complexion.deep,
          0.6,
          0,
          'fill-opacity=".5"',
        ),
    ),
    stroke(outline.slice(1, 4), 3.4, complexion.line, 0.5, 0.3),
    stroke(outline.slice(6, 10), 3.2, complexion.line, 0.5, 0.3),
  ].join('');
};

export const drawNeckBehind = ({ complexion, neck }: Features, pit: Pit): string => {
  const foot = footOf(pit, neck);
  const outline = column([74 - neck * 0.96, 60], [74 + neck * 0.96, 60], foot, neck);
  return [
    shape(outline, complexion.shade),
    inside(
      outline,
      shape(
        [
          [0, 40],
          [20, 150],
          [74, 168],
          [130, 150],
          [150, 40],
        ],
        complexion.deep,
        'fill-opacity=".6"',
      ) +
        stroke(
          [[74, 120], between([74, 120], foot(0, 0), 0.5), foot(0, 0)],
          5,
          complexion.deep,
          0.4,
          0,
          'fill-opacity=".6"',
        ),
    ),
    sides(outline, complexion.line),
  ].join('');
};
