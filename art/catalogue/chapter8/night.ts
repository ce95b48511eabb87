/** Night at the camp: somebody waves to the wrong window, and brings porridge up the stairs. */
import { thermos } from '#art/catalogue/album/keepsakes';
import { sparkle } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { modelled } from '#art/kit/modelled';
import { driftingCloud, moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { streetLamp, streetTree } from '#art/kit/outdoors/street';
import { shot, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { dark } from '#art/kit/people/silhouette';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { fairyLights } from '#art/kit/things/home';
import { bowl, steam } from '#art/kit/things/kitchen';
import { regrade } from '#art/kit/tone';
import { type Catalogue, cut, type Drawing, picture, through, view } from '#art/picture';
import { landingWindow, plaster, staircase } from './staircase';
import { atHisHead } from './street';

const HIGH = 1624;
/** Her window does not move with the screen, and fills the longest one. */
const TALLEST = 1760;
const file = (name: string): string => `pack/chapter8/bg_3/${name}.png`;
const light = 'night';
const ahead = { eyes: 'ahead' } as const;
const casual = { wearing: 'private' } as const;

const WALL = '#4f5288';
const warm = '#ffdf9a';

const window = (x: number, y: number, isLit: boolean, inside: Drawing = ''): Drawing =>
  stack(
    isLit ? glow(x + 75, y + 80, 230, warm, 0.8) : '',
    `<path d="M${x} ${y}h150v160h-150z" fill="${isLit ? warm : '#1c2148'}" ${pen(8)}/>`,
    inside,
    `<path d="M${x + 75} ${y}v160" ${pen(7)}/><path d="M${x - 12} ${y + 160}h174v16h-174z" fill="#8a86b8" ${pen(5)}/>`,
  );

const curtains = (colour: string, open = 0): Drawing =>
  `<path d="M4 4h${70 - open}Q${60 - open} 90 ${40 - open} 156H4z M146 4h${open - 70}Q${90 + open} 90 ${110 + open} 156H146z" fill="${colour}" ${pen(4)}/>`;
const pot = (x: number, colour: string): Drawing =>
  `<path d="M${x} 150q-26 -30 -16 -62q14 14 16 40q2 -40 20 -52q6 34 -8 74z" fill="#4f9a78" ${pen(3)}/><path d="M${x - 20} 142h44l-6 32h-32z" fill="${colour}" ${pen(4)}/>`;
const washing = (...colours: string[]): Drawing =>
  `<path d="M-16 196Q75 214 166 196" fill="none" ${pen(4)}/>${colours
    .map(
      (colour, i) =>
        `<path d="M${i * 44 - 2} 203h30v30q14 4 14 16h-34q-10 0 -10 -12z" fill="${colour}" ${pen(3)}/>`,
    )
    .join('')}`;

const asleep = '<path d="M0 0H150V160H0z" fill="#141844" fill-opacity=".4"/>';

/** Everybody sleeps behind something of her own. */
const sleepers: readonly Drawing[] = [
  curtains('#b86a8c'),
  curtains('#5f7ab8', 26) + pot(112, '#d8785a'),
  curtains('#8a6ab0') + washing('#ff9a8a', '#ffd27a', '#8fd0c8', '#f2e8ff'),
  pot(40, '#c8a060') + pot(104, '#b8607a'),
  '',
  curtains('#5a9a98') + washing('#f2e8ff', '#ff9a8a'),
  curtains('#c88a5a', 20),
  curtains('#6a78c0') + pot(76, '#d8785a'),
  curtains('#b86a8c', 30),
];

/** Girls on the upper floor; below stands somebody who has counted wrong. */
const dormitory = (): Drawing =>
  stack(
    modelled(
      stack(
        `<path d="M-10 430H760V1800H-10z" fill="${WALL}" ${pen(9)}/><path d="M-10 370H760V440H-10z" fill="#8a4a5c" ${pen(9)}/>`,
        [716, 966].map(y => `<path d="M-10 ${y}H760V${y + 18}H-10z" fill="#666aa4"/>`).join(''),
        '<path d="M-10 440H760V1330H-10z" fill="#141844" fill-opacity=".3"/><path d="M262 440V1330" stroke="#34386c" stroke-width="17"/><path d="M262 440V1330" stroke="#7a7eb8" stroke-width="5"/>',
      ),
    ),
    sleepers
      .map((life, i) => {
        const [x, y] = [70 + (i % 3) * 230, 520 + Math.floor(i / 3) * 250];
        return window(
          x,
          y,
          !life,
          life
            ? at(x, y, life + asleep)
            : `<path d="M${x + 14} ${y + 160}q2 -70 32 -72q28 2 30 72z M${x + 82} ${y + 160}q2 -54 28 -56q26 2 28 56z" fill="#4a3358"/><circle cx="${x + 46}" cy="${y + 72}" r="21" fill="#4a3358"/><circle cx="${x + 110}" cy="${y + 92}" r="19" fill="#4a3358"/>`,
        );
      })
      .join(''),
    '<path d="M-10 1330H760V1800H-10z" fill="#2a3060"/><path d="M-10 1330H760V1350H-10z" fill="#3c4278"/>',
    glow(375, 850, 300, warm, 0.5),
    glow(560, 1300, 420, warm, 0.7),
    '<ellipse cx="560" cy="1440" rx="210" ry="34" fill="#ffdf9a" fill-opacity=".35"/>',
    at(680, 1400, streetLamp(), 2.2),
    at(60, 1400, streetTree('#3a6a68', 4, 330), 1.2),
    person('halden', {
      ...casual,
      stance: 'waving',
      facing: 'right',
      look: { yaw: -40, pitch: 26 },
      at: [520, 1440],
      height: 300,
      light,
    }),
  );

/** Her window frames the sky, on this page and on the last one. */
const outOfHerWindow = (): Drawing =>
  stack(
    nightSky(750, TALLEST, '#5a5aa8'),
    stars(750, 900, 46, 8, 4),
    at(590, 330, moon(64)),
    `<path d="M-10 -10H760V${TALLEST + 10}H-10z M52 70V1240H698V70z" fill="#7a5a78" fill-rule="evenodd" ${pen(8)}/>`,
    `<path d="M20 1236H730V1300H20z" fill="#b88aa0" ${pen(8)}/>`,
    `<path d="M-10 1300H760V${TALLEST + 10}H-10z" fill="#5a4068"/>`,
    at(20, 1350, fairyLights(237, 18, 11), 3),
    '<path d="M-10 20Q150 60 120 420Q90 800 30 1180H-10z M760 20Q600 60 630 420Q660 800 720 1180H760z" fill="#e8909c" stroke="#2a1836" stroke-width="7"/>',
  );

/** Wisps that stay within the window. */
const wisps = (): Drawing =>
  at(170, 300, driftingCloud(330, 130, '#8f8ac8', '#5a5aa8', 6)) +
  at(330, 620, driftingCloud(260, 110, '#7f7ac0', '#4a4a9c', 9));

/** As far as the sill hides him. */
const visitor = (): Drawing =>
  closeUp('halden', {
    ...casual,
    mood: { open: 0.9, brow: 0.3, smile: 0.4 },
    look: { yaw: 16, tilt: 3 },
    at: [285, 290],
    head: 270,
    light,
    bottom: 1000,
  });

/** From the yard up to her window: what the reader passes on the way. */
const TALL = { width: 750, height: 2560 };
const facade = picture(TALL.width, TALL.height, () =>
  stack(
    `<rect width="750" height="${TALL.height}" fill="${WALL}"/>`,
    nightSky(750, 700, '#4a4a9c'),
    '<path d="M0 620H750V1190H0z" fill="#2f3568"/>',
    // Nobody he knows lives here.
    `<path d="M470 60H760V700H470z" fill="${WALL}" ${pen(9)}/>`,
    window(530, 150, false),
    window(530, 420, false),
    at(330, 760, streetTree('#3a6a68', 9, 330), 1.5),
    glow(210, 560, 460, warm, 0.7),
    at(96, 1040, streetLamp(), 2.7),
    person('halden', {
      ...casual,
      stance: 'waving',
      facing: 'right',
      mood: 'smile',
      look: { yaw: -44, pitch: 30 },
      at: [290, 1080],
      height: 800,
      light,
    }),
    at(500, 860, soundWord('嗨～', 90, { tilt: -14 })),
    `<path d="M0 1120H750V${TALL.height}H0z" fill="${WALL}"/><path d="M0 1110H750v26H0z" fill="#8a86b8" ${pen(6)}/>`,
    glow(375, 1900, 700, warm, 0.7),
    `<path d="M36 1180H714V${TALL.height + 20}H36z" fill="${warm}" ${pen(12)}/><path d="M70 1214H680V${TALL.height}H70z" fill="#ffc98a"/>`,
    '<path d="M70 1214H190Q180 1800 80 2300H70z M680 1214H560Q570 1800 670 2300H680z" fill="#e8909c" stroke="#2a1836" stroke-width="7"/>',
  ),
);

/** She sits at the top, and he holds up what he has carried. */
const onTheStairs = (): Drawing =>
  stack(
    plaster(700, 1090),
    at(150, 20, landingWindow(), 0.62),
    staircase(700, 1090, { landing: 370, middle: 270, far: 400, near: 1300 }),
    person('lira', {
      stance: 'knees',
      facing: 'right',
      mood: { open: 1.1, brow: 0.6, smile: 0 },
      look: { yaw: -30, pitch: -16 },
      eyes: 'ahead',
      at: [190, 560],
      metre: 330,
      light,
    }),
    glow(330, 640, 300, warm, 0.6),
    closeUp('halden', {
      ...casual,
      mood: { open: 0.9, brow: 0.4, smile: 0.6 },
      look: { yaw: 38, pitch: 8 },
      ...ahead,
      at: [560, 560],
      head: 330,
      light,
    }),
    at(300, 760, thermos(), 0.9, -6),
    closeHand('halden', {
      ...casual,
      hold: 'grip',
      wrist: [400, 830],
      angle: 196,
      arm: 40,
      long: 150,
      light,
    }),
  );

/** Whoever has steam on his glasses doesn't see her cry. */
const fogged = (): Drawing =>
  stack(
    plaster(700, 720),
    at(-60, 40, landingWindow(), 0.9),
    closeUp('halden', {
      ...casual,
      mood: { open: 0.75, brow: 0.4, smile: 0.7 },
      look: { yaw: 0, pitch: -4 },
      at: [440, 430],
      head: 420,
      light: 'lamp',
    }),
    glow(390, 494, 76, '#ffffff', 0.95),
    glow(492, 484, 76, '#ffffff', 0.95),
    '<path d="M344 478q46 -14 92 -8q4 44 -34 54q-50 2 -58 -46z M444 470q50 -18 92 -14q6 50 -30 60q-50 8 -62 -46z" fill="#f4f8ff" fill-opacity=".86"/><path d="M362 508l22 -30M466 506l26 -38" stroke="#ffffff" stroke-width="9" stroke-linecap="round"/>',
    `<g transform="translate(170 640) scale(-11 11)">${bowl('#6fae91')}</g>`,
    at(190, 530, steam(260, 300, 0.9)),
    closeHand('halden', {
      ...casual,
      hold: 'cup',
      wrist: [300, 700],
      angle: -150,
      arm: 60,
      long: 170,
      light: 'lamp',
    }),
  );

/** A tear falls into the porridge, and draws what she has got. */
const roundBowl = (): Drawing =>
  stack(
    staircase(700, 510, { landing: -500, middle: 460, near: 1500, count: 6 }),
    dim(700, 510, 0.35, '#1c1c5c'),
    `<ellipse cx="492" cy="290" rx="214" ry="206" fill="#1c1040" fill-opacity=".4"/><circle cx="480" cy="250" r="196" fill="#6fae91" ${pen(9)}/><circle cx="480" cy="250" r="164" fill="#fff3dc" ${pen(6)}/>`,
    glow(480, 250, 160, '#ffffff', 0.8),
    '<ellipse cx="480" cy="256" rx="68" ry="92" fill="none" stroke="#d8a070" stroke-width="26"/><ellipse cx="476" cy="252" rx="68" ry="92" fill="none" stroke="#ffffff" stroke-width="8"/><ellipse cx="480" cy="254" rx="116" ry="138" fill="none" stroke="#e8c8a0" stroke-width="7"/>',
    '<path d="M480 60Q450 124 462 146Q480 168 498 146Q510 124 480 60z" fill="#d8f2ff" stroke="#6fa8d8" stroke-width="6"/>',
    closeHand('lira', { hold: 'cup', wrist: [690, 420], angle: -142, arm: 50, long: 170, light }),
  );

/** What his glasses still show: a street, and two people in it. */
const whatHeSaw = (): Drawing => {
  const morning = (x: number, y: number, lens: string): Drawing =>
    at(
      x,
      y,
      through(
        230,
        170,
        stack(
          flood(230, 170, '#ffe0a0', '#ff8a5a'),
          glow(115, 60, 120, '#ffffff', 0.8),
          dark(atHisHead(54, 140, 66), '#4a1c3c'),
        ),
        fill => `<path d="${lens}" fill="${fill}" fill-opacity=".88"/>`,
      ),
    );
  return stack(
    plaster(700, 690),
    closeUp('halden', {
      ...casual,
      mood: { open: 0.7, brow: 0.35, frown: -0.3, smile: 0.2 },
      look: { yaw: 0 },
      at: [350, 400],
      head: 1000,
      light,
    }),
    morning(108, 442, 'M8 30Q90 8 196 10Q206 60 190 110Q170 156 110 158Q30 162 14 104Q6 60 8 30z'),
    morning(356, 434, 'M8 16Q110 4 216 14Q224 60 202 110Q170 158 100 156Q30 154 14 104Q4 60 8 16z'),
  );
};

/** Everybody has turned away from a chair. */
const emptyChair = (): Drawing =>
  stack(
    place('newTrainingRoom', { width: 700, height: 490, time: 'day', at: [1140, 1080], zoom: 1.9 }),
    (
      [
        ['jory', 60, 'right'],
        ['fenno', 190, 'left'],
        ['bram', 640, 'left'],
      ] as const
    )
      .map(([who, x, facing]) =>
        dark(person(who, { stance: 'crossed', facing, at: [x, 560], metre: 260 }), '#141238'),
      )
      .join(''),
  );

export const night: Catalogue = {
  [file('tiankong')]: view(750, HIGH, () =>
    stack(nightSky(750, HIGH, '#5a4a9c'), stars(750, 900, 60, 5, 4), at(160, 240, moon(80))),
  ),
  [file('yun')]: picture(1100, 420, () => driftingCloud(1100, 420, '#6a68b8', '#3a3f88', 5)),
  [file('mainbg1')]: picture(750, 1800, dormitory),
  [file('mainbg2')]: view(750, TALLEST, outOfHerWindow),
  [file('yunceng')]: picture(750, 1000, wisps),
  [file('mainbg2_1')]: view(560, 996, visitor),
  // Half of him is light already.
  [file('mainbg2_2')]: view(560, 996, () =>
    stack(
      glow(280, 460, 275, '#a8ffe0', 0.9, 1.6),
      `<g opacity=".8">${regrade(visitor(), () => '#d8fff0')}</g>`,
      at(30, 70, sparkle(500, 880, 40, ['#ffffff', '#a8ffe0'], 3, 14)),
    ),
  ),
  [file('long1')]: strip(700, 1292, () => [
    shot(
      0,
      1230,
      stack(
        nightSky(700, 1270, '#4a4a9c'),
        stars(700, 700, 40, 12, 4),
        at(110, 170, moon(54)),
        `<path d="M-10 -10H710V1280H-10z M40 40V1090H660V40z" fill="#7a5a78" fill-rule="evenodd" ${pen(7)}/>`,
        closeUp('dorin', {
          mood: { open: 1.2, brow: 0.6, smile: 0.8, gape: 0.8, blush: 0.6 },
          look: { yaw: 22, pitch: -14 },
          ...ahead,
          at: [480, 330],
          head: 330,
          light,
        }),
        closeUp('lira', {
          mood: { open: 0.7, squint: 0.4, brow: 0.2, wry: 1, smile: 0.8 },
          look: { yaw: 18, pitch: -12, tilt: 6 },
          ...ahead,
          at: [210, 740],
          head: 370,
          light: 'lamp',
        }),
      ),
    ),
  ]),
  // They hang beside Lira's head.
  [file('sandian')]: picture(120, 500, () =>
    [22, 60, 98].map(x => `<circle cx="${x}" cy="478" r="15" fill="#ffffff" ${pen(6)}/>`).join(''),
  ),
  [file('long1_2_1')]: cut(facade, 0, 0, 750, 1255),
  [file('long1_2_2')]: cut(facade, 0, 1255, 750, TALL.height - 1255),
  [file('long1_1')]: view(760, 1361, () =>
    stack(
      closeUp('lira', {
        mood: { open: 1, brow: 0.4, smile: 0.8, gape: 1 },
        look: { yaw: 12, pitch: -14, tilt: 4 },
        at: [360, 520],
        head: 560,
        light: 'lamp',
      }),
      closeHand('lira', { hold: 'wave', wrist: [660, 700], angle: -78, arm: 72, long: 230, light: 'lamp' }),
    ),
  ),
  // Out of politeness he has taken the stairs.
  [file('long2_1')]: strip(700, 1098, () => [shot(0, 1050, onTheStairs(), { bottom: [0, 34] })]),
  [file('long2_2')]: strip(700, 1253, () => [
    shot(10, 680, fogged(), { top: [0, 34], bottom: [34, 0] }),
    shot(740, 470, roundBowl(), { top: [34, 0] }),
  ]),
  [file('long2_3')]: strip(700, 1179, () => [
    shot(10, 650, whatHeSaw(), { bottom: [0, 30] }),
    shot(710, 450, emptyChair(), { top: [0, 30] }),
  ]),
};
