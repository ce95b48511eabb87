/** The rest of that night: a knock on her head, and who kept the thunder away from it. */
import { lamp } from '#art/catalogue/album/keepsakes';
import { focusLines, lightning, sparks } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { dice, glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { framed, shot, strip } from '#art/kit/panel';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { together } from '#art/kit/people/together';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { hospitalBed } from '#art/kit/things/clinic';
import { playersChair } from '#art/kit/things/computers';
import { type Catalogue, type Drawing, picture, through } from '#art/picture';
import { column } from './bureau';
import { landingWindow, plaster, staircase } from './staircase';

const file = (name: string): string => `pack/chapter8/bg_3/${name}.png`;
const light = 'night';
const ahead = { eyes: 'ahead' } as const;
const casual = { wearing: 'private' } as const;

/** As round as a moon, and hers. */
const zero = (): Drawing =>
  stack(
    glow(100, 100, 100, '#ffe6a0', 0.9),
    `<circle cx="100" cy="100" r="78" fill="#fff6d8" fill-opacity=".9" ${pen(7)}/><ellipse cx="100" cy="100" rx="30" ry="44" fill="none" stroke="#e0503a" stroke-width="17"/><path d="M44 78q10 -34 42 -42" fill="none" stroke="#ffffff" stroke-width="10" stroke-linecap="round"/>`,
  );

/** The sky above her window, torn open: as `wide` as somebody who stands in it. */
const crack = (x: number, height: number, wide: number): Drawing => {
  const roll = dice(12);
  const knots = Array.from({ length: 10 }, (_, i) => {
    const half = wide * Math.sin((Math.PI * (i + 0.4)) / 10) * (0.36 + roll() * 0.3);
    const middle = x + (i % 2 ? 1 : -1) * 22;
    return [middle - half, middle + half, (height * i) / 9] as const;
  });
  const edge = [
    ...knots.map(([left, , y]) => `${left.toFixed(0)} ${y.toFixed(0)}`),
    ...knots.map(([, right, y]) => `${right.toFixed(0)} ${y.toFixed(0)}`).reverse(),
  ].join('L');
  return `${glow(x, height / 2, height * 0.6, '#c88aff', 0.8)}<path d="M${edge}z" ${pen(30, '#b07ae8')}/><path d="M${edge}z" fill="#1c0a3c" ${pen(11, '#fbf0ff')}/>`;
};

/** A flash, for the moment in which she understands. */
const flash = (): Drawing =>
  `<path d="M70 8L20 130H58L30 282L108 104H66L104 8z" fill="#ffffff" ${pen(8, '#8f5ad8')}/>`;

/** What a lamp and a chair weigh, if one asks the wrong two. */
const scales = (): Drawing =>
  stack(
    `<path d="M371 50V700" ${pen(26)}/><path d="M371 50V700" ${pen(14, '#f4c452')}/>`,
    `<path d="M120 66L622 86" ${pen(24)}/><path d="M120 66L622 86" ${pen(12, '#f4c452')}/><circle cx="371" cy="76" r="26" fill="#ffe08a" ${pen(7)}/>`,
    [
      [130, 240],
      [612, 260],
    ]
      .map(
        ([x = 0, y = 0]) =>
          `<path d="M${x} ${y - 174}L${x - 106} ${y}M${x} ${y - 174}L${x + 106} ${y}" ${pen(5)}/><path d="M${x - 120} ${y}H${x + 120}Q${x + 80} ${y + 46} ${x} ${y + 48}Q${x - 80} ${y + 46} ${x - 120} ${y}z" fill="#f4c452" ${pen(7)}/>`,
      )
      .join(''),
    at(130, 162, lamp(), 0.52),
    at(612, 258, playersChair('#7fd6ff', '#f6f8fd'), 1),
  );

const wide = (
  y: number,
  height: number,
  inside: Drawing,
  slant: { top?: [number, number]; bottom?: [number, number] } = {},
): Drawing => framed({ y, width: 742, height, ...slant }, inside);

/** Whoever is about to be knocked on the head can see it coming. */
const breathesOnIt = (): Drawing =>
  stack(
    plaster(700, 370),
    closeUp('halden', {
      ...casual,
      mood: { open: 0.6, squint: 0.3, brow: 0.2, smile: 0.3, gape: 0.35 },
      look: { yaw: 56, pitch: -6 },
      ...ahead,
      at: [470, 70],
      head: 430,
      light,
    }),
    closeHand('halden', {
      ...casual,
      hold: 'fist',
      wrist: [130, 350],
      angle: -60,
      arm: 130,
      long: 210,
      light,
    }),
    at(120, 90, soundWord('哈——', 76, { tilt: -8 })),
  );

const whatFor = (): Drawing =>
  stack(
    plaster(700, 840),
    at(60, 110, landingWindow(), 1.05),
    closeUp('lira', {
      mood: { open: 0.95, brow: 0.5, wry: 1, smile: -0.2, blush: 0.4 },
      look: { yaw: -26, pitch: 16, tilt: -6 },
      ...ahead,
      at: [270, 470],
      head: 400,
      light,
    }),
    shoulder('halden', { ...casual, at: [650, 360], head: 480, light }),
  );

/** From outside, where it happened. */
const atTheWindow = (): Drawing =>
  stack(
    flood(700, 640, '#8a4a5c', '#ffc88a', 10),
    staircase(700, 640, { landing: 330, middle: 200, far: 300, near: 700 }),
    glow(470, 240, 420, '#ffd9a0', 0.6),
    person('lira', {
      stance: 'knees',
      facing: 'right',
      at: [190, 480],
      metre: 250,
      mood: { brow: 0.4 },
      light: 'lamp',
    }),
    closeUp('halden', {
      ...casual,
      mood: { open: 0.75, brow: 0.2, frown: 0.2, smile: -0.1 },
      look: { yaw: 22, pitch: 10 },
      ...ahead,
      at: [470, 360],
      head: 350,
      light: 'lamp',
    }),
    '<path d="M-10 -10H200L-10 420z M260 -10H420L90 650H-10V560z" fill="#c8d8ff" fill-opacity=".2"/>',
    `<path d="M-10 -10H710V650H-10z M36 36V600H664V36z" fill="#4f5288" fill-rule="evenodd" ${pen(8)}/><path d="M330 36V600" ${pen(17, '#4f5288')}/>`,
  );

/** A door in the sky, a pane of glass, and her. */
const sleptThroughIt = (): Drawing =>
  stack(
    flood(700, 600, '#3a2f6c', '#241c4c'),
    at(
      70,
      50,
      stack(
        through(
          560,
          300,
          stack(nightSky(560, 300, '#3a1f6c'), crack(370, 320, 84), at(90, -10, lightning(300), 0.9)),
          fill => `<path d="M0 0H560V300H0z" fill="${fill}" ${pen(18, '#5c4f94')}/>`,
        ),
        `<path d="M280 0V300" ${pen(12, '#5c4f94')}/><path d="M-34 296H594V328H-34z" fill="#7a6ab0" ${pen(6)}/>`,
      ),
    ),
    '<path d="M-10 -10H96Q110 180 40 400H-10z M710 -10H604Q590 180 660 400H710z" fill="#a85a84" stroke="#2a1836" stroke-width="6"/>',
    '<path d="M130 380H560L650 610H40z" fill="#c88aff" fill-opacity=".2"/>',
    person('lira', {
      stance: 'asleep',
      mood: { open: 0, smile: 0.6 },
      at: [330, 560],
      metre: 330,
      light,
    }),
    surface(path('376,470! 440,462 530,480 644,490! 654,600! 366,600! 360,530'), dyed('#8f7fd0'), {
      depth: 10,
      folds: [[path('420,480 440,530 430,580'), 12]],
    }),
  );

const coversHerEars = (): Drawing =>
  stack(
    staircase(700, 420, { landing: -300, middle: 300, near: 1500, count: 7 }),
    dim(700, 420, 0.3, '#1c1c5c'),
    closeUp('lira', {
      mood: { open: 1.1, brow: 0.5, smile: 0.1, gape: 0.3 },
      look: { yaw: -14 },
      at: [520, 180],
      head: 270,
      light,
    }),
    closeHand('lira', { hold: 'cover', wrist: [398, 310], angle: -68, arm: 112, long: 150, light }),
    closeHand('lira', {
      hold: 'cover',
      wrist: [658, 310],
      angle: -112,
      arm: 68,
      long: 150,
      left: true,
      light,
    }),
  );

/** One of the lamps out there is missing. */
const sideBySide = (): Drawing =>
  stack(
    plaster(742, 1050),
    at(60, 40, landingWindow(at(0, 330, houses(400, 200, '#1c1c48', '#ffd88a', 19, 0.3))), 1.55),
    staircase(742, 1050, { landing: 840, far: 800, near: 1500, count: 3 }),
    together('underTheStars', {
      who: ['halden', 'lira'],
      wearing: ['private'],
      at: [400, 880],
      height: 760,
      light,
    }),
  );

const offToScold = (): Drawing =>
  stack(
    plaster(742, 780),
    at(40, -60, landingWindow(), 0.7),
    staircase(742, 780, { landing: 260, middle: 300, far: 420, near: 1500 }),
    person('lira', {
      stance: 'towardsUs',
      mood: { open: 1, brow: -0.1, frown: 0.9, smile: -0.3, gape: 0.8 },
      at: [430, 1190],
      height: 900,
      lens: 0.06,
      bottom: 780,
      light: 'lamp',
    }),
  );

const emptyBed = (): Drawing =>
  stack(
    flood(742, 660, '#120c30', '#3a2458', 20),
    column(580, 280),
    at(450, 560, hospitalBed('#8fa8d8'), 1.25),
    closeUp('halden', {
      ...casual,
      mood: { open: 0.7, squint: 0.2, brow: 0.3, smile: 0.6 },
      look: { yaw: -16, tilt: -4 },
      at: [190, 140],
      head: 290,
      light,
    }),
  );

/** She is already on the stairs. */
const turnsRound = (): Drawing =>
  stack(
    plaster(742, 730),
    staircase(742, 730, { landing: 120, middle: 420, far: 460, near: 1500 }),
    glow(460, 260, 420, '#ffdf9a', 0.5),
    person('lira', {
      stance: 'overShoulder',
      mood: { open: 0.9, brow: 0.4, frown: -0.5, smile: 0.3 },
      at: [480, 1080],
      height: 1000,
      bottom: 740,
      light: 'lamp',
    }),
  );

export const knock: Catalogue = {
  [file('long3_1')]: strip(700, 1223, () => [
    shot(
      0,
      740,
      stack(
        flood(700, 780, '#8f6ab8', '#ffb08a', 20),
        focusLines(700, 780, [270, 430], '#ffffff', 0.8),
        closeUp('lira', {
          mood: { open: 0.5, squint: 0.4, brow: 0.6, frown: -0.8, smile: 0.5, gape: 0.9, tears: 1 },
          look: { yaw: -16, tilt: -6 },
          at: [230, 440],
          head: 400,
        }),
      ),
      { bottom: [0, 34] },
    ),
    // He thinks about what to do with her.
    shot(790, 330, breathesOnIt(), { top: [0, 34], bottom: [20, 0] }),
  ]),
  [file('long3_2')]: strip(700, 2110, () => [
    shot(40, 800, whatFor(), { top: [20, 0] }),
    shot(
      937,
      871,
      stack(flood(700, 871, '#ffcf5a', '#ff7a4a', 20), focusLines(700, 871, [340, 430], '#ffffff', 0.6)),
    ),
    // Only the tallest screens come so far.
    shot(1877, 230, stack(nightSky(700, 230, '#5a4a9c'), stars(700, 230, 40, 9, 4), at(560, 110, moon(54)))),
  ]),
  [file('qipao')]: picture(200, 200, zero),
  [file('liratou')]: picture(695, 599, () =>
    closeUp('lira', {
      mood: { open: 0, squint: 0.8, brow: -0.1, frown: 0.2, smile: -0.6, wide: 0.8, blush: 0.6 },
      look: { pitch: -18, yaw: 6 },
      at: [345, 330],
      head: 440,
    }),
  ),
  // His knuckles, and they mean it kindly.
  [file('hdShou')]: picture(730, 480, () =>
    closeHand('halden', { ...casual, hold: 'fist', wrist: [470, 116], angle: 196, arm: -4, long: 210 }),
  ),
  [file('suipian')]: picture(520, 220, () =>
    stack(
      at(60, 40, sparks(56, '#fff3c0', 10, 3)),
      [
        [20, 120, 20],
        [470, 60, -30],
        [500, 150, 14],
        [60, 190, -14],
      ]
        .map(([x = 0, y = 0, turn]) =>
          at(x, y, `<path d="M-16 -10L18 -4L4 16z" fill="#ffffff" ${pen(5)}/>`, 1, turn),
        )
        .join(''),
    ),
  ),
  [file('long4_1')]: strip(700, 1664, () => [
    shot(0, 600, atTheWindow(), { bottom: [0, 34] }),
    shot(650, 560, sleptThroughIt(), { top: [0, 34], bottom: [34, 0] }),
    shot(1260, 380, coversHerEars(), { top: [34, 0] }),
  ]),
  [file('long4_2')]: strip(700, 1186, () => [
    shot(
      140,
      560,
      stack(
        nightSky(700, 600, '#3a1f6c'),
        crack(430, 590, 210),
        glow(430, 400, 240, '#ffb04a', 0.9),
        person('varen', {
          wearing: 'modern',
          stance: 'away',
          at: [430, 580],
          height: 400,
          light: 'lamp',
        }),
        sparkle(700, 600, 24, ['#ffcf7a', '#fff3c0'], 4, 12),
      ),
      { bottom: [0, 34] },
    ),
    shot(
      750,
      420,
      stack(
        flood(700, 460, '#2a2468', '#c87a9a', 20),
        focusLines(700, 460, [340, 150], '#c8b8ff', 0.9),
        closeUp('lira', {
          mood: { open: 1.25, brow: 0.7, frown: -0.8, smile: -0.3, gape: 0.25, tears: 1 },
          look: { yaw: 4 },
          at: [330, 112],
          head: 290,
          light,
        }),
      ),
      { top: [0, 34] },
    ),
  ]),
  [file('zhenjing')]: picture(120, 290, flash),
  [file('long5_1')]: strip(742, 1744, () => [
    wide(0, 1010, sideBySide(), { bottom: [0, 34] }),
    wide(
      1060,
      684,
      stack(
        flood(742, 720, '#ffe6c0', '#e8a8a0', 20),
        focusLines(742, 720, [371, 300], '#ffffff', 0.8),
        scales(),
      ),
      { top: [0, 34] },
    ),
  ]),
  [file('long5_2')]: strip(742, 2216, () => [
    wide(60, 740, offToScold(), { bottom: [34, 0] }),
    // An empty bed in a column of light.
    wide(850, 620, emptyBed(), { top: [34, 0], bottom: [0, 34] }),
    // She is already on the stairs, and turns round.
    wide(1520, 692, turnsRound(), { top: [0, 34] }),
  ]),
};
