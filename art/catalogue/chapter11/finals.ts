/** The comic of episode 3: the road into the finals, and six seconds. */
import { beams } from '#art/kit/effects/air';
import { focusLines } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { nightSky, stars } from '#art/kit/outdoors/sky';
import { framed, shot, strip } from '#art/kit/panel';
import { person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, cut, type Drawing, picture, view } from '#art/picture';
import { blue, five, hall, kexa, light, lira, team } from './players';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter11/bg_3/${name}.png`;
const passage = scenery('passage', 'night');
const outside = (): Drawing =>
  stack(
    nightSky(770, 1640, '#8a5aa8'),
    stars(750, 700, 60, 8),
    beams(1300, '#8fd8ff', [
      [120, -60, 200],
      [600, 540, 800],
    ]),
    beams(1200, '#ffb0e0', [[350, 240, 500]], 0.4),
    at(0, 700, houses(770, 380, '#2f3068', '#ffd98a', 17, 0.5)),
    `<path d="M-20 1130Q375 820 770 1130V1400H-20z" fill="#3a4488" ${pen(9)}/><path d="M40 1130Q375 880 710 1130V1180H40z" fill="#5a6ac0"/>`,
    `<path d="M130 1110H620V1270H130z" fill="#141a48" ${pen(8, '#8fe0ff')}/>`,
    words('总 决 赛', 375, 1222, 104, '#ffe08a'),
    `<path d="M300 1300H450V1420H300z" fill="#ffdf9e" ${pen(7)}/>`,
    glow(375, 1370, 320, '#ffdf9e', 0.8),
    `<path d="M-20 1400H770V1660H-20z" fill="#20265c"/><path d="M300 1400H450L640 1660H110z" fill="#ffdf9e" fill-opacity=".35"/>`,
    (['fanGirl', 'student', 'bigFan', 'passerBy', 'gamer', 'paleGirl'] as const)
      .map((name, i) =>
        person(name, {
          stance: i % 2 ? 'standing' : 'waving',
          from: 176,
          at: [60 + i * 126, 1560 + (i % 3) * 30],
          metre: 130,
          light: 'night',
        }),
      )
      .join(''),
  );

/** Five of them walk towards the noise. */
const onTheWay = (): Drawing =>
  stack(
    passage(770, 1640, [1353, 1000], 1.5),
    glow(375, 560, 420, '#fff0c0', 0.9),
    five
      .map(([name, wears], i) =>
        person(name, {
          ...wears,
          stance: 'standing',
          from: 180,
          at: [105 + i * 136, 1390 + (i === 2 ? 60 : (i % 2) * 30)],
          metre: i === 2 ? 330 : 300,
          light: 'lamp',
        }),
      )
      .join(''),
  );

const onStage = (): Drawing =>
  stack(
    hall(770, 1680, [1353, 780], 1.05),
    five
      .map(([name, wears], i) =>
        person(name, {
          ...wears,
          stance: i === 1 || i === 4 ? 'cheering' : 'standing',
          from: i === 2 ? 0 : undefined,
          facing: i < 2 ? 'right' : 'left',
          at: [105 + i * 136, 1330],
          metre: 230,
          light,
        }),
      )
      .join(''),
  );

/** Taller than three screens; the reader pulls it up from the street to the stage. */
const road = (): Drawing =>
  stack(
    framed({ x: -8, y: -8, width: 766, height: 1580, bottom: [60, 0] }, outside()),
    framed({ x: -8, y: 1540, width: 766, height: 1540, top: [110, 50], bottom: [0, 60] }, onTheWay()),
    framed({ x: -8, y: 3050, width: 766, height: 1688, top: [50, 110] }, onStage()),
  );
const wholeRoad = picture(750, 4729, road);

/** Two ways, drawn as what one would do with them. */
const option = (text: string, hint: string, from: string, to: string): Drawing =>
  stack(
    `<g transform="translate(10 10)">${framed({ width: 600, height: 160, top: [0, 12] }, flood(600, 190, from, to, 90))}</g>`,
    words(
      text,
      310,
      100,
      74,
      '#ffffff',
      'stroke="#2a1836" stroke-width="14" stroke-linejoin="round" paint-order="stroke"',
    ),
    words(hint, 310, 152, 34, '#fff6dc'),
  );

/** Six seconds: her eyes above, her hands below, and nothing between them yet. */
const sixSeconds = (): Drawing =>
  stack(
    flood(750, HIGH, '#141a4c', '#5a2f6c'),
    focusLines(750, HIGH, [375, 720], '#8f9aff', 0.55),
    framed(
      { x: -8, y: 60, width: 766, height: 400, bottom: [40, 0] },
      stack(
        blue(766, 440, [383, 200]),
        lira(766, 440, { open: 1.15, brow: -0.2, frown: 0.7, smile: -0.1 }, { yaw: 6 }, 860, [390, 250]),
      ),
    ),
    framed(
      { x: -8, y: 1260, width: 766, height: 380, top: [0, 40] },
      stack(
        flood(766, 400, '#20306c', '#0c1440'),
        glow(383, 120, 420, '#7fc8ff', 0.6),
        `<path d="M60 250H706L760 400H0z" fill="#2a2f58" ${pen(8)}/>`,
        [0, 1, 2, 3, 4, 5]
          .map(
            i =>
              `<path d="M${96 + i * 98} 270h84l8 54h-92z" fill="${['#ff7a4a', '#ffcf70', '#7fe0c8', '#b89aff', '#dfe8f8', '#dfe8f8'][i]}" ${pen(5)}/>`,
          )
          .join(''),
        closeHand('lira', {
          ...team,
          hold: 'typing',
          wrist: [300, 420],
          angle: -84,
          long: 230,
          light: 'screen',
        }),
      ),
    ),
  );

export const finals: Catalogue = {
  [file('tiao1')]: cut(wholeRoad, 0, 0, 750, 1539),
  [file('tiao2_1')]: cut(wholeRoad, 0, 1539, 750, 1987),
  [file('tiao2_2')]: cut(wholeRoad, 0, 3526, 750, 1203),
  [file('tiao6')]: picture(750, 330, () =>
    stack(
      words(
        '九月的最后一个星期六',
        340,
        70,
        50,
        '#ffffff',
        'stroke="#1a1440" stroke-width="14" paint-order="stroke"',
      ),
      words('V.O.R.X', 168, 220, 72, '#8fe0ff', 'stroke="#1a1440" stroke-width="20" paint-order="stroke"'),
      at(364, 192, soundWord('对', 80)),
      words('白昼', 508, 220, 82, '#ffe08a', 'stroke="#1a1440" stroke-width="20" paint-order="stroke"'),
      words('三局两胜', 340, 316, 46, '#ffffff', 'stroke="#1a1440" stroke-width="14" paint-order="stroke"'),
    ),
  ),
  [file('tiao3')]: view(750, HIGH, () =>
    stack(hall(750, HIGH, [1353, 812]), dim(750, HIGH, 0.16, '#0c0a30')),
  ),
  [file('tiao4_1')]: strip(700, 1203, () => [
    shot(185, 330, kexa(700, 370, { open: 1.2, brow: 0.9, gape: 0.9, smile: 0.7 }, 330), { bottom: [0, 30] }),
    shot(
      730,
      440,
      stack(
        blue(700, 480, [420, 230]),
        shoulder('fanGirl', { at: [110, 410], head: 260, light }),
        lira(700, 480, { open: 0.95, brow: -0.1, frown: 0.5, smile: 0.1 }, { yaw: -14 }, 350, [440, 260]),
      ),
      { top: [0, 30] },
    ),
  ]),
  [file('tiao4_2')]: strip(700, 1382, () => [
    shot(
      20,
      610,
      stack(
        hall(700, 650, [1353, 600], 2.1),
        five
          .map(([name, wears], i) =>
            person(name, {
              ...wears,
              stance: 'typing',
              facing: 'right',
              at: [70 + i * 132, 560],
              metre: 190,
              light,
            }),
          )
          .join(''),
      ),
      { bottom: [0, 40] },
    ),
    shot(
      880,
      480,
      stack(
        blue(700, 520, [350, 250], 0.4),
        lira(700, 520, { open: 1.05, brow: 0.4, frown: -0.3, smile: -0.2 }, { yaw: 40 }, 470, [340, 290]),
      ),
      { top: [40, 0] },
    ),
  ]),

  // Six seconds.
  [file('mainbg1')]: view(750, HIGH, sixSeconds),
  [file('tiao5')]: picture(620, 190, () => option('守住高地', '等他们先犯错', '#3f6ac8', '#6fd0e8')),
  [file('tiao8')]: picture(620, 190, () => option('闪现开团', '现在就动手', '#e4503a', '#ffb04a')),
  [file('tiao7')]: picture(310, 70, () => words('只有六秒！', 155, 52, 54, '#ffffff')),
  [file('line1')]: picture(
    750,
    26,
    () =>
      `<rect width="750" height="26" fill="#2a1836"/><rect y="5" width="750" height="16" fill="#ffe08a"/>`,
  ),
};
