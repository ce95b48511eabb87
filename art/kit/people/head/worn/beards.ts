/** Beards, from a shadow to a tuft. */

import { mix } from '#art/kit/tone';
import { type Knot, type Path, shape, stroke } from '../../draw/geometry';
import { inside } from '../../draw/paint';
import { softened } from '../../draw/soft';
import type { Features } from '../features';
import type { Wearable } from './wearable';

const low = ({ skull }: Features): number => (skull.at(-1) as readonly number[])[0] as number;

/** A shadow of a beard; from `strength` 0.6 on it is one. */
export const stubble = (strength = 0.3): Wearable => ({
  skin: (head, face, hair) => {
    const { y } = face.mouth;
    const on = (x: number, py: number): Knot => head.on(x, py, 2);
    const area: Path = [
      ...head.outline.slice(6, 17),
      on(106, 66),
      on(86, y - 32),
      on(60, y - 22),
      on(0, y - 26),
      on(-60, y - 22),
      on(-86, y - 32),
      on(-106, 66),
    ];
    const colour = mix(hair.colour, face.complexion.deep, 0.4);
    const hairs = Array.from({ length: strength > 0.5 ? 46 : 0 }, (_, index) => {
      const [a, b] = [(index * 0.618034) % 1, (index * 0.754878) % 1];
      const [x, py] = [(a * 2 - 1) * 92, y - 8 + b * 66 - Math.abs(a * 2 - 1) * 34];
      return Math.abs(x) < 32 && py < y + 14
        ? ''
        : stroke(
            [on(x, py), on(x * 1.03, py + 8), on(x * 1.02, py + 17)],
            3,
            index % 3 ? hair.tip : hair.line,
            0.3,
            0,
            'fill-opacity=".55"',
          );
    });
    return inside(
      head.outline,
      softened(shape(area, colour, `fill-opacity="${strength}"`), 5) + hairs.join(''),
    );
  },
  skinAside: (side, face, hair) => {
    const [{ y }, chin] = [face.mouth, low(face)];
    const colour = mix(hair.colour, face.complexion.deep, 0.4);
    const area = side.path([
      [70, 10],
      [44, 20],
      [30, 62],
      [-20, y - 26],
      [-60, y - 18],
      [-130, y - 16],
      [-130, chin + 40],
      [80, chin + 10],
      [90, 30],
    ]);
    return softened(shape(area, colour, `fill-opacity="${strength}"`), 4);
  },
});

/** `full` bushes out, otherwise it is a thin line; the ends fall by `droop`. */
export const moustache = (full = 1, droop = 8): Wearable => ({
  under: (head, face, hair) => {
    const y = (face.nose.tip + 15 + face.mouth.y) / 2;
    const at = (x: number, dy: number, lift = 12): Knot => head.on(x, y + dy, lift);
    const half = (side: number): Path => [
      at(side * 1, -6 * full),
      at(side * 18, -9 * full),
      at(side * 36, -2 + droop * 0.3),
      at(side * 54, droop + 2, 6),
      at(side * 34, 6 * full + droop * 0.6),
      at(side * 14, 8 * full),
      at(side * 0, 4 * full),
    ];
    return [-1, 1]
      .map(side =>
        [
          shape(half(side), hair.line, 'transform="translate(1 2.4)"'),
          shape(half(side), hair.colour),
          ...[10, 20, 30, 40].map(x =>
            stroke(
              [at(side * x, -5 * full), at(side * (x + 5), droop * 0.4), at(side * (x + 8), 5 * full)],
              2.6,
              hair.tip,
              0.4,
              0,
              'fill-opacity=".8"',
            ),
          ),
        ].join(''),
      )
      .join('');
  },
  underAside: (side, face, hair) => {
    const y = (face.nose.tip + 15 + face.mouth.y) / 2;
    const half = side.path([
      [-97, y - 2],
      [-84, y - 9 * full],
      [-64, y - 5 + droop * 0.3],
      [-46, y + droop + 3],
      [-66, y + 6 * full + droop * 0.5],
      [-94, y + 7 * full],
    ]);
    return (
      shape(half, hair.line, 'transform="translate(1 2.4)"') +
      shape(half, hair.colour) +
      stroke(half.slice(1, 4), 3, hair.tip, 0.4)
    );
  },
});

export const goatee: Wearable = {
  under: (head, face, hair) => {
    const [y, chin] = [face.mouth.y + 22, low(face)];
    const at = (x: number, py: number): Knot => head.on(x, py, 4);
    const tuft: Path = [
      at(-9, y),
      at(9, y),
      at(19, chin - 14),
      at(14, chin + 6),
      at(0, chin + 17),
      at(-14, chin + 6),
      at(-19, chin - 14),
    ];
    return [
      shape(tuft, hair.line, 'transform="translate(1 2)"'),
      shape(tuft, hair.colour),
      ...[-9, -2, 6].map(x =>
        stroke([at(x, y + 5), at(x * 1.5, chin - 8), at(x, chin + 9)], 2.6, hair.tip, 0.5),
      ),
    ].join('');
  },
  underAside: (side, face, hair) => {
    const [y, chin] = [face.mouth.y + 20, low(face)];
    const tuft = side.path([
      [-88, y],
      [-76, y + 2],
      [-64, chin - 12],
      [-74, chin + 10],
      [-90, chin + 20],
      [-97, chin - 4],
      [-90, chin - 18],
    ]);
    return shape(tuft, hair.line, 'transform="translate(1 2)"') + shape(tuft, hair.colour);
  },
};
