/** What years and weight do to a face: soft forms first, lines last. */

import { mix } from '#art/kit/tone';
import { type Path, shape, stroke } from '../draw/geometry';
import { glow } from '../draw/paint';
import { softened } from '../draw/soft';
import type { Features } from './features';
import type { Head } from './skull';

type Line = readonly (readonly [x: number, y: number])[];

export const drawFlesh = (head: Head, { complexion, age = 0, flesh = 0, mouth, nose }: Features): string => {
  const near = head.yaw < 0 ? -1 : 1;
  const laid = (side: number, line: Line): Path => line.map(([x, y]) => head.on(side * x, y, 3));
  const pen = (side: number, line: Line, width: number, strength: number): string =>
    strength <= 0
      ? ''
      : stroke(laid(side, line), width, complexion.line, 0.4, 0, `fill-opacity="${strength}"`);
  const fold: Line = [
    [23, nose.tip + 6],
    [39, (nose.tip + mouth.y) / 2 + 2],
    [47, mouth.y - 2],
    [46, mouth.y + 9],
  ];
  const soft = Math.max(0, flesh);
  const side = (way: number): string =>
    [
      age > 0
        ? softened(
            shape(
              laid(way, [...fold, [36, mouth.y + 2], [26, (nose.tip + mouth.y) / 2 + 6]]),
              complexion.deep,
              `fill-opacity="${0.42 * Math.min(1, age)}"`,
            ),
            2.4,
          )
        : '',
      pen(way, fold.slice(0, 3), 2.8, 0.6 * Math.min(1, Math.max(age, soft * 0.5))),
      // the corner of the mouth, and the cheek that hangs over the jaw
      pen(
        way,
        [
          [45, mouth.y + 8],
          [50, mouth.y + 17],
          [49, mouth.y + 27],
        ],
        2.2,
        0.5 * (age - 0.35),
      ),
      pen(
        way,
        [
          [104, -1],
          [111, -5],
          [116, -11],
        ],
        2,
        0.5 * age,
      ),
      pen(
        way,
        [
          [105, 9],
          [113, 11],
          [118, 15],
        ],
        2,
        0.5 * age,
      ),
      way === near && flesh < 0
        ? glow(
            ...(head.on(way * 74, 84).slice(0, 2) as [number, number]),
            24,
            46,
            complexion.shade,
            (head.yaw < 0 ? -0.25 : -0.6) * flesh,
          )
        : '',
      way === near && soft > 0
        ? glow(
            ...(head.on(way * 52, 46).slice(0, 2) as [number, number]),
            32,
            22,
            complexion.light,
            0.6 * soft,
          )
        : '',
    ].join('');
  return [
    side(-1),
    side(1),
    pen(
      1,
      [
        [-48, -84],
        [-14, -88],
        [16, -87],
      ],
      2.2,
      0.4 * (age - 0.25),
    ),
    pen(
      1,
      [
        [-26, -102],
        [10, -105],
        [46, -100],
      ],
      2.2,
      0.4 * (age - 0.25),
    ),
    pen(
      1,
      [
        [7, -24],
        [9, -33],
        [7, -42],
      ],
      2.2,
      0.5 * (age - 0.3),
    ),
  ].join('');
};

/** A soft roll below the jaw. */
export const drawSecondChin = (head: Head, { complexion, flesh = 0, skull }: Features): string => {
  if (flesh <= 0.15) return '';
  const low = (skull.at(-1) as readonly number[])[0] as number;
  const near = head.yaw < 0 ? -1 : 1;
  const roll: Path = [-0.3, -0.05, 0.25, 0.55, 0.85, 1.1].map(part => {
    const [x, y] = head.see([
      near * part * 78,
      low - 30 + (1 - (part - 0.35) ** 2 * 1.9) * (30 + 22 * flesh),
      62 - 40 * Math.max(0, part),
    ]);
    return [x, y];
  });
  return (
    shape(
      [...roll, head.see([near * 60, 40, 0]), head.see([near * -20, 60, 40])],
      mix(complexion.skin, complexion.shade, 0.8),
    ) + stroke(roll, 3.2, complexion.line, 0.45, 0.1)
  );
};
