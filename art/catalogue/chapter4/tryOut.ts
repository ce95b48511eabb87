/** Two years ago, first half: two friends, one chair, and forty-one minutes. */
import { focusLines, sparks, streaks } from '#art/kit/effects/lines';
import { dots, flowers } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { houses } from '#art/kit/outdoors/houses';
import { nightSky, stars } from '#art/kit/outdoors/sky';
import { streetLamp } from '#art/kit/outdoors/street';
import { shot, strip } from '#art/kit/panel';
import { audience } from '#art/kit/people/audience';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { together } from '#art/kit/people/together';
import { scenery } from '#art/kit/places/place';
import { monitor } from '#art/kit/players';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { playersChair } from '#art/kit/things/computers';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';

const HIGH = 1624;
export const tessel = scenery('cafe', 'night');
/** What she wore when she was eighteen. */
export const eighteen = { wearing: 'dress' } as const;
const warm = { light: 'lamp' } as const;
const file = (name: string): string => `pack/chapter4/bg_3/man1/${name}.png`;

/** Two of them come in one packet. */
export const charm = (): Drawing =>
  `<path d="M0 -150V-44" stroke="#fff0d0" stroke-width="7"/><path d="M0 -52L15 -17L53 -15L23 9L33 46L0 26L-33 46L-23 9L-53 -15L-15 -17z" fill="#ffd24a" ${pen(6)}/><circle cx="-9" cy="-3" r="5" fill="#20142e"/><circle cx="11" cy="-3" r="5" fill="#20142e"/><path d="M-6 12q7 7 14 0" fill="none" ${pen(4)}/>`;

const underTheLamp = (): Drawing =>
  stack(
    nightSky(750, HIGH, '#c0708c'),
    stars(750, 700, 44, 7),
    at(0, 900, houses(750, 500, '#3d3a84', '#ffd98a', 14, 0.4)),
    '<path d="M0 1380H750V1624H0z" fill="#3a3468"/><path d="M0 1380H750v12H0z" fill="#6a5a94"/>',
    at(150, 1400, streetLamp(), 2.6),
    glow(400, 760, 620, '#ffd98a', 0.75),
    '<ellipse cx="400" cy="1400" rx="330" ry="40" fill="#ffd98a" fill-opacity=".35"/>',
    person('lira', {
      ...eighteen,
      stance: 'standing',
      facing: 'right',
      mood: 'smile',
      look: { yaw: -34 },
      eyes: 'ahead',
      at: [270, 1400],
      height: 700,
      ...warm,
    }),
  );

const examRoom = (): Drawing =>
  stack(
    tessel(750, HIGH, [1353, 812], 1.02),
    at(
      375,
      330,
      `<path d="M-330 -96H330V96H-330z" fill="#2a3566" ${pen(8)}/>${words('KORVA 选拔赛', 0, 6, 78, '#8fe0ff')}${words('只招一人', 0, 70, 46, '#ffd98a')}`,
      1,
      -2,
    ),
    audience(
      750,
      [
        [1180, 0.62, 6],
        [1340, 0.85, 5],
        [1540, 1.1, 4],
      ],
      'away',
    ),
  );

const strips: Catalogue = {
  // 103: one charm each.
  [file('long1')]: strip(750, 1531, () => [
    shot(
      40,
      800,
      stack(
        flood(700, 800, '#4a3a86', '#ff9a7a'),
        glow(350, 160, 520, '#ffe0a0', 0.85),
        closeUp('mirela', {
          mood: 'smile',
          look: { yaw: -26, tilt: 8 },
          eyes: 'ahead',
          at: [500, 420],
          head: 470,
          ...warm,
        }),
        closeUp('lira', {
          ...eighteen,
          mood: 'joking',
          look: { yaw: 24, tilt: -8 },
          eyes: 'ahead',
          at: [200, 470],
          head: 440,
          ...warm,
        }),
      ),
      { x: 25, bottom: [0, 40] },
    ),
    shot(
      880,
      630,
      stack(
        flood(700, 660, '#2c2462', '#a85a8a'),
        dots(700, '#ffd98a', 620, 60, { strength: 0.25 }),
        closeHand('lira', { ...eighteen, hold: 'pinch', wrist: [130, 262], angle: 22, long: 190, ...warm }),
        closeHand('mirela', { hold: 'pinch', wrist: [700, 232], angle: 158, long: 190, ...warm }),
        at(282, 446, charm(), 1.25),
        at(588, 449, charm(), 1.25),
      ),
      { x: 25, top: [0, 40] },
    ),
  ]),
  // 107: “Two of you?”
  [file('long2_1')]: strip(700, 1499, () => [
    shot(
      30,
      590,
      stack(
        tessel(700, 620, [1353, 900], 1.25),
        together('pulling', {
          who: ['mirela', 'lira'],
          wearing: [undefined, 'dress'],
          moods: ['smile', 'surprised'],
          at: [470, 590],
          height: 480,
          ...warm,
        }),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      640,
      700,
      stack(
        flood(700, 700, '#5fb8d8', '#d8f4f0', 20),
        dots(700, '#ffffff', 60, 700, { strength: 0.4 }),
        at(540, 610, playersChair('#ff7f6a'), 3.4),
      ),
      {},
    ),
    shot(
      1360,
      136,
      stack(
        flood(700, 136, '#ffd98a', '#ff9a6a'),
        closeUp('lira', { ...eighteen, mood: { open: 1.1 }, look: { yaw: -10 }, at: [170, 52], head: 290 }),
        closeUp('mirela', { mood: { open: 1.1 }, look: { yaw: 10 }, at: [600, 50], head: 290 }),
      ),
    ),
  ]),
  [file('long2_2')]: strip(700, 1654, () => [
    shot(
      20,
      390,
      stack(
        flood(700, 410, '#bfe8ee', '#7fc4d8', 20),
        closeUp('jory', { mood: 'afraid', look: { yaw: 14, pitch: -14 }, at: [545, 180], head: 330 }),
        at(
          250,
          300,
          `<path d="M-130 -90L0 -70L130 -90V70L0 90L-130 70z" fill="#fffaf2" ${pen(6)}/><path d="M0 -70V90" ${pen(5)}/>${words('规定', -66, 4, 46, '#b8304a', 'transform="rotate(6)"')}${words('？', 66, 16, 70, '#8a7a9c')}`,
          1,
          -6,
        ),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      440,
      570,
      stack(
        tessel(700, 600, [700, 980], 1.3),
        person('lira', {
          ...eighteen,
          stance: 'typing',
          mood: 'smile',
          eyes: 'ahead',
          at: [300, 590],
          metre: 340,
          ...warm,
        }),
        person('mirela', { stance: 'hip', mood: 'joking', at: [560, 620], metre: 320, ...warm }),
      ),
      { top: [0, 20] },
    ),
    shot(
      1040,
      590,
      stack(
        flood(700, 590, '#ffe0a8', '#ff9a8a', 20),
        flowers(
          [
            [90, 90, 60],
            [620, 480, 80],
            [330, 60, 40],
          ],
          '#ffffff',
        ),
        closeUp('lira', {
          ...eighteen,
          mood: { brow: 0.5 },
          look: { yaw: -30 },
          eyes: 'ahead',
          facing: 'right',
          at: [170, 370],
          head: 330,
        }),
        closeUp('mirela', {
          mood: 'joking',
          look: { yaw: 24, tilt: 5 },
          eyes: 'ahead',
          at: [500, 270],
          head: 390,
        }),
      ),
    ),
  ]),
  // 108: one plays, the other one keeps watch on her left.
  [file('long3')]: strip(700, 2275, () => [
    shot(5, 600, stack(flood(700, 600, '#3a2f70', '#d8607a', 20), glow(350, 260, 420, '#ffd98a', 0.6)), {}),
    shot(625, 550, stack(flood(700, 550, '#ffd98a', '#ff8a5a', 20), streaks(700, 550, '#ffffff', 0, 18)), {}),
    shot(
      1200,
      1050,
      stack(
        tessel(700, 1050, [1353, 760], 1.15),
        dim(700, 1050, 0.25, '#1a1240'),
        at(150, 230, monitor(400, 240, battlefield(400, 240, '', ''))),
        person('lira', { ...eighteen, stance: 'atDeskBehind', at: [330, 950], metre: 400, light: 'screen' }),
        person('mirela', { stance: 'standing', seen: 'back', at: [130, 980], metre: 400, light: 'screen' }),
      ),
    ),
  ]),
  // 109: “Back!”
  [file('long4')]: strip(700, 1624, () => [
    shot(
      20,
      780,
      stack(
        flood(700, 820, '#1c2a6a', '#6a5ab8'),
        focusLines(700, 820, [330, 430], '#8fe0ff', 0.7),
        closeUp('mirela', {
          mood: { open: 1.1, gape: 0.9, brow: -0.2 },
          look: { yaw: -34 },
          eyes: 'ahead',
          facing: 'right',
          at: [180, 370],
          head: 400,
          light: 'screen',
        }),
        closeUp('lira', {
          ...eighteen,
          mood: { open: 0.9, brow: -0.3 },
          look: { yaw: 6, pitch: -4 },
          eyes: 'ahead',
          at: [500, 650],
          head: 380,
          light: 'screen',
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(830, 620, stack(flood(700, 650, '#ff6a4a', '#ffd24a'), streaks(700, 650, '#ffffff', -30, 50)), {
      top: [0, 30],
    }),
  ]),
  // 110: forty minutes; her friend goes to listen at a door.
  [file('long5_1')]: strip(700, 1005, () => [
    shot(
      10,
      510,
      stack(
        tessel(700, 530, [1353, 820], 1.6),
        person('lira', {
          ...eighteen,
          stance: 'typing',
          facing: 'right',
          mood: { brow: -0.3 },
          eyes: 'ahead',
          at: [200, 600],
          metre: 340,
          light: 'screen',
        }),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      550,
      440,
      stack(
        flood(700, 460, '#d8e0ea', '#8a9ab8'),
        closeUp('staff', {
          mood: { squint: 0.8, brow: 0.6, smile: -0.3 },
          look: { yaw: 16, pitch: -8, tilt: 5 },
          at: [470, 240],
          head: 400,
        }),
        at(150, 320, words('41:00', 0, 0, 92, '#2a3566')),
      ),
      { top: [0, 20] },
    ),
  ]),
  [file('long5_2')]: strip(700, 1375, () => [
    shot(
      20,
      450,
      stack(
        flood(700, 450, '#ffe0b8', '#e88a8a', 20),
        closeUp('mirela', {
          mood: { open: 1, brow: 0.4 },
          look: { yaw: -40 },
          eyes: 'ahead',
          facing: 'right',
          at: [480, 260],
          head: 390,
          ...warm,
        }),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      500,
      400,
      stack(
        tessel(700, 420, [2050, 900], 1.4),
        person('mirela', {
          stance: 'running',
          facing: 'right',
          mood: 'smile',
          look: { yaw: 44 },
          at: [440, 400],
          metre: 205,
          ...warm,
        }),
      ),
      { top: [0, 20] },
    ),
    // Nobody stands there.
    shot(
      930,
      430,
      stack(
        flood(700, 430, '#141a44', '#3a4a8a'),
        glow(120, 230, 280, '#8fa8ff', 0.35),
        closeUp('lira', {
          ...eighteen,
          mood: { open: 1.15, brow: 0.5 },
          look: { yaw: 58 },
          eyes: 'ahead',
          at: [500, 240],
          head: 400,
          light: 'screen',
        }),
      ),
    ),
  ]),
  // 111: four seconds, a victory, and what is said behind a door.
  [file('long6_1')]: strip(700, 1346, () => [
    shot(
      20,
      610,
      stack(
        flood(700, 640, '#10143a', '#4a5aa8'),
        closeUp('lira', {
          ...eighteen,
          mood: { open: 1.2 },
          look: { yaw: 34 },
          eyes: 'ahead',
          at: [330, 320],
          head: 1150,
          light: 'screen',
        }),
        [0, 1, 2, 3]
          .map(
            i =>
              `<circle cx="${520 + i * 46}" cy="570" r="15" fill="${i < 4 ? '#ffd98a' : 'none'}" stroke="#ffd98a" stroke-width="5"/>`,
          )
          .join(''),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      660,
      686,
      stack(
        flood(700, 700, '#ffb03a', '#ff5a4a'),
        focusLines(700, 700, [520, 420], '#fff3c8', 0.6),
        at(150, 140, soundWord('胜利！', 96, { tilt: -8 })),
        closeUp('staff', {
          mood: 'surprised',
          look: { yaw: -26 },
          eyes: 'ahead',
          facing: 'right',
          at: [160, 440],
          head: 300,
        }),
      ),
      { top: [0, 20] },
    ),
  ]),
  [file('long6_2')]: strip(700, 854, () => [
    shot(0, 190, stack(flood(700, 190, '#ff5a4a', '#d83a5a'), audience(700, [[90, 0.6, 6]], 'wow'))),
    // A door, ajar, and light behind it.
    shot(
      220,
      620,
      stack(
        flood(700, 620, '#1a1436', '#3a2c5a'),
        '<path d="M0 0H330V620H0z" fill="#5a4468"/><path d="M40 40H290V580H40z" fill="none" stroke="#3a2c4a" stroke-width="10"/><circle cx="286" cy="330" r="16" fill="#ffd98a"/>',
        glow(370, 300, 330, '#ffe0a0', 0.8),
        '<path d="M330 0H396V620H330z" fill="#ffe9b8"/>',
      ),
    ),
  ]),
  // 112: the wrong room.
  [file('long7_1')]: strip(750, 1048, () => [
    shot(
      10,
      620,
      stack(
        tessel(700, 650, [900, 900], 1.5),
        closeUp('staff', {
          mood: { brow: 0.8, open: 1.1 },
          look: { yaw: -30 },
          eyes: 'ahead',
          facing: 'right',
          at: [130, 330],
          head: 330,
          ...warm,
        }),
        at(
          230,
          520,
          `<path d="M-110 -60H120L140 60H-130z" fill="#fffaf2" ${pen(6)}/>${words('五号机', 0, 14, 44, '#2a3566')}`,
        ),
      ),
      { x: 25, bottom: [0, 20] },
    ),
    shot(
      660,
      376,
      stack(
        flood(700, 400, '#3a4468', '#8a94b8'),
        '<path d="M0 300H700V400H0z" fill="#2c3454"/><path d="M70 60H260V300H70z" fill="#5a648a"/><circle cx="240" cy="190" r="9" fill="#ffd98a"/>',
        words('包间', 166, 130, 44, '#ffffff'),
        person('lira', { ...eighteen, stance: 'thinking', mood: 'afraid', at: [610, 370], metre: 180 }),
      ),
      { x: 25, top: [0, 20] },
    ),
  ]),
  [file('long7_2')]: strip(750, 1463, () => [
    shot(10, 700, stack(tessel(700, 720, [2000, 860], 1.6), streaks(700, 720, '#ffffff', 0, 14)), { x: 25 }),
    shot(
      740,
      700,
      stack(
        tessel(700, 700, [1353, 860], 1.35),
        dim(700, 700, 0.35, '#1a1240'),
        glow(470, 260, 330, '#ffe0a0', 0.7),
        person('mirela', { stance: 'atDeskBehind', at: [470, 640], metre: 330, ...warm }),
        closeUp('lira', { ...eighteen, seen: 'back', at: [130, 540], head: 430 }),
      ),
      { x: 25 },
    ),
  ]),
};

/** Who comes into those panels. */
const figures: Catalogue = {
  [file('bg1_1')]: picture(400, 780, () =>
    person('mirela', {
      stance: 'waving',
      mood: 'smile',
      look: { yaw: 30 },
      eyes: 'ahead',
      at: [180, 757],
      height: 740,
      ...warm,
    }),
  ),
  [file('star1')]: picture(240, 240, () => at(120, 120, sparks(110, '#fff0a0', 14, 3))),
  [file('star2')]: picture(240, 240, () => at(120, 120, sparks(110, '#ffffff', 14, 8))),
  [file('bg2_1')]: picture(690, 536, () =>
    person('jory', { stance: 'shy', mood: 'afraid', at: [250, 1160], height: 990, facing: 'right' }),
  ),
  [file('bg3_8')]: picture(420, 560, () =>
    closeUp('lira', {
      ...eighteen,
      mood: 'smile',
      look: { yaw: -30 },
      eyes: 'ahead',
      facing: 'right',
      at: [200, 250],
      head: 400,
      bottom: 560,
      ...warm,
    }),
  ),
  [file('bg3_5')]: picture(290, 385, () =>
    closeUp('mirela', {
      mood: 'smile',
      look: { yaw: 30 },
      eyes: 'ahead',
      at: [150, 170],
      head: 290,
      bottom: 385,
      ...warm,
    }),
  ),
  [file('bg3_9')]: picture(688, 550, () =>
    closeUp('lira', {
      ...eighteen,
      mood: 'joking',
      look: { yaw: -14 },
      at: [470, 290],
      head: 470,
      bottom: 550,
      ...warm,
    }),
  ),
  [file('bg3_7')]: picture(340, 365, () =>
    closeUp('ostan', {
      mood: { brow: 0.2 },
      look: { yaw: 18 },
      at: [180, 160],
      head: 270,
      bottom: 365,
      light: 'screen',
    }),
  ),
  [file('long4_1')]: picture(490, 605, () =>
    closeUp('mirela', {
      mood: { open: 1.2, gape: 1, brow: -0.3 },
      look: { yaw: 24 },
      eyes: 'ahead',
      at: [260, 290],
      head: 470,
      bottom: 605,
      ...warm,
    }),
  ),
  [file('bg5_1')]: picture(260, 290, () =>
    closeUp('staff', {
      mood: { open: 1.2, brow: 0.9 },
      look: { yaw: 34 },
      eyes: 'ahead',
      at: [140, 130],
      head: 230,
      bottom: 290,
      light: 'screen',
    }),
  ),
  [file('bg6_2')]: picture(330, 660, () =>
    person('lira', { ...eighteen, stance: 'cheering', mood: 'joking', at: [160, 650], height: 560, ...warm }),
  ),
  [file('bg6_1')]: picture(190, 330, () =>
    closeUp('mirela', {
      mood: 'hurt',
      look: { yaw: 62 },
      eyes: 'ahead',
      at: [100, 140],
      head: 250,
      bottom: 330,
      light: 'lamp',
    }),
  ),
  [file('bg7_3')]: picture(386, 690, () =>
    stack(
      at(236, 690, playersChair('#ff7f6a'), 4.3),
      person('mirela', {
        stance: 'armchair',
        mood: { open: 0.7, frown: -0.4 },
        look: { yaw: 30, pitch: -8 },
        eyes: 'ahead',
        at: [200, 760],
        height: 900,
        furniture: false,
        ...warm,
      }),
    ),
  ),
  [file('bg7_2')]: picture(742, 690, () =>
    person('lira', {
      ...eighteen,
      stance: 'running',
      mood: 'afraid',
      eyes: 'ahead',
      at: [400, 960],
      height: 900,
      ...warm,
    }),
  ),
};

const pages: Catalogue = {
  [file('mainbg1')]: view(750, HIGH, underTheLamp),
  [file('mainbg2')]: view(750, HIGH, examRoom),
};

export const tryOut: Catalogue = { ...strips, ...figures, ...pages };
