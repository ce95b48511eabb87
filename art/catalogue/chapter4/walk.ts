/** Episode 1's comic: he carries six keyboards and praises the wrong person. */
import { spoken } from '#art/catalogue/bubbles';
import { focusLines, lightning, streaks } from '#art/kit/effects/lines';
import { dots, flowers } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { shot, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';

const street = scenery('shoppingStreet', 'day');
const modern = { wearing: 'modern' } as const;
const flat = { open: 0.62, squint: 0.3, brow: -0.25, smile: -0.2 };
const red = { blush: 1 };

/** What she has been thinking of since yesterday: somebody with beautiful steps. */
const herSteps = (): Drawing =>
  stack(
    person('mirela', { stance: 'walking', mood: 'smile', at: [0, 150], metre: 150 }),
    flowers(
      [
        [-90, -70, 40],
        [96, -90, 52],
        [-70, 90, 30],
        [104, 70, 36],
      ],
      '#ff8ab0',
    ),
  );

const vinegar = (): Drawing =>
  `<path d="M-26 -150h52v46q34 20 34 60v190h-120v-190q0 -40 34 -60z" fill="#4a1f2a" ${pen(6)}/><path d="M-30 -176h60v32h-60z" fill="#e8463a" ${pen(6)}/><path d="M-52 -20h104v96h-104z" fill="#fff0d0" ${pen(5)}/>${words('陈醋', 0, 44, 44, '#b82c2c')}`;

const strips: Catalogue = {
  // 143: “Mirela has beautiful steps.”
  'pack/chapter4/bg_1/long1.png': strip(700, 1700, () => [
    shot(
      40,
      620,
      stack(
        street(700, 650, [1250, 900], 1.5),
        person('lira', {
          stance: 'walking',
          mood: flat,
          look: { yaw: -8 },
          at: [190, 880],
          metre: 370,
          light: 'day',
        }),
        person('varen', {
          ...modern,
          stance: 'box',
          mood: 'smile',
          at: [470, 900],
          metre: 380,
          light: 'day',
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      690,
      320,
      stack(
        flood(700, 350, '#ffe9c4', '#ffc9a0', 20),
        dots(700, '#f08a5a', 40, 350, { strength: 0.3 }),
        closeUp('lira', { mood: flat, look: { yaw: -18, pitch: -4 }, at: [440, 210], head: 400 }),
      ),
      { top: [0, 30] },
    ),
    shot(
      1040,
      640,
      stack(
        flood(700, 640, '#ffb98a', '#ff7f7a', 30),
        at(560, 150, herSteps(), 1, 6),
        closeUp('varen', {
          ...modern,
          mood: 'smile',
          look: { yaw: -28, pitch: 14 },
          eyes: 'ahead',
          at: [230, 210],
          head: 400,
        }),
      ),
    ),
  ]),
  // 144: she agrees, from farther and farther away.
  'pack/chapter4/bg_1/long2.png': strip(750, 1900, () => [
    shot(
      20,
      520,
      stack(
        street(700, 560, [900, 900], 1.4),
        person('varen', {
          ...modern,
          stance: 'box',
          mood: 'smile',
          facing: 'right',
          at: [180, 760],
          metre: 350,
          light: 'day',
        }),
        person('lira', {
          stance: 'striding',
          mood: flat,
          facing: 'right',
          at: [500, 520],
          metre: 225,
          light: 'day',
        }),
      ),
      { x: 25, bottom: [0, 40] },
    ),
    shot(
      570,
      470,
      stack(
        street(700, 510, [1650, 900], 1.25),
        person('lira', {
          stance: 'running',
          mood: 'angry',
          eyes: 'ahead',
          at: [210, 460],
          metre: 175,
          light: 'day',
        }),
        person('varen', {
          ...modern,
          stance: 'box',
          mood: { brow: 0.8 },
          at: [560, 640],
          metre: 270,
          light: 'day',
        }),
      ),
      { x: 25, top: [0, 40] },
    ),
    shot(
      1070,
      800,
      stack(
        flood(700, 800, '#ff8f5a', '#d83a4a', 60),
        focusLines(700, 800, [420, 320], '#ffd9a0', 0.7),
        closeUp('lira', {
          mood: 'angry',
          look: { yaw: 52, pitch: -4 },
          eyes: 'ahead',
          at: [430, 340],
          head: 560,
        }),
      ),
      { x: 25 },
    ),
  ]),
  // 161: nobody is after her.
  'pack/chapter4/bg_1/long3.png': strip(700, 1250, () => [
    shot(
      30,
      1190,
      stack(
        flood(700, 1240, '#ffcf6a', '#ff6a4a', 70),
        focusLines(700, 1240, [420, 470], '#fff6d8', 0.75),
        closeUp('lira', { mood: 'angry', look: { yaw: -30, tilt: -6 }, at: [420, 500], head: 720 }),
      ),
      { bottom: [0, 20], over: at(600, 110, soundWord('！', 190, { tilt: 12 })) },
    ),
  ]),
  // 162: keyboards are heavy, and they talk.
  'pack/chapter4/bg_1/long4.png': strip(750, 3000, () => [
    shot(
      60,
      760,
      stack(
        street(700, 800, [2050, 900], 1.5),
        person('varen', {
          ...modern,
          stance: 'box',
          mood: 'afraid',
          look: { tilt: 8 },
          at: [370, 1010],
          metre: 470,
          light: 'day',
        }),
      ),
      { x: 25, bottom: [0, 40] },
    ),
    shot(
      860,
      760,
      stack(
        flood(700, 760, '#ffd0a0', '#ff9a7a', 30),
        streaks(700, 760, '#ffffff', 0, 22),
        closeUp('lira', { mood: 'angry', look: { yaw: 40 }, eyes: 'ahead', at: [330, 400], head: 560 }),
      ),
      { x: 25, top: [0, 40] },
    ),
    shot(
      2600,
      380,
      stack(
        street(700, 380, [600, 760], 1.6),
        closeUp('lira', {
          mood: 'angry',
          look: { yaw: 24, pitch: 4 },
          at: [560, 190],
          head: 300,
          light: 'day',
        }),
      ),
      { x: 25, top: [0, 30] },
    ),
  ]),
  'pack/chapter4/bg_1/speedline.png': picture(750, 720, () =>
    stack(
      flood(750, 720, '#fff2d0', '#ffc27a'),
      streaks(750, 720, '#ff9a4a', 0, 60),
      streaks(750, 720, '#ffffff', 0, 40, 9),
    ),
  ),
  'pack/chapter4/bg_1/people2.png': picture(650, 480, () =>
    stack(
      person('varen', {
        ...modern,
        stance: 'running',
        facing: 'right',
        mood: 'afraid',
        eyes: 'ahead',
        at: [300, 450],
        height: 430,
      }),
      at(
        470,
        170,
        [0, 1, 2, 3]
          .map(i =>
            at(
              i * 34 - 60,
              i * -38 + 60,
              `<path d="M-80 -18h160v40h-160z" fill="${['#3a3f6a', '#e8eef4', '#d8456a', '#5fb8d8'][i]}" ${pen(5)}/><path d="M-70 -6h140M-70 8h140" stroke="#ffffff" stroke-opacity=".6" stroke-width="6" stroke-dasharray="9 5"/>`,
              1,
              i * 17 - 24,
            ),
          )
          .join(''),
      ),
      at(560, 70, soundWord('哐啷', 74, { tilt: 10 })),
    ),
  ),
  // 163: he has understood, and thunder agrees.
  'pack/chapter4/bg_1/long5.png': strip(700, 3400, () => [
    shot(
      20,
      420,
      stack(
        street(700, 450, [1400, 700], 2),
        closeUp('varen', {
          ...modern,
          mood: { open: 1.15, brow: 0.7 },
          look: { yaw: 10 },
          at: [480, 250],
          head: 420,
          light: 'day',
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      470,
      530,
      stack(
        flood(700, 560, '#231a4a', '#5a3a86', 80),
        glow(520, 240, 360, '#ffe9a0', 0.55),
        person('varen', {
          ...modern,
          stance: 'pointing',
          facing: 'right',
          mood: 'smile',
          at: [150, 530],
          metre: 180,
          light: 'night',
        }),
      ),
      { top: [0, 30] },
    ),
    shot(
      1030,
      420,
      stack(
        flood(700, 450, '#ffe0a0', '#ffb06a', 20),
        closeUp('varen', {
          ...modern,
          mood: 'smile',
          look: { yaw: 18, tilt: -5 },
          at: [460, 270],
          head: 380,
        }),
        at(
          130,
          300,
          `<path d="M-96 -120h192v240h-192z" fill="#c8402f" ${pen(7)}/><path d="M-70 -120v240" ${pen(5)}/>${words('词典', 12, 10, 62, '#ffe9b8')}`,
          1,
          -9,
        ),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      1480,
      240,
      stack(
        flood(700, 260, '#ff9a9a', '#ff5a6a'),
        focusLines(700, 260, [470, 130], '#ffe0d8', 0.6),
        closeUp('lira', {
          mood: { open: 1.2, brow: -0.2, gape: 0.8, ...red },
          look: { yaw: 12 },
          at: [470, 150],
          head: 330,
        }),
      ),
      { top: [0, 20] },
    ),
    shot(
      1750,
      470,
      stack(
        flood(700, 490, '#2c2452', '#6a4a86', 80),
        glow(250, 250, 330, '#ffe0a0', 0.7),
        closeUp('varen', {
          wearing: 'ice',
          mood: 'hurt',
          look: { yaw: -22, tilt: 9 },
          at: [250, 270],
          head: 360,
          light: 'lamp',
        }),
        at(500, 290, vinegar(), 0.95, 12),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      2250,
      360,
      stack(
        flood(700, 380, '#ffe6c8', '#ffc4a8', 20),
        closeUp('lira', {
          mood: { brow: 0.5, frown: -1, open: 1.1 },
          look: { yaw: 26, pitch: 4 },
          eyes: 'ahead',
          at: [470, 200],
          head: 400,
        }),
      ),
      { top: [0, 20] },
    ),
    shot(
      2640,
      740,
      stack(
        street(700, 740, [1900, 800], 1.7),
        dim(700, 740, 0.16, '#ff9a5a'),
        closeUp('lira', {
          mood: { open: 1.05, brow: 0.3, ...red },
          look: { yaw: -46, pitch: 10 },
          eyes: 'ahead',
          facing: 'right',
          at: [160, 330],
          head: 340,
          light: 'dusk',
        }),
        closeUp('varen', {
          ...modern,
          mood: { brow: 0.6, smile: 0.2 },
          look: { yaw: 44, pitch: -8 },
          eyes: 'ahead',
          at: [500, 250],
          head: 370,
          light: 'dusk',
        }),
      ),
    ),
  ]),
  'pack/chapter4/bg_1/shandian.png': picture(130, 440, () => at(60, 6, lightning(420), 0.98)),
  'pack/chapter4/bg_1/pepple1.png': picture(260, 420, () =>
    closeUp('lira', {
      mood: { open: 1.3, brow: 0.9, gape: 0.6 },
      look: { yaw: 34 },
      eyes: 'ahead',
      at: [130, 150],
      head: 270,
      light: 'night',
      bottom: 420,
    }),
  ),
  // 164: she is not angry, and says so twice.
  'pack/chapter4/bg_1/long6.png': strip(700, 2300, () => [
    shot(
      40,
      960,
      stack(
        street(700, 1000, [2250, 860], 1.6),
        person('lira', {
          stance: 'crossed',
          mood: { brow: -0.4, smile: -0.6, ...red },
          look: { yaw: -44, pitch: 8 },
          eyes: 'ahead',
          at: [370, 1380],
          metre: 760,
          light: 'dusk',
        }),
      ),
      { bottom: [0, 40] },
    ),
    shot(
      1040,
      900,
      stack(
        flood(700, 900, '#ffd4b8', '#ff8f8a', 70),
        closeUp('lira', {
          mood: { open: 0.9, brow: -0.3, smile: -0.5, ...red },
          look: { yaw: 0, pitch: -6 },
          at: [350, 520],
          head: 820,
        }),
      ),
      { top: [0, 40] },
    ),
    shot(
      1990,
      290,
      stack(
        street(700, 290, [700, 1080], 1.5),
        person('lira', { stance: 'standing', at: [250, 250], height: 900, light: 'dusk' }),
        person('varen', { ...modern, stance: 'standing', at: [430, 250], height: 960, light: 'dusk' }),
      ),
    ),
  ]),
};

const pages: Catalogue = {
  'pack/chapter4/bg_1/mainbg2.png': view(750, 1624, () =>
    stack(
      street(750, 1624, [1150, 812], 1.12),
      person('varen', {
        ...modern,
        stance: 'box',
        mood: { brow: 0.8 },
        at: [300, 1290],
        height: 540,
        light: 'day',
      }),
      person('lira', {
        stance: 'towardsUs',
        mood: 'angry',
        look: { yaw: -24 },
        at: [560, 1760],
        height: 1020,
        light: 'day',
      }),
    ),
  ),
};

const balloons = spoken('pack/chapter4/bg_1', {
  'pop-01': { tail: 'right' },
  'pop-02': { tail: 'right' },
  'pop-03': { tail: 'up-left' },
  'pop-04': { tail: 'left' },
  'pop-05': { tail: 'right' },
  'pop-06': { tail: 'up-left' },
  'pop-07': { tail: 'left' },
  'pop-08': { tail: 'up-right', mood: 'shout', size: 62 },
  'pop-09': { tail: 'left' },
  'pop-10': { tail: 'left', mood: 'shout' },
  'pop-11': { tail: 'left' },
  'pop-12': { tail: 'right', mood: 'shout' },
  'pop-13': { tail: 'right' },
  'pop-14': { tail: 'right' },
  'pop-15': { tail: 'right' },
  'pop-16': { tail: 'right' },
  'pop-17': { tail: 'left' },
  'pop-18': { tail: 'right' },
  'pop-19': { tail: 'up-right' },
  'pop-20': { tail: 'up-right' },
  'pop-21': { tail: 'left' },
  'pop-22': { tail: 'up-left', size: 52 },
  yue_pop: { tail: 'right', mood: 'shout' },
  dipop: { tail: 'left', mood: 'shout' },
});

export const walk: Catalogue = { ...strips, ...pages, ...balloons };
