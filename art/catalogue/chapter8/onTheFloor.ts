/** Episode 1: he wanted to walk as far as the bed. One sees the floor through his arm, and he is pleased with himself. */
import { glow } from '#art/kit/light';
import { behind } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, patch, picture, uid } from '#art/picture';
import { lying } from './inTheStreet';

const [WIDTH, HEIGHT] = [750, 1624];
/** Where the wall ends. */
const GROUND = 330;

const boards = (): Drawing =>
  `<path d="${[-6, -5, -4, -3, -2, -1, 0, 1, 2, 3, 4, 5, 6]
    .map(i => `M${375 + i * 64} ${GROUND}L${375 + i * 330} ${HEIGHT}`)
    .join('')}" stroke="#8a5848" stroke-width="5" stroke-opacity=".55"/>`;

/** What she has come for. */
const identity = (): Drawing =>
  stack(
    `<path d="M-130 -80H130V80H-130z" fill="#e4f2fa" ${pen(6)}/><path d="M44 -52H108V40H44z" fill="#f4b23a" ${pen(4)}/><circle cx="76" cy="-14" r="20" fill="#8a5a44"/>`,
    words('Lira', -46, -14, 50, '#34508c'),
    '<path d="M-104 20H10M-104 46H-20" stroke="#8fa8c8" stroke-width="9"/>',
  );

/** All of somebody, and little of an arm. */
const withoutAnArm = (somebody: Drawing): Drawing => {
  const id = uid('arm');
  const around = 'M330 690Q500 620 720 780Q740 940 560 930Q340 900 330 690z';
  const there = distant(
    `<path d="M-60 -60H810V1690H-60z ${around}" fill="#ffffff" fill-rule="evenodd"/><path d="${around}" fill="#ffffff" fill-opacity=".34"/>`,
    9,
  );
  return `<mask id="${id}" maskUnits="userSpaceOnUse" x="0" y="0" width="${WIDTH}" height="${HEIGHT}">${there}</mask><g mask="url(#${id})">${somebody}</g>`;
};

const floor = (his: Partial<Expression>): Drawing =>
  stack(
    behind('bedroomAfterFire', 6, { height: GROUND + 30, time: 'day', at: [1900, 900], zoom: 1.5 }),
    at(0, GROUND, flood(WIDTH, HEIGHT - GROUND, '#e8b890', '#a8705c')),
    boards(),
    // The morning comes through her window.
    '<path d="M90 330H420L760 1180H-40z" fill="#fff0c8" fill-opacity=".34"/>',
    glow(300, 500, 380, '#fff0d0', 0.5),
    withoutAnArm(lying({ his })),
    at(470, 1330, identity(), 1, -12),
  );

const whole = (his: Partial<Expression>) => picture(WIDTH, HEIGHT, () => floor(his));
const file = (name: string): string => `pack/chapter8/bg_1/floor/${name}.png`;

export const onTheFloor: Catalogue = {
  [file('lies')]: whole({ open: 0.6, smile: 0.2 }),
  [file('proud')]: patch(
    whole({ open: 0.55, smile: 1.6, wide: 0.5, squint: 0.5, brow: 0.4, frown: -0.3 }),
    40,
    330,
    330,
    330,
  ),
};
