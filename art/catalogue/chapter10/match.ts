/** The match: whoever stops is found, and whoever takes somebody along doesn't stop. */
import { comments } from '#art/catalogue/chapter5/things';
import { flame, focusLines, sparks, streaks } from '#art/kit/effects/lines';
import { dots, flowers, sparkle } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { framed, shot, strip } from '#art/kit/panel';
import { audience } from '#art/kit/people/audience';
import { closeUp, type PersonName, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { keyboard } from '#art/kit/things/desk';
import { arrow, longbow } from '#art/kit/things/fantasy';
import { mix, regrade } from '#art/kit/tone';
import { type Catalogue, type Drawing, picture } from '#art/picture';

const file = (name: string): string => `pack/chapter10/bg_3/${name}.png`;
const hall = scenery('campHall', 'day');
const late = scenery('campHall', 'night');
const city = scenery('gameCity', 'night');
const night = { light: 'night' } as const;
const bright = { light: 'screen' } as const;

/** The lamp that W leaves behind. Stands on 0, 0. */
const lamp = (size: number, isLit = true): Drawing =>
  at(
    0,
    0,
    stack(
      isLit ? glow(0, -60, 190, '#ffcf70', 0.95) : '',
      `<ellipse rx="46" ry="12" fill="#140c2c" fill-opacity=".5"/><path d="M-30 -8h60v-14h-60z M-24 -22L-30 -92H30L24 -22z M-34 -92H34L18 -118H-18z" fill="#6a4a8c" ${pen(5)}/><path d="M-17 -28L-21 -86H21L17 -28z" fill="${isLit ? '#fff0b0' : '#3a3058'}"/>${isLit ? '<path d="M0 -80q-16 24 0 44q16 -20 0 -44z" fill="#ff9a3a"/>' : ''}<path d="M-12 -118q12 -26 24 0" fill="none" ${pen(5)}/>`,
    ),
    size,
  );

/** A row of players that runs away from us: whoever is farther is smaller, and all eyes are at one height. */
const row = (names: readonly PersonName[], facing: 'left' | 'right', metre: number): Drawing =>
  names
    .map((who, i) => {
      const near = 0.8 ** i;
      const x = 560 - 470 * near;
      return person(who, {
        stance: 'typing',
        facing,
        mood: { open: 0.95, frown: 0.4 },
        at: [facing === 'right' ? x : 700 - x, 196 + metre * near * 1.16],
        metre: metre * near,
      });
    })
    .reverse()
    .join('');

/** Two rows of players, with a hall between them. */
const sitDown = strip(702, 1481, () => [
  shot(
    0,
    560,
    stack(
      hall(700, 600, [900, 900], 1.5),
      glow(350, 200, 420, '#ffe08a', 0.5),
      row(['lira', 'dorin', 'ivo', 'rik', 'rok'], 'right', 390),
    ),
    { bottom: [0, 40] },
  ),
  shot(
    620,
    470,
    stack(
      hall(700, 510, [1900, 900], 1.5),
      dim(700, 510, 0.22, '#5a1f4c'),
      row(['mirela', 'jory', 'ostan', 'gamer'], 'left', 350),
    ),
    { top: [0, 40], bottom: [40, 0] },
  ),
  // Neither of them looks at the screen.
  shot(
    1130,
    346,
    stack(
      flood(350, 400, '#ffd86a', '#ff9a4a', 20),
      `<path d="M350 0H700V400H310z" fill="#8a2a5c"/>`,
      closeUp('lira', {
        mood: { open: 0.9, frown: 0.4 },
        look: { yaw: -34 },
        eyes: 'ahead',
        at: [160, 190],
        head: 330,
      }),
      closeUp('mirela', {
        mood: { open: 0.85, frown: 0.3, smile: 0.2 },
        look: { yaw: 34 },
        eyes: 'ahead',
        at: [545, 190],
        head: 330,
      }),
      `<path d="M356 0L316 400" ${pen(9)}/>`,
    ),
    { top: [40, 0] },
  ),
]);

/** She leaves a light, goes, and stops for a moment. Somebody is already there. */
const firstClash = (): readonly Drawing[] => [
  framed(
    { x: 25, y: 20, width: 700, height: 640, bottom: [0, 40] },
    stack(
      city(700, 680, [900, 900], 1.3),
      at(150, 600, lamp(1.3)),
      person('varen', {
        wearing: 'game',
        stance: 'striding',
        facing: 'right',
        mood: { open: 0.95, smile: 0.3 },
        eyes: 'ahead',
        at: [420, 620],
        metre: 270,
        ...night,
      }),
      streaks(700, 680, '#ffd27a', 0, 16),
    ),
  ),
  framed(
    { x: 25, y: 730, width: 700, height: 560, top: [0, 40] },
    stack(
      flood(700, 600, '#16205c', '#3f78c0', 20),
      closeUp('lira', {
        mood: { open: 1.05, brow: 0.3 },
        look: { yaw: 32 },
        eyes: 'ahead',
        at: [430, 300],
        head: 470,
        ...bright,
      }),
      [60, 130, 200].map(x => `<circle cx="${x}" cy="240" r="19" fill="#ffffff"/>`).join(''),
    ),
  ),
];
const found = (): readonly Drawing[] => [
  framed(
    { x: 25, y: 40, width: 700, height: 700, bottom: [40, 0] },
    stack(
      city(700, 740, [1700, 950], 1.4),
      focusLines(700, 740, [250, 330], '#ff8ab0', 0.6),
      at(296, 322, longbow(250)),
      person('archer', {
        stance: 'pointing',
        facing: 'right',
        mood: 'angry',
        eyes: 'ahead',
        at: [150, 660],
        metre: 250,
        reach: [
          { to: [176, 296], hold: 'pinch' },
          { to: [296, 322], hold: 'grip' },
        ],
        ...night,
      }),
      person('varen', {
        wearing: 'game',
        stance: 'catching',
        facing: 'left',
        mood: 'surprised',
        eyes: 'ahead',
        at: [540, 690],
        metre: 270,
        ...night,
      }),
      at(470, 334, arrow(150, '#ffb0c8'), 0.8, 4),
    ),
    at(350, 90, soundWord('在这儿！', 104, { fill: '#ffb0c8', tilt: -6 })),
  ),
  framed(
    { x: 25, y: 820, width: 700, height: 800, top: [40, 0] },
    stack(
      city(700, 800, [1100, 1000], 1.3),
      dim(700, 800, 0.35, '#1a1048'),
      at(200, 720, lamp(1.5, false)),
      person('varen', {
        wearing: 'game',
        stance: 'crouching',
        facing: 'left',
        mood: 'hurt',
        at: [470, 730],
        metre: 330,
        ...night,
      }),
      at(350, 180, soundWord('灭', 190, { fill: '#8fe8ff', rim: '#1c2a66' })),
    ),
  ),
];

/** The same call, when it was meant for her. */
const twoYearsAgo = (): Drawing =>
  stack(
    regrade(
      stack(
        flood(328, 350, '#c8d0e8', '#6a6a9c'),
        closeUp('mirela', {
          mood: { open: 1.1, gape: 0.9, brow: -0.2 },
          look: { yaw: -34 },
          eyes: 'ahead',
          facing: 'right',
          at: [92, 192],
          head: 180,
        }),
        closeUp('lira', {
          wearing: 'dress',
          mood: { open: 0.9, brow: -0.3 },
          look: { yaw: 6, pitch: -4 },
          eyes: 'ahead',
          at: [242, 236],
          head: 160,
        }),
      ),
      colour => mix(colour, '#e0a868', 0.42),
    ),
    words('两年前', 262, 54, 40, '#5a2f18'),
    at(96, 56, soundWord('往后！', 50, { fill: '#fff0c8', rim: '#7a4a2c' })),
  );

/** Five keys, five fingers. */
const typing = (width: number, height: number): Drawing =>
  stack(
    flood(width, height, '#2a2f84', '#141a48', 16),
    focusLines(width, height, [width / 2, height * 0.42], '#5f7fe8', 0.8),
    at(width / 2, height * 0.3, keyboard(330, 290, 330, true), 1.1),
    closeHand('lira', {
      hold: 'typing',
      wrist: [width * 0.3, height * 0.86],
      angle: -72,
      long: 320,
      ...bright,
    }),
    closeHand('lira', {
      hold: 'typing',
      wrist: [width * 0.78, height * 0.9],
      angle: -108,
      long: 300,
      ...bright,
    }),
  );

const LINES = [
  ['姐姐加油！！', 0, 0],
  ['她怎么每次都知道Lira在哪儿？', 250, 0],
  ['刚来，开始了吗', 40, 1],
  ['Lira一停，她就到', 370, 1],
  ['我在看她的手', 0, 2],
  ['队长站在后面！！', 280, 2],
  ['开挂了吧', 640, 2],
  ['三次都是巧合？', 70, 3],
  ['谁在哭？是我', 400, 3],
  ['加油，别怕输', 0, 4],
  ['V.O.R.X怎么念', 310, 4],
  ['别停', 715, 3],
] as const;

/** What the viewers write: half of it is wrong, and one of them has noticed something. */
const stream = (): Drawing =>
  LINES.map(([text, x, row]) => at(x, 104 + row * 92, comments([text], 620))).join('');

const strips: Catalogue = {
  [file('long1')]: sitDown,
  [file('long2_1')]: strip(750, 1331, firstClash),
  [file('long2_2')]: strip(750, 1698, found),
  // Three against one.
  [file('long3_1')]: strip(700, 932, () => [
    shot(
      30,
      860,
      stack(
        city(700, 900, [1500, 950], 1.2),
        streaks(700, 900, '#ffffff', -10, 30),
        person('fairy', {
          stance: 'stumbling',
          facing: 'left',
          mood: 'afraid',
          at: [210, 780],
          metre: 290,
          ...night,
        }),
        (['archer', 'lightning', 'thunder'] as const)
          .map((who, i) =>
            person(who, {
              stance: 'running',
              facing: 'left',
              mood: 'angry',
              eyes: 'ahead',
              at: [430 + i * 120, 560 + i * 110],
              metre: 215 + i * 36,
              ...night,
            }),
          )
          .join(''),
      ),
      { bottom: [0, 40] },
    ),
  ]),
  [file('long3_2')]: strip(700, 1011, () => [
    shot(
      330,
      640,
      stack(
        flood(700, 680, '#ffb45a', '#ff7a5a', 20),
        `<path d="M370 0H700V680H300z" fill="#3f78c0"/>`,
        dots(300, '#ffffff', 400, 680, { step: 24 }),
        closeUp('dorin', {
          mood: { open: 1.3, gape: 0.7, brow: 0.5 },
          look: { yaw: -22 },
          eyes: 'ahead',
          at: [158, 330],
          head: 330,
        }),
        closeUp('lira', {
          mood: { open: 1, frown: 0.5, gape: 0.25 },
          look: { yaw: 24 },
          eyes: 'ahead',
          at: [530, 370],
          head: 400,
          ...bright,
        }),
        `<path d="M376 0L306 680" ${pen(9)}/>`,
      ),
      { top: [0, 40] },
    ),
  ]),
  // As she called two years ago.
  [file('long3_3')]: strip(700, 922, () => [
    shot(
      140,
      420,
      stack(
        flood(700, 460, '#c8456a', '#5a1f4c', 20),
        focusLines(700, 460, [430, 210], '#ff9ab0', 0.7),
        closeUp('mirela', {
          mood: { open: 0.95, frown: 0.5, gape: 0.8 },
          look: { yaw: 26 },
          eyes: 'ahead',
          at: [470, 250],
          head: 420,
          ...bright,
        }),
      ),
      { bottom: [0, 40] },
    ),
    // Her eyes go where nobody sits, and where somebody stood two years ago.
    framed(
      { y: 620, width: 350, height: 280, top: [0, 20] },
      stack(
        flood(350, 320, '#16205c', '#2a3f8c', 20),
        closeUp('lira', {
          mood: { open: 1.1, brow: 0.3, gaze: [1, 0] },
          at: [236, 50],
          head: 960,
          ...bright,
        }),
      ),
    ),
    framed({ x: 372, y: 590, width: 328, height: 328, top: [20, 0], rim: '#7a4a2c' }, twoYearsAgo()),
  ]),
  [file('long4')]: strip(750, 1600, () => [
    framed({ x: 25, y: 0, width: 700, height: 720, bottom: [40, 0] }, typing(700, 760)),
    framed(
      { x: 25, y: 1010, width: 700, height: 580 },
      stack(
        flood(700, 580, '#3f4a9c', '#8f5a9c', 20),
        focusLines(700, 580, [330, 280], '#bfc8ff', 0.6),
        closeUp('lira', {
          mood: 'afraid',
          look: { yaw: -8 },
          at: [340, 310],
          head: 460,
          ...bright,
        }),
      ),
    ),
  ]),
  [file('winbg1')]: picture(
    700,
    502,
    () => `<rect x="3" y="3" width="694" height="496" rx="10" fill="#141232" ${pen(7)}/>`,
  ),
  [file('winbg2')]: picture(698, 502, () =>
    framed(
      { width: 698, height: 502 },
      stack(
        battlefield(
          698,
          502,
          person('varen', { wearing: 'game', stance: 'hip', facing: 'right', at: [0, 50], height: 230 }),
          person('archer', { stance: 'crossed', facing: 'left', at: [0, 40], height: 210 }),
        ),
        dim(698, 502, 0.25, '#0c0a24'),
      ),
    ),
  ),
  [file('tanmubg')]: picture(874, 630, stream),
  // He stands where he said that he would.
  [file('long5')]: strip(750, 1773, () => [
    framed(
      { x: 25, y: 380, width: 700, height: 720, bottom: [0, 40] },
      stack(
        hall(700, 760, [1000, 820], 1.6),
        dim(700, 760, 0.25, '#141a48'),
        closeUp('teoric', {
          wearing: 'club',
          mood: { open: 0.8, frown: 0.2 },
          look: { yaw: -18, pitch: -10 },
          eyes: 'ahead',
          at: [250, 230],
          head: 380,
          ...bright,
        }),
        closeUp('lira', {
          mood: { open: 1.05, brow: 0.3 },
          look: { yaw: -30 },
          eyes: 'ahead',
          at: [510, 470],
          head: 400,
          ...bright,
        }),
      ),
    ),
    framed(
      { x: 25, y: 1160, width: 700, height: 600, top: [0, 40] },
      stack(
        flood(700, 640, '#5f7fd8', '#ffcf8a', 24),
        closeUp('lira', {
          mood: { open: 1.15, brow: 0.4, smile: 0.15 },
          look: { yaw: 20, pitch: 8 },
          eyes: 'ahead',
          at: [560, 340],
          head: 400,
        }),
      ),
    ),
  ]),
  // A lesson about something else.
  [file('long6_1')]: strip(700, 780, () => [
    shot(
      90,
      640,
      stack(
        late(700, 680, [1180, 900], 1.5),
        dim(700, 680, 0.3, '#2a1440'),
        glow(350, 250, 420, '#ffc070', 0.6),
        closeUp('teoric', {
          wearing: 'club',
          mood: { open: 0.8 },
          look: { yaw: -26, pitch: -8 },
          eyes: 'ahead',
          at: [190, 230],
          head: 360,
          light: 'lamp',
        }),
        closeUp('lira', {
          mood: { open: 0.85, brow: 0.35, frown: -0.3 },
          look: { yaw: -20, pitch: -14 },
          eyes: 'ahead',
          at: [520, 220],
          head: 310,
          light: 'lamp',
        }),
      ),
      { bottom: [0, 40] },
    ),
  ]),
  [file('long6_2')]: strip(700, 912, () => [
    shot(
      240,
      600,
      stack(
        flood(700, 640, '#2a3f7c', '#d88a6a', 30),
        glow(350, 200, 380, '#ffd9a0', 0.5),
        closeUp('teoric', {
          wearing: 'club',
          mood: { open: 0.75, brow: 0.3 },
          look: { yaw: 8, pitch: -4 },
          eyes: 'ahead',
          at: [400, 330],
          head: 500,
          light: 'lamp',
        }),
      ),
      { top: [0, 40], bottom: [30, 0] },
    ),
  ]),
  [file('long6_3')]: strip(700, 1308, () => [
    // He looks at the seat beside her, which is empty, and then away.
    shot(
      200,
      500,
      stack(
        late(700, 540, [1180, 900], 1.4),
        dim(700, 540, 0.3, '#2a1440'),
        glow(360, 220, 380, '#ffc070', 0.6),
        shoulder('lira', { at: [190, 330], head: 330, soft: 0, light: 'lamp' }),
        person('teoric', {
          wearing: 'club',
          stance: 'away',
          at: [500, 640],
          metre: 330,
          light: 'lamp',
        }),
      ),
      { top: [30, 0], bottom: [0, 40] },
    ),
    shot(
      760,
      440,
      stack(
        flood(700, 480, '#ffb08a', '#8f6ab8', 30),
        flowers(
          [
            [80, 80, 80],
            [630, 330, 90],
          ],
          '#ffe6d0',
        ),
        closeUp('lira', {
          mood: { open: 0.95, brow: 0.45, blush: 0.6 },
          look: { yaw: 12, pitch: -6 },
          eyes: 'ahead',
          at: [372, 122],
          head: 236,
          light: 'lamp',
        }),
      ),
      { top: [0, 40] },
    ),
  ]),
  // The same call once more.
  [file('long7')]: strip(700, 800, () => [
    shot(
      20,
      500,
      stack(
        flood(700, 540, '#c8456a', '#5a1f4c', 20),
        focusLines(700, 540, [380, 260], '#ff9ab0', 0.7),
        closeUp('mirela', {
          mood: { open: 1, frown: 0.6, gape: 1 },
          look: { yaw: 20, pitch: 4 },
          eyes: 'ahead',
          at: [400, 270],
          head: 440,
          ...bright,
        }),
      ),
      { bottom: [0, 40] },
    ),
  ]),
  [file('lirabg')]: picture(750, 740, () =>
    framed(
      { x: 25, width: 700, height: 730, bottom: [0, -60] },
      stack(
        flood(700, 740, '#ffd86a', '#ff8a4a', 24),
        focusLines(700, 740, [230, 420], '#ffffff', 0.6),
        closeUp('lira', {
          mood: { open: 1, frown: 0.5, smile: 0.55 },
          look: { yaw: -16 },
          eyes: 'ahead',
          at: [220, 440],
          head: 430,
        }),
      ),
    ),
  ),
  [file('tqrbg')]: picture(312, 480, () =>
    framed(
      { width: 312, height: 480 },
      stack(
        flood(312, 480, '#2a4a9c', '#8fc8f0', 24),
        closeUp('teoric', {
          wearing: 'club',
          mood: { open: 0.85, smile: 0.25 },
          look: { yaw: 24, pitch: -6 },
          eyes: 'ahead',
          at: [156, 230],
          head: 330,
          ...bright,
        }),
      ),
    ),
  ),
  [file('long8_1')]: strip(700, 837, () => [
    shot(
      200,
      280,
      stack(
        flood(700, 320, '#8f9ad8', '#d8dcf4', 20),
        focusLines(700, 320, [430, 150], '#ffffff', 0.6),
        closeUp('mirela', {
          mood: 'surprised',
          look: { yaw: 6 },
          at: [440, 150],
          head: 290,
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      540,
      290,
      stack(
        flood(700, 320, '#7fd0b8', '#ffe08a', 20),
        closeUp('rik', { mood: 'joking', look: { yaw: -30 }, eyes: 'ahead', at: [84, 160], head: 220 }),
        closeUp('rok', { mood: 'joking', look: { yaw: 30 }, eyes: 'ahead', at: [644, 170], head: 220 }),
      ),
      { top: [0, 30] },
    ),
  ]),
  // No light has gone out on this side.
  [file('long8_2')]: strip(700, 1275, () => [
    shot(
      0,
      460,
      stack(
        city(700, 500, [1353, 900], 1.2),
        at(470, 330, flame(250)),
        at(470, 240, sparks(210, '#ffd27a', 30)),
        at(140, 440, lamp(0.9)),
        person('varen', {
          wearing: 'game',
          stance: 'cheering',
          mood: { open: 0.9, smile: 0.5, frown: 0.3 },
          at: [270, 440],
          metre: 200,
          light: 'lamp',
        }),
      ),
      { bottom: [0, 40] },
    ),
    shot(
      590,
      330,
      stack(
        flood(700, 370, '#ff9a5a', '#ffe08a', 20),
        audience(700, [[250, 0.8, 6]], 'wow'),
        person('dorin', { stance: 'cheering', at: [360, 420], metre: 250 }),
        sparkle(700, 300, 16, ['#ffffff', '#ff8fa0'], 6, 18),
      ),
      { top: [0, 40] },
    ),
    shot(
      970,
      290,
      stack(
        flood(700, 290, '#f0a060', '#d8704a', 20),
        closeUp('coach', { mood: { open: 0.8, smile: 0.3 }, look: { yaw: 16 }, at: [480, 150], head: 280 }),
      ),
    ),
  ]),
  [file('long9')]: strip(700, 1465, () => [
    shot(
      0,
      560,
      stack(
        flood(700, 600, '#5a1f4c', '#c8456a', 20),
        focusLines(700, 600, [350, 400], '#ffb0c8', 0.6),
        '<path d="M0 420H700V600H0z" fill="#fff2dc"/><path d="M0 410H700V430H0z" fill="#2a1836"/>',
        closeHand('mirela', { hold: 'flat', wrist: [470, 280], angle: 118, long: 300 }),
        `<path d="M96 470l190 -34l24 92l-190 34z" fill="#2a2748" ${pen(7)}/><path d="M110 480l164 -30l18 68l-164 30z" fill="#8fd0ff"/>`,
      ),
      { bottom: [0, 40] },
    ),
    shot(
      860,
      590,
      stack(
        flood(700, 620, '#3a1a4c', '#8a2a5c', 20),
        closeUp('mirela', {
          mood: 'hurt',
          look: { yaw: 14, pitch: -10 },
          at: [380, 320],
          head: 480,
          ...bright,
        }),
      ),
      { top: [0, 30] },
    ),
  ]),
};

export const match: Catalogue = strips;
