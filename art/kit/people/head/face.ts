/** Skin, light and shadow of a face in any pose; the light always comes from the picture's upper left. */

import { mix } from '#art/kit/tone';
import { type Knot, move, type Path, shape, stroke } from '../draw/geometry';
import { glow, inside, linear } from '../draw/paint';
import { nested, softened } from '../draw/soft';
import type { Expression } from './expression';
import { drawBrows, drawEye } from './eyes';
import type { Features } from './features';
import { drawFlesh } from './flesh';
import { drawFeeling, drawMouth } from './mouth';
import type { Head } from './skull';
import type { Point } from './space';

const drawNose = (head: Head, { complexion, nose }: Features): string => {
  const { size, tip, wide: wings = 1, bridge: hump = 0 } = nose;
  /** The bridge is highest between the eyes and the tip; only the wings get wider. */
  const at = (x: number, y: number, out: number): Knot =>
    head.on(
      x * (y > 40 ? wings : 1),
      y * (tip / 62),
      out * size + hump * Math.max(0, 1 - Math.abs(y - 14) / 40),
    );
  const turned = Math.min(1, Math.abs(head.sin) * 1.8);
  // the ridge, and where the nose meets the cheek on the side away from the light
  const ridge: Path = [at(1, -24, 2), at(1, 0, 10), at(1, 26, 24), at(3, 52, 42), at(4, 64, 46)];
  const foot: Path = [
    at(13, 74, 26),
    at(19, 74, 12),
    at(20, 62, 12),
    at(15, 48, 10),
    at(12, 24, 4),
    at(17, 2, 0),
    at(24, -24, 0),
  ];
  const wide = (foot[4] as Knot)[0] - (ridge[2] as Knot)[0];
  const [, top] = at(0, -24, 0);
  const [, bottom] = at(0, 80, 20);
  // strong under the brow and at the tip, weak between them
  const plane = linear(
    [0, top],
    [0, bottom],
    [
      [0, complexion.deep, 0],
      [0.16, complexion.deep, 0.4],
      [0.4, complexion.shade, 0.48 * (0.5 + turned / 2)],
      [0.65, complexion.shade, 0.28 * (0.5 + turned / 2)],
      [1, complexion.shade, 0.7],
    ],
  );
  const way = head.yaw < 0 ? 1 : -1;
  const shine = at(-4, 57, 45);
  const bridge = at(-3, 14, 16);
  const hole = (side: number): string =>
    side === way && turned > 0.75
      ? ''
      : stroke(
          [at(side * 5, 76, 24), at(side * 10, 73.5, 22), at(side * 15, 76, 16)],
          3,
          complexion.line,
          0.5,
        );
  // far enough to the side, the nose stands out over the far cheek
  const out = Math.min(1, Math.max(0, (Math.abs(head.yaw) - 34) / 12));
  const profile: Path = [
    at(way * 3, -30, 0),
    at(way * 4, -8, 7),
    at(way * 4, 20, 20),
    at(way * 5, 46, 38),
    at(way * 6, 60, 45),
    at(way * 5, 70, 38),
    at(0, 77, 24),
  ];
  const body: Path = [...profile, at(-way * 14, 76, 12), at(-way * 14, 20, 2), at(-way * 16, -30, 0)];
  return [
    out > 0 ? shape(body, head.yaw < 0 ? complexion.skin : complexion.light, `fill-opacity="${out}"`) : '',
    out > 0 ? stroke(profile.slice(0, 5), 2.6, complexion.line, 0.8, 0.1, `fill-opacity="${out}"`) : '',
    plane.defs,
    wide > 4 ? shape([...ridge, ...foot], plane.fill) : '',
    shape(
      [at(-13, 73, 22), at(0, 73, 38), at(14, 73, 22), at(9, 84, 8), at(-6, 84, 8)],
      complexion.deep,
      'fill-opacity=".5"',
    ),
    // the tip is a line where it stands against the cheek
    turned > 0.25
      ? stroke(
          [at(way * 4, 47, 38), at(way * 7, 60, 44), at(way * 6, 70, 37), at(way * 1, 76, 26)],
          (1.4 + size * 1.3) * turned,
          complexion.line,
          0.72,
        )
      : stroke(
          [at(-8, 73, 30), at(0, 76, 34), at(8, 73, 30)],
          2,
          complexion.line,
          0.5,
          0,
          'fill-opacity=".6"',
        ),
    hole(-1),
    hole(1),
    glow(shine[0], shine[1], 4.5 - out * 2, 8, '#fffaf0', 0.9 - out * 0.5),
    glow(bridge[0], bridge[1], 3.5, 22, '#fffaf0', 0.6),
  ].join('');
};

const drawEar = (side: -1 | 1, head: Head, { complexion }: Features): string => {
  // a leaf that stands off the head, backwards and a little outwards
  const at = (back: number, y: number): Knot => {
    const root: Point = [side * (head.half(20) - 5 + back * 0.5), y, 6 - back * 0.86];
    return head.see(root);
  };
  const lobe: Path = [
    at(0, -6),
    at(14, -22),
    at(31, -18),
    at(35, 4),
    at(27, 30),
    at(14, 54),
    at(2, 56),
    at(-2, 30),
  ];
  return [
    shape(lobe, mix(complexion.skin, complexion.shade, side > 0 ? 0.45 : 0.15)),
    inside(
      lobe,
      shape(
        [at(8, -8), at(22, -10), at(26, 6), at(18, 26), at(10, 40), at(6, 20)],
        complexion.deep,
        'fill-opacity=".55"',
      ),
    ),
    stroke(lobe.slice(0, -1), 3, complexion.line, 0.6),
    stroke([at(8, -4), at(22, -10), at(26, 8), at(16, 24)], 2, complexion.line, 0.5),
  ].join('');
};

/** Where the side plane of the head begins, in parts of the half width: around the eye, under the cheekbone, to the chin. */
const plane: readonly (readonly [part: number, y: number])[] = [
  [0.62, -190],
  [0.8, -120],
  [0.9, -60],
  [0.93, -20],
  [0.95, 14],
  [0.85, 44],
  [0.8, 72],
  [0.77, 104],
  [0.7, 134],
  [0.46, 162],
];

/** `dome` is the bare skull of somebody bald; `onSkin` lies under the features. */
export const drawFace = (
  head: Head,
  face: Features,
  mood: Expression,
  onSkin = '',
  dome: Path = [],
): string => {
  const { complexion } = face;
  const { outline } = head;
  const whole = dome.length ? [...outline.slice(2, -2), ...dome] : outline;
  const xs = outline.map(([x]) => x);
  const [left, right] = [Math.min(...xs), Math.max(...xs)];
  const [, eyes] = head.on(0, 0);
  const base = linear(
    [left, eyes - 60],
    [right, eyes + 90],
    [
      [0, complexion.light],
      [0.55, complexion.skin],
      [1, mix(complexion.skin, complexion.shade, 0.25)],
    ],
  );
  const scale = head.chin / 177;
  const edge = plane.map(([part, y]) =>
    head.across(part - Math.max(0, -head.sin) * 0.06, y > 0 ? y * scale : y),
  );
  const side: Path = [...edge, [right + 60, eyes + 240], [right + 60, eyes - 240]];
  const middle = (outline.length - 1) / 2;
  const jaw = outline.slice(middle - 2, middle + 8);
  const cheek = outline.slice(2, middle + 1);
  /** A soft spot on the surface, narrower where the face turns away. */
  const spot = (x: number, y: number, rx: number, ry: number, colour: string, strength: number): string => {
    const [cx, cy] = head.on(x, y);
    const seen = Math.abs(head.on(x + 12, y)[0] - head.on(x - 12, y)[0]) / 24;
    return glow(cx, cy, rx * Math.min(1, 0.25 + seen * 0.75), ry, colour, strength);
  };
  return [
    base.defs,
    dome.length ? stroke(dome, 5, complexion.line, 0.5, 0.5) : '',
    shape(whole, base.fill),
    inside(
      whole,
      [
        nested(0.55, 5, (wider, cover) =>
          shape(side, complexion.edge, `${cover} transform="translate(${-5 - wider} -1)"`),
        ),
        shape(side, complexion.shade, 'fill-opacity=".8"'),
        softened(stroke(move(jaw.slice(2), 14, 8), 56, complexion.deep, 0.7, 0.1, 'fill-opacity=".5"'), 9),
        // light thrown back from the collar
        nested(0.32, 4, (wider, cover) =>
          stroke(move(jaw.slice(2), -13, -7), Math.max(2, 14 + wider * 2), '#ffab7a', 0.5, 0, cover),
        ),
        spot(-62, -18, 52, 24, complexion.shade, 0.42),
        spot(62, -18, 52, 24, complexion.shade, 0.5),
        spot(-66, 50, 52, 30, '#ff6a5c', 0.08 + mood.blush * 0.4),
        spot(66, 50, 52, 30, '#ff6a5c', 0.08 + mood.blush * 0.4),
        spot(-4, head.chin - 25, 24, 15, complexion.light, 0.8),
        onSkin,
      ].join(''),
    ),
    stroke(jaw, 3.8, complexion.line, 0.65, 0.1),
    stroke(cheek, 2.7, complexion.line, 0.6, 0.2),
    drawNose(head, face),
    drawFlesh(head, face),
    drawMouth(head, face, mood),
    drawEye(-1, head, face, mood),
    drawEye(1, head, face, mood),
    drawBrows(head, face, mood),
    drawFeeling(head, face, mood),
  ].join('');
};

export const drawEars = (head: Head, face: Features): string =>
  (head.yaw > 28 ? '' : drawEar(-1, head, face)) + (head.yaw < -28 ? '' : drawEar(1, head, face));
