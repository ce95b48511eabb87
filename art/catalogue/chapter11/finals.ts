/** The comic of episode 3: the finals, first game, and the two ways to lose it. */
import { beams, ember, flurry } from '#art/kit/effects/air';
import { flame, focusLines, lightning, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { nightSky, stars } from '#art/kit/outdoors/sky';
import { framed, shot, strip } from '#art/kit/panel';
import type { Mood } from '#art/kit/people/head/moods';
import { closeUp, type PersonName, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, cut, type Drawing, picture, view } from '#art/picture';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter11/bg_3/${name}.png`;
export const hall = scenery('arena', 'night');
const passage = scenery('passage', 'night');
const team = { wearing: 'team' } as const;
export const player = { wearing: 'finals' } as const;
const light = 'stage';

/** Who sits on the stage, and in what. */
export const five: readonly [name: PersonName, wears: { wearing?: 'team' | 'finals' }][] = [
  ['fenno', {}],
  ['dorin', team],
  ['lira', player],
  ['ostan', {}],
  ['jory', {}],
];

const outside = (): Drawing =>
  stack(
    nightSky(750, 1640, '#8a5aa8'),
    stars(750, 700, 60, 8),
    beams(1300, '#8fd8ff', [
      [120, -60, 200],
      [600, 540, 800],
    ]),
    beams(1200, '#ffb0e0', [[350, 240, 500]], 0.4),
    at(0, 700, houses(750, 380, '#2f3068', '#ffd98a', 17, 0.5)),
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
    passage(750, 1640, [1353, 812], 1),
    glow(375, 760, 420, '#fff0c0', 0.9),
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
    hall(750, 1680, [1353, 780], 1.05),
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

const kexa = (width: number, height: number, mood: Mood, head = 420): Drawing =>
  stack(
    flood(width, height, '#7a3fb8', '#ff8a6a', 20),
    focusLines(width, height, [width * 0.56, height * 0.5], '#ffe6b0', 0.8),
    closeUp('kexa', {
      mood,
      look: { yaw: 12, tilt: -6 },
      at: [width * 0.56, height * 0.5],
      head,
      bottom: height,
    }),
  );

/** What a hall on the other side of the screen knows nothing of: a gate, and a lamp above it. */
const gate = (width: number, height: number, isOpen = false): Drawing => {
  const [x, ground] = [width / 2, height * 0.78];
  return stack(
    flood(width, height, '#1c1650', '#7a4a9c'),
    stars(width, height * 0.5, 40, 12),
    glow(x, height * 0.26, height * 0.34, isOpen ? '#ff6a5a' : '#8fd8ff', 0.9),
    `<path d="M-10 ${height * 0.42}H${width + 10}V${ground}H-10z" fill="#4a3f88" ${pen(8)}/>`,
    Array.from(
      { length: 8 },
      (_, i) => `<path d="M${(i * width) / 7 - 44} ${height * 0.42}v-46h64v46z" fill="#4a3f88" ${pen(7)}/>`,
    ).join(''),
    `<path d="M${x - 130} ${ground}V${height * 0.56}Q${x} ${height * 0.42} ${x + 130} ${height * 0.56}V${ground}z" fill="${isOpen ? '#ff9a5a' : '#8a5a4a'}" ${pen(10)}/>`,
    isOpen
      ? `<path d="M${x - 130} ${ground}L${x - 60} ${height * 0.6}L${x - 96} ${height * 0.52}L${x - 130} ${height * 0.56}z M${x + 130} ${ground}L${x + 40} ${height * 0.66}L${x + 100} ${height * 0.53}L${x + 130} ${height * 0.56}z" fill="#8a5a4a" ${pen(8)}/>`
      : `<path d="M${x} ${height * 0.49}V${ground}M${x - 126} ${height * 0.64}H${x + 126}M${x - 126} ${height * 0.72}H${x + 126}" ${pen(8)}/>`,
    `<path d="M${x - 50} ${height * 0.4}h100l-16 -60h-68z" fill="#2c2660" ${pen(7)}/>`,
    at(
      x,
      height * 0.36,
      isOpen ? flame(height * 0.07, '#c8503a', '#ffb04a') : flame(height * 0.16, '#4aa8e8', '#dff6ff'),
    ),
    `<path d="M-10 ${ground}H${width + 10}V${height + 10}H-10z" fill="#2a2460"/><path d="M${x - 130} ${ground}H${x + 130}L${x + 260} ${height + 10}H${x - 260}z" fill="#8f7fb8"/>`,
  );
};

const rivals = ['archer', 'thunder', 'boulder'] as const;

const siege = (width: number, height: number): Drawing =>
  stack(
    gate(width, height),
    person('varen', {
      wearing: 'game',
      stance: 'hip',
      from: 0,
      at: [width / 2, height * 0.84],
      metre: height * 0.11,
    }),
    rivals
      .map((name, i) =>
        person(name, {
          stance: 'standing',
          from: 180,
          at: [width * [0.14, 0.31, 0.84][i], height * 0.99],
          metre: height * 0.15,
        }),
      )
      .join(''),
  );

const stormed = (width: number, height: number): Drawing =>
  stack(
    gate(width, height, true),
    rivals
      .map((name, i) =>
        person(name, {
          stance: 'running',
          facing: i === 1 ? 'left' : 'right',
          at: [width * (0.2 + i * 0.3), height * 0.96],
          metre: height * 0.14,
        }),
      )
      .join(''),
    flurry({ width, height, bit: ember, colours: ['#ff9a5a', '#ffd27a'], count: 50, size: 14, seed: 4 }),
  );

const lira = (
  width: number,
  height: number,
  mood: Mood,
  look: { yaw?: number; pitch?: number; tilt?: number },
  head: number,
  spot: readonly [number, number] = [width / 2, height * 0.54],
): Drawing =>
  closeUp('lira', { ...player, mood, look, eyes: 'ahead', at: spot, head, bottom: height, light: 'screen' });

const blue = (width: number, height: number, spot: readonly [number, number], strength = 0.7): Drawing =>
  stack(flood(width, height, '#16205c', '#3f78c0', 20), focusLines(width, height, spot, '#8fd8ff', strength));
const fire = (width: number, height: number, spot: readonly [number, number]): Drawing =>
  stack(flood(width, height, '#ff7a4a', '#ffd86a', 20), focusLines(width, height, spot, '#ffffff', 0.8));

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
        375,
        70,
        50,
        '#ffffff',
        'stroke="#1a1440" stroke-width="14" paint-order="stroke"',
      ),
      words('V.O.R.X', 168, 220, 80, '#8fe0ff', 'stroke="#1a1440" stroke-width="20" paint-order="stroke"'),
      at(398, 190, soundWord('对', 90)),
      words('白昼', 592, 220, 92, '#ffe08a', 'stroke="#1a1440" stroke-width="20" paint-order="stroke"'),
      words('三局两胜', 375, 316, 46, '#ffffff', 'stroke="#1a1440" stroke-width="14" paint-order="stroke"'),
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

  // “守住高地”
  [file('xuan1/tiao7_1')]: strip(700, 1457, () => [
    shot(
      70,
      340,
      stack(
        fire(700, 380, [430, 190]),
        closeUp('dorin', {
          ...team,
          mood: { open: 1.2, brow: 0.5, gape: 1 },
          look: { yaw: 30 },
          eyes: 'ahead',
          at: [430, 210],
          head: 320,
          bottom: 380,
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(650, 760, siege(700, 800), { top: [0, 30], bottom: [30, 0] }),
  ]),
  [file('xuan1/tiao7_2')]: strip(700, 794, () => [
    shot(230, 420, kexa(700, 460, { open: 1.3, brow: 1, gape: 0.6, smile: -0.2 }, 400), { top: [30, 0] }),
  ]),
  [file('xuan1/tiao2')]: view(750, HIGH, () => siege(750, HIGH)),
  [file('xuan1/tiao3')]: view(750, HIGH, () => stormed(750, HIGH)),
  [file('xuan1/tiao8')]: picture(640, 760, () => at(320, 20, lightning(720, '#fff3c0', 9))),
  [file('xuan1/tiao9')]: picture(420, 360, () => at(210, 180, soundWord('破！', 200))),
  [file('xuan1/tiao4')]: strip(750, 2000, () => [
    framed(
      { x: 25, y: 110, width: 700, height: 420, bottom: [0, 40] },
      stack(
        fire(700, 460, [300, 210]),
        closeUp('fenno', {
          mood: { open: 1.2, brow: 0.7, frown: -0.4, gape: 0.8 },
          look: { yaw: -20 },
          eyes: 'ahead',
          at: [300, 240],
          head: 360,
          bottom: 460,
        }),
      ),
    ),
    framed(
      { x: 0, y: 770, width: 750, height: 1060, top: [0, 40] },
      stack(
        blue(750, 1100, [400, 470], 0.35),
        lira(750, 1100, { open: 1.15, brow: 0.5, frown: -0.5, smile: -0.3 }, { yaw: -6 }, 640, [380, 520]),
        closeHand('lira', {
          ...team,
          hold: 'typing',
          wrist: [200, 1000],
          angle: -70,
          long: 220,
          light: 'screen',
        }),
      ),
      ['一秒', '两秒', '三秒', '四秒']
        .map((text, i) =>
          words(
            text,
            [110, 640, 90, 630][i],
            [170, 330, 560, 760][i],
            58,
            '#dff0ff',
            'stroke="#16205c" stroke-width="14" paint-order="stroke"',
          ),
        )
        .join(''),
    ),
  ]),
  [file('xuan1/tiao5')]: strip(700, 1248, () => [
    shot(
      110,
      710,
      stack(
        flood(700, 750, '#2a4a9c', '#ffb08a', 30),
        glow(380, 340, 460, '#fff0c0', 0.7),
        closeUp('teoric', {
          wearing: 'club',
          mood: { open: 0.9, brow: 0.1, smile: 0.15 },
          look: { yaw: 12 },
          at: [360, 400],
          head: 560,
          bottom: 750,
        }),
      ),
      { bottom: [0, 40] },
    ),
    shot(
      1030,
      210,
      stack(
        fire(700, 240, [420, 120]),
        closeHand('lira', { ...player, hold: 'point', wrist: [250, 120], angle: 8, long: 190 }),
        at(560, 110, soundWord('E！', 120)),
      ),
      { top: [30, 0] },
    ),
  ]),
  [file('xuan1/tiao6')]: strip(700, 1052, () => [
    shot(20, 280, stack(stormed(700, 320), dim(700, 320, 0.3, '#140c30')), { bottom: [0, 30] }),
    shot(
      470,
      470,
      stack(
        hall(700, 510, [1353, 640], 2),
        dim(700, 510, 0.35, '#0c1440'),
        five
          .map(([name, wears], i) =>
            person(name, {
              ...wears,
              stance: 'slumped',
              facing: 'right',
              at: [60 + i * 135, 450],
              metre: 180,
              light,
            }),
          )
          .join(''),
      ),
      { top: [0, 30] },
    ),
  ]),

  // “闪现开团”
  [file('xuan2/tiao4_1')]: strip(700, 1211, () => [
    shot(
      90,
      370,
      stack(
        fire(700, 410, [360, 200]),
        lira(
          700,
          410,
          { open: 1.1, brow: -0.4, frown: 0.9, gape: 0.5, smile: 0.3 },
          { yaw: -10, tilt: 4 },
          420,
          [360, 230],
        ),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      690,
      470,
      stack(
        flood(700, 510, '#ffd86a', '#ff8a5a', 20),
        streaks(700, 510, '#ffffff', 70, 6),
        closeUp('dorin', {
          ...team,
          mood: { open: 1.2, brow: -0.2, frown: 0.6, gape: 1, smile: 0.6 },
          look: { yaw: -30 },
          eyes: 'ahead',
          at: [360, 270],
          head: 420,
          bottom: 510,
        }),
      ),
      { top: [0, 30] },
    ),
  ]),
  [file('xuan2/tiao4_2')]: strip(700, 1318, () => [
    shot(
      150,
      400,
      stack(
        flood(700, 440, '#241c5c', '#c8503a', 30),
        streaks(700, 440, '#ffd27a', 90, 8),
        person('varen', { wearing: 'game', stance: 'running', facing: 'right', at: [230, 420], metre: 210 }),
        at(470, 380, flame(330)),
        person('thunder', { stance: 'thrown', facing: 'right', at: [560, 420], metre: 180 }),
      ),
      { bottom: [0, 30] },
    ),
    shot(730, 540, kexa(700, 580, { open: 1.35, brow: 1, gape: 1, smile: 0.9 }, 500), { top: [0, 30] }),
  ]),
  [file('xuan2/tiao3_1')]: strip(750, 1368, () => [
    framed(
      { x: 25, y: 140, width: 700, height: 460, bottom: [0, 30] },
      stack(
        kexa(700, 500, { open: 1.35, brow: 0.9, frown: -0.4 }, 430),
        closeHand('kexa', { hold: 'cover', wrist: [500, 480], angle: -104, long: 190 }),
      ),
    ),
    framed(
      { x: 0, y: 820, width: 750, height: 520, top: [0, 30] },
      stack(
        gate(750, 560),
        person('archer', { stance: 'sneaking', facing: 'left', at: [480, 480], metre: 150 }),
        at(600, 110, soundWord('……', 110)),
      ),
    ),
  ]),
  [file('xuan2/tiao3_2')]: strip(750, 1472, () => [
    framed(
      { x: 25, y: 170, width: 700, height: 760, bottom: [0, 40] },
      stack(
        blue(700, 800, [350, 380], 0.5),
        closeUp('fenno', {
          mood: { open: 1.15, brow: 0.6, frown: -0.4, smile: -0.2 },
          look: { yaw: -34 },
          eyes: 'ahead',
          at: [180, 380],
          head: 400,
          bottom: 800,
        }),
        lira(700, 800, { open: 1.2, brow: 0.6, frown: -0.4, gape: 0.3 }, { yaw: 34 }, 390, [520, 440]),
      ),
    ),
    framed(
      { x: 25, y: 1130, width: 700, height: 320, top: [0, 30] },
      stack(
        flood(700, 360, '#1a1440', '#4a2f6c'),
        glow(350, 210, 200, '#8fd8ff', 0.7),
        at(350, 290, flame(120, '#4aa8e8', '#dff6ff')),
        `<path d="M270 290h160l20 80h-200z" fill="#2c2660" ${pen(8)}/>`,
      ),
    ),
  ]),
  // One of them has stayed behind, and nobody has counted.
  [file('xuan2/tiao2')]: view(750, HIGH, () =>
    stack(
      gate(750, HIGH),
      person('archer', { stance: 'pointing', facing: 'left', at: [560, 684], metre: 190 }),
    ),
  ),
  [file('xuan2/tiao5')]: picture(460, 380, () =>
    at(230, 190, soundWord('灭！', 210, { fill: '#bfe0ff', rim: '#14205a' })),
  ),
};
