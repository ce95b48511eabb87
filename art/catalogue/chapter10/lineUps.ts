/** Who plays tomorrow: thirty people turn round, and two names stand in one row. */
import { glow } from '#art/kit/light';
import { behind, inFolder, whole } from '#art/kit/moment';
import { audience } from '#art/kit/people/audience';
import { lit } from '#art/kit/people/light';
import { at, pen, stack, words } from '#art/kit/shapes';
import { type Drawing, picture } from '#art/picture';

const LANES = [
  ['Ivo', 'Ostan'],
  ['Rik', '新人'],
  ['Lira', 'Mirela'],
  ['Dorin', 'Jory'],
  ['Rok', '新人'],
] as const;

const onTheWall = (): Drawing =>
  stack(
    behind('campHall', 7, { time: 'dusk', at: [2250, 812], zoom: 1.25 }),
    glow(375, 520, 460, '#ffe0b0', 0.7),
    at(
      375,
      540,
      stack(
        `<path d="M-290 -330H290V356H-290z" fill="#fffdf4" ${pen(8)}/><circle cy="-304" r="18" fill="#e4503a" ${pen(5)}/>`,
        words('选拔赛', 0, -206, 84, '#d8503a'),
        words('青训营', -144, -132, 44, '#b8703a'),
        words('V.O.R.X', 144, -132, 44, '#3a78a8'),
        '<path d="M-270 38H270V118H-270z" fill="#ffe08a"/>',
        LANES.map(([ours, theirs], i) =>
          [ours, theirs]
            .map((name, side) =>
              words(name, side ? 144 : -144, -62 + i * 80 + (i === 2 ? 4 : 0), i === 2 ? 62 : 46, '#3a3050'),
            )
            .join(''),
        ).join(''),
        '<path d="M0 -170V330" stroke="#d8503a" stroke-width="8"/>',
      ),
      1,
      -2,
    ),
  );

const everybody = (): Drawing =>
  lit(
    audience(
      750,
      [
        [90, 0.42, 9],
        [180, 0.55, 8],
        [300, 0.72, 7],
        [490, 0.9, 5],
        [740, 1.15, 4],
      ],
      'plays',
    ),
    'dusk',
    1,
  );

export const lineUps = inFolder('pack/chapter10/bg_2/lineups', {
  upper: whole(onTheWall),
  everybody: picture(750, 924, everybody),
});
