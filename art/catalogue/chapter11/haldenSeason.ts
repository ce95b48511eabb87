/** The comic of Halden's route: a season between a commentator, a cat and a lamp that blinks far away. */

import { lamp, litWindow, thermos } from '#art/catalogue/album/keepsakes';
import { spoken } from '#art/catalogue/bubbles';
import { beams, flurry, paper } from '#art/kit/effects/air';
import { focusLines, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { type Shot, shot, strip } from '#art/kit/panel';
import { audience } from '#art/kit/people/audience';
import { cat } from '#art/kit/people/cat';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { bowl, steam } from '#art/kit/things/kitchen';
import { type Catalogue, type Drawing, through, view } from '#art/picture';

const HIGH = 1624;
const seven = (name: string): string => `pack/chapter11/bg_7/${name}.png`;
const light = 'stage';
const CONFETTI = ['#ffd24a', '#7fe0ff', '#ff8ab8', '#ffffff'];
const team = { wearing: 'team' } as const;
/** The others have worn nothing else for years. */
const dressed = (who: string): Partial<typeof team> => (who === 'dorin' ? team : {});

/** A large screen over the stage. */
const board = (left: string, right: string, colour: string, size = 1): Drawing =>
  at(
    0,
    0,
    stack(
      glow(0, 0, 330, colour, 0.55, 0.6),
      `<path d="M-270 -110H270V110H-270z" fill="#141038" ${pen(9, '#0a0820')}/><path d="M-258 -98H258V98H-258z" fill="none" ${pen(4, colour)}/>`,
      words(left, 0, -28, 52, '#ffffff'),
      words(right, 0, 66, 92, colour),
    ),
    size,
  );

const desk = (y: number, width = 750): Drawing =>
  `<path d="M-20 ${y}H${width + 20}V${y + 46}H-20z" fill="#ff7a5a" ${pen(8)}/><path d="M-20 ${y + 46}H${width + 20}V${y + 700}H-20z" fill="#3a2f78" ${pen(8)}/>`;

const microphone = (): Drawing =>
  `<path d="M0 0V-90" ${pen(12, '#2a2450')}/><path d="M-24 -150a24 24 0 0 1 48 0v34a24 24 0 0 1 -48 0z" fill="#8a90b8" ${pen(7)}/><path d="M-50 0H50" ${pen(16, '#2a2450')}/>`;

/** Every Sunday: lights, a full hall, and a man who can't keep anything to himself. */
const hall = (): Drawing =>
  stack(
    place('arena', { width: 750, height: HIGH, time: 'night', at: [1353, 812] }),
    at(375, 440, board('V.O.R.X 对 ？', '星期天', '#ffd24a')),
    audience(750, [[930, 0.7, 7]], 'away'),
    person('kexa', {
      stance: 'cheering',
      mood: 'joking',
      at: [375, 1620],
      height: 1000,
      bottom: HIGH,
      light,
    }),
    desk(1290),
    words('解说：Kexa', 375, 1420, 66, '#ffffff'),
    at(600, 1290, microphone(), 1.3),
  );

/** The old house in Shanghai; one of five has not gone to bed. */
const house = (): Drawing =>
  stack(
    nightSky(750, HIGH),
    stars(750, 700, 46, 11),
    at(570, 260, moon(90)),
    at(0, 860, houses(750, 440, '#35307a', '#ffd98a', 31, 0.35)),
    `<path d="M196 440H276V600H196z" fill="#8a4a52" ${pen(9)}/><path d="M180 420H292V446H180z" fill="#f4dcc0" ${pen(7)}/>`,
    `<path d="M90 620H660V1300H90z" fill="#8a4a52" ${pen(9)}/><path d="M40 640L375 400L710 640z" fill="#4a2f5c" ${pen(9)}/>`,
    Array.from(
      { length: 7 },
      (_, row) => `<path d="M96 ${690 + row * 88}H654" stroke="#6f3846" stroke-width="5"/>`,
    ).join(''),
    [160, 330, 500]
      .flatMap(x => [700, 960].map(y => [x, y] as const))
      .map(([x, y]) => `<path d="M${x} ${y}h100v140h-100z" fill="#241c4c" ${pen(8, '#f4dcc0')}/>`)
      .join(''),
    `${glow(380, 1030, 260, '#ffcf7a', 0.9)}`,
    `<g transform="translate(330 960)">${through(
      100,
      140,
      stack(
        flood(100, 140, '#ffe9a8', '#ffcf7a'),
        closeUp('lira', { ...team, look: { pitch: -14 }, at: [50, 84], head: 74 }),
      ),
      fill => `<path d="M0 0h100v140h-100z" fill="${fill}" ${pen(8, '#f4dcc0')}/>`,
    )}</g>`,
    at(232, 424, cat(), 0.3),
    `<path d="M-10 1300H760V${HIGH}H-10z" fill="#2a2658"/><path d="M0 1300H750" ${pen(10, '#4a4488')}/>`,
    `<path d="M330 1300L250 ${HIGH}H560L430 1300z" fill="#ffdf9a" fill-opacity=".22"/>`,
  );

const show = (width: number, height: number, from: string, to: string, seed: number): Drawing =>
  stack(
    flood(width, height, from, to, 20),
    focusLines(width, height, [width / 2, height * 0.55], '#fff3c0', 0.7, seed),
  );

const stageLight = (width: number, height: number): Drawing =>
  stack(
    flood(width, height, '#16123f', '#3a2f88'),
    beams(
      height,
      '#9fb8ff',
      [0.1, 0.4, 0.66, 0.92].map(x => [width * x, width * x - 120, width * x + 50]),
      0.4,
    ),
  );

const narrow = (y: number, height: number, inside: Drawing, more: Shot = {}): Drawing =>
  shot(y, height, inside, { width: 672, ...more });
const inset = (y: number, height: number, inside: Drawing, more: Shot = {}): Drawing =>
  shot(y, height, inside, { x: 34, ...more });

const kitchenLight = (height: number): Drawing =>
  stack(flood(700, height, '#5a3f6c', '#b8745c'), glow(350, 60, 460, '#ffdf9a', 0.7));

/** The five of them round one table, as one sits after the third defeat. */
const supper = (): Drawing =>
  stack(
    kitchenLight(600),
    person('jory', { stance: 'eating', furniture: false, mood: 'hurt', at: [96, 740], height: 640 }),
    person('ostan', { stance: 'eating', furniture: false, at: [250, 720], height: 640 }),
    person('dorin', {
      ...team,
      stance: 'eating',
      furniture: false,
      facing: 'left',
      mood: 'hurt',
      at: [606, 740],
      height: 590,
    }),
    person('fenno', {
      stance: 'eating',
      furniture: false,
      facing: 'left',
      mood: 'hurt',
      at: [470, 720],
      height: 620,
    }),
    `<path d="M-20 470H720V520H-20z" fill="#e8b888" ${pen(8)}/><path d="M-20 520H720V620H-20z" fill="#a8704c"/>`,
    [120, 290, 440, 600].map(x => at(x, 472, bowl('#fff6e8'), 3.2)).join(''),
    at(240, 150, steam(240, 260, 0.4)),
    at(350, 474, cat(), 0.44),
  );

export const season: Catalogue = {
  [seven('mainbg1')]: view(750, HIGH, hall),
  [seven('mainbg2')]: view(750, HIGH, house),

  // He praises them, and they lose.
  [seven('tiao1')]: strip(700, 1478, () => [
    shot(
      40,
      392,
      stack(
        show(700, 392, '#ff7a4a', '#ffd24a', 5),
        person('kexa', {
          stance: 'cheering',
          mood: 'joking',
          at: [350, 860],
          height: 840,
          bottom: 400,
          light,
        }),
        at(600, 396, microphone(), 1),
      ),
      { bottom: [0, -26] },
    ),
    shot(
      640,
      256,
      stack(
        stageLight(700, 256),
        at(350, 92, board('V.O.R.X', '失败', '#ff5a5a', 0.74)),
        (
          [
            ['jory', 70],
            ['fenno', 190],
            ['dorin', 510],
            ['ostan', 630],
          ] as const
        )
          .map(([who, x]) =>
            person(who, { ...dressed(who), stance: 'away', at: [x, 500], height: 340, bottom: 262, light }),
          )
          .join(''),
      ),
      { top: [0, 20] },
    ),
    shot(
      1076,
      396,
      stack(
        flood(700, 400, '#2a2a6c', '#5a4a8c'),
        at(350, 104, board('三场', '0 : 3', '#ff5a5a', 0.72)),
        person('kexa', {
          stance: 'slumped',
          furniture: false,
          facing: 'right',
          at: [330, 590],
          height: 620,
          bottom: 400,
        }),
        desk(346, 700),
        at(620, 350, microphone(), 0.9, 64),
      ),
    ),
  ]),

  // Nobody says anything; somebody blinks.
  [seven('tiao2_1')]: strip(700, 700, () => [
    shot(
      20,
      660,
      stack(
        place('homeStreet', { width: 700, height: 660, time: 'night', at: [620, 900], zoom: 1.2 }),
        dim(700, 660, 0.25, '#101848'),
        ['ostan', 'jory', 'fenno', 'dorin']
          .map((who, i) =>
            person(who as 'jory', {
              ...dressed(who),
              stance: 'walking',
              facing: 'right',
              look: { pitch: -24 },
              at: [610 - i * 132, 628],
              metre: 190,
              light: 'night',
            }),
          )
          .join(''),
        person('lira', { ...team, stance: 'away', at: [100, 650], metre: 206, light: 'night' }),
      ),
      { bottom: [0, 20] },
    ),
  ]),
  [seven('tiao2_2')]: strip(700, 540, () => [
    shot(
      10,
      510,
      stack(
        flood(700, 510, '#141038', '#2f3a7c'),
        glow(470, 250, 380, '#7fc4ff', 0.7),
        person('lira', {
          ...team,
          stance: 'typing',
          facing: 'right',
          at: [300, 620],
          height: 640,
          bottom: 520,
          light: 'screen',
        }),
        at(112, 500, cat(true), 0.62),
        words('03:12', 600, 96, 64, '#bfe0ff'),
      ),
    ),
  ]),
  [seven('tiao2_3')]: strip(700, 880, () => [
    shot(
      10,
      850,
      stack(
        nightSky(700, 850),
        stars(700, 300, 26, 4),
        `<path d="M60 90H640V850H60z" fill="#3a3470"/><path d="M40 70H660V100H40z" fill="#544a94"/>`,
        at(
          152,
          170,
          litWindow(
            person('halden', {
              wearing: 'private',
              stance: 'holding',
              facing: 'left',
              mood: 'moved',
              at: [132, 740],
              height: 690,
              light: 'lamp',
            }),
          ),
          1.32,
        ),
        at(474, 590, lamp(), 0.62),
        at(596, 150, soundWord('咔嗒', 76, { tilt: 8 })),
        at(98, 760, soundWord('咔嗒', 66, { tilt: -10 })),
      ),
      { top: [0, 26] },
    ),
  ]),

  // Noodles, a cat, and who is to blame.
  [seven('tiao3_1')]: strip(768, 650, () => [inset(20, 600, supper())]),
  [seven('tiao3_2')]: strip(768, 960, () => [
    inset(
      256,
      392,
      stack(
        kitchenLight(392),
        closeUp('fenno', { mood: 'hurt', look: { yaw: 20 }, at: [190, 220], head: 300 }),
        closeUp('lira', { ...team, mood: 'hurt', look: { yaw: -16, pitch: -10 }, at: [520, 226], head: 300 }),
      ),
      { top: [0, 24] },
    ),
    inset(
      816,
      130,
      stack(
        flood(700, 130, '#c88a5c', '#8a5a4c'),
        [90, 230, 370, 510, 640].map(x => at(x, 118, bowl('#fff6e8'), 3.4)).join(''),
      ),
    ),
  ]),
  [seven('tiao3_3')]: strip(768, 1190, () => [
    inset(
      276,
      326,
      stack(
        show(700, 326, '#ff8a5a', '#ffe08a', 7),
        person('dorin', {
          ...team,
          stance: 'cheering',
          mood: 'angry',
          at: [350, 760],
          height: 720,
          bottom: 334,
        }),
      ),
      { bottom: [0, -20] },
    ),
    inset(
      778,
      400,
      stack(
        flood(700, 400, '#ffd98a', '#ff9a6a'),
        glow(350, 210, 300, '#ffffff', 0.8),
        closeHand('ostan', { hold: 'fist', wrist: [20, 60], angle: 24, long: 290 }),
        closeHand('fenno', { hold: 'fist', wrist: [690, 50], angle: 156, long: 290 }),
        closeHand('dorin', { ...team, hold: 'fist', wrist: [50, 390], angle: -32, long: 280 }),
        closeHand('jory', { hold: 'fist', wrist: [670, 400], angle: -148, long: 290 }),
        closeHand('lira', { hold: 'fist', wrist: [350, 430], angle: -90, long: 260 }),
        // He counts as well.
        `<path d="M326 -10H374V104Q350 136 326 104z" fill="#98a4c6" ${pen(7, '#2a2648')}/><path d="M320 84Q350 70 380 84V112Q350 146 320 112z" fill="#f6f2ff" ${pen(6, '#2a2648')}/>`,
      ),
    ),
  ]),

  // He praises the others.
  [seven('tiao4_1')]: strip(672, 930, () => [
    narrow(
      80,
      506,
      stack(
        stageLight(672, 506),
        person('kexa', {
          stance: 'pointing',
          facing: 'left',
          mood: 'angry',
          at: [400, 1010],
          height: 950,
          bottom: 514,
          light,
        }),
      ),
      { bottom: [0, -24] },
    ),
    narrow(752, 172, stack(stageLight(672, 172), at(336, 62, board('', '胜利', '#7fe0a0', 0.86)))),
  ]),
  [seven('tiao4_2')]: strip(672, 808, () => [
    narrow(
      10,
      276,
      stack(
        flood(672, 296, '#ff6a4a', '#ffb84a'),
        streaks(672, 296, '#fff3c0'),
        closeUp('lira', { ...team, mood: 'angry', look: { yaw: 24 }, at: [336, 134], head: 250 }),
      ),
    ),
    narrow(
      520,
      280,
      stack(
        flood(672, 280, '#1c2a5c', '#2f5f8c'),
        [0, 1, 2, 3, 4, 5, 6, 7]
          .map(i => {
            const hasWon = i > 2;
            const colour = hasWon ? '#7fe0a0' : '#ff7a6a';
            return stack(
              `<circle cx="${60 + i * 79}" cy="150" r="34" fill="${hasWon ? '#1f5f4c' : '#5c2a3c'}" ${pen(6, colour)}/>`,
              words(hasWon ? '胜' : '负', 60 + i * 79, 166, 42, colour),
            );
          })
          .join(''),
        words('V.O.R.X', 336, 76, 52, '#ffffff'),
        words('八月 ———— 九月', 336, 244, 36, '#9fc4e8'),
      ),
    ),
  ]),
  [seven('tiao4_3')]: strip(672, 660, () => [
    narrow(
      306,
      344,
      stack(
        stageLight(672, 344),
        (
          [
            ['fenno', 118, -8],
            ['jory', 336, 0],
            ['dorin', 552, 8],
          ] as const
        )
          .map(([who, x, tilt]) =>
            stack(
              closeUp(who, { ...dressed(who), mood: 'afraid', look: { tilt }, at: [x, 150], head: 210 }),
              closeHand(who, { ...dressed(who), hold: 'hush', wrist: [x + 6, 352], angle: -90, long: 156 }),
            ),
          )
          .join(''),
      ),
    ),
  ]),

  // He holds his tongue with both hands.
  [seven('tiao5_1')]: strip(672, 1040, () => [
    narrow(
      10,
      380,
      stack(
        stageLight(672, 380),
        audience(672, [[330, 0.6, 5]], 'away'),
        at(336, 130, board('半决赛', 'V.O.R.X', '#ffd24a', 0.94)),
      ),
    ),
    narrow(
      576,
      400,
      stack(
        show(672, 400, '#5a4ac0', '#c08aff', 9),
        closeUp('kexa', { mood: 'surprised', at: [336, 176], head: 330 }),
        closeHand('kexa', { hold: 'cover', wrist: [90, 430], angle: -38, long: 270 }),
        closeHand('kexa', { hold: 'cover', wrist: [582, 430], angle: -142, long: 270 }),
      ),
      { top: [0, 20] },
    ),
  ]),
  [seven('tiao5_2')]: strip(672, 1770, () => [
    narrow(
      130,
      286,
      stack(
        flood(672, 286, '#ff5a3a', '#ffd24a', 90),
        streaks(672, 286, '#ffffff'),
        closeHand('lira', { hold: 'typing', wrist: [120, 250], angle: -24, long: 300 }),
        at(
          470,
          130,
          `<path d="M-90 -60H90L110 70H-110z" fill="#f4f0ff" ${pen(8)}/>${words('W', 0, 34, 110, '#e4503a')}`,
        ),
      ),
    ),
    narrow(
      640,
      500,
      stack(
        stageLight(672, 500),
        flurry({ width: 672, height: 500, bit: paper, colours: CONFETTI, count: 60, size: 14, seed: 5 }),
        person('ostan', { stance: 'standing', at: [560, 520], metre: 200, light }),
        person('jory', { stance: 'jumping', mood: 'joking', at: [112, 470], metre: 200, light }),
        person('fenno', { stance: 'cheering', mood: 'joking', at: [444, 510], metre: 200, light }),
        person('dorin', {
          ...team,
          stance: 'jumping',
          mood: 'joking',
          facing: 'left',
          at: [236, 480],
          metre: 200,
          light,
        }),
        person('lira', { ...team, stance: 'cheering', mood: 'joking', at: [336, 520], metre: 206, light }),
      ),
      { top: [0, 24] },
    ),
    // Meanwhile, in Chengdu.
    narrow(
      1290,
      470,
      stack(
        flood(672, 470, '#2a2a5c', '#8a5a6c'),
        glow(230, 200, 330, '#ffdf9a', 0.8),
        `<path d="M-20 330H700V380H-20z" fill="#c8905c" ${pen(8)}/><path d="M-20 380H700V480H-20z" fill="#8a5a40"/>`,
        at(220, 276, thermos(), 1.1),
        at(
          470,
          290,
          `<path d="M-150 -76H150V70H-150z" fill="#ffe9c8" ${pen(7)}/><path d="M-150 -76H150V-40H-150z" fill="#5f9cd0"/>${words('成都 至 上海', 0, 10, 44, '#3a2340')}${words('今晚，餐车', 0, 54, 34, '#8a6a54')}`,
          1,
          -5,
        ),
      ),
    ),
  ]),

  ...spoken('pack/chapter11/bg_7', {
    POP02: { tail: 'up-right' },
    POP04: { tail: 'up-right' },
    POP06: { tail: 'up-right' },
    POP07: { tail: 'right' },
    POP08: { tail: 'left' },
    POP09: { tail: 'right' },
    POP11: { tail: 'up-right', line: 12 },
    POP12: { tail: 'none', line: 12 },
    POP14: { tail: 'up-right', line: 12 },
    POP15: { tail: 'none', line: 12 },
    POP16: { tail: 'none' },
  }),
};
