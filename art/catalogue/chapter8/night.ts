/** Night at the camp: somebody waves to the wrong window, and brings porridge up the stairs. */
import { thermos } from '#art/catalogue/album/keepsakes';
import { focusLines } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { driftingCloud, moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { streetLamp, streetTree } from '#art/kit/outdoors/street';
import { shot, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { fairyLights } from '#art/kit/things/home';
import { regrade } from '#art/kit/tone';
import { type Catalogue, cut, type Drawing, picture, view } from '#art/picture';

const HIGH = 1624;
/** Her window does not move with the screen, and fills the longest one. */
const TALLEST = 1760;
const file = (name: string): string => `pack/chapter8/bg_3/${name}.png`;
const stairs = scenery('passage', 'night');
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

/** Girls on the upper floor; below stands somebody who has counted wrong. */
const dormitory = (): Drawing =>
  stack(
    `<path d="M-10 430H760V1800H-10z" fill="${WALL}" ${pen(9)}/><path d="M-10 370H760V440H-10z" fill="#8a4a5c" ${pen(9)}/>`,
    [0, 1, 2]
      .flatMap(row =>
        [0, 1, 2].map(i => {
          const [x, y] = [70 + i * 230, 520 + row * 250];
          const isHers = row === 1 && i === 1;
          return window(
            x,
            y,
            isHers,
            isHers
              ? `<path d="M${x + 14} ${y + 160}q2 -70 32 -72q28 2 30 72z M${x + 82} ${y + 160}q2 -54 28 -56q26 2 28 56z" fill="#4a3358"/><circle cx="${x + 46}" cy="${y + 72}" r="21" fill="#4a3358"/><circle cx="${x + 110}" cy="${y + 92}" r="19" fill="#4a3358"/>`
              : '',
          );
        }),
      )
      .join(''),
    '<path d="M-10 1330H760V1800H-10z" fill="#2a3060"/>',
    glow(560, 1300, 330, warm, 0.6),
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

const stairwell = (width: number, height: number, spot: readonly [number, number], zoom: number): Drawing =>
  stack(stairs(width, height, spot, zoom), dim(width, height, 0.25, '#1c1c5c'));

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
  // At the foot of the stairs, out of politeness.
  [file('long2_1')]: strip(700, 1098, () => [
    shot(
      0,
      1050,
      stack(
        stairwell(700, 1090, [1353, 900], 1.2),
        glow(560, 300, 380, warm, 0.5),
        closeUp('halden', {
          ...casual,
          mood: { open: 0.85, brow: 0.3, smile: 0.5 },
          look: { yaw: 30, pitch: -6 },
          ...ahead,
          at: [510, 420],
          head: 340,
          light,
        }),
        closeUp('lira', {
          mood: { open: 1, brow: 0.5, smile: 0 },
          look: { yaw: -30, pitch: 8 },
          ...ahead,
          at: [180, 480],
          head: 310,
          light,
        }),
        at(140, 900, thermos(), 1.1, -6),
      ),
      { bottom: [0, 34] },
    ),
  ]),
  [file('long2_2')]: strip(700, 1253, () => [
    shot(
      10,
      680,
      stack(
        flood(700, 720, '#3f7a70', '#ffd0a0', 20),
        sparkle(700, 720, 20, ['#fff3c0', '#ffffff'], 6, 30),
        closeUp('halden', {
          ...casual,
          mood: { open: 0.75, squint: 0.3, brow: 0.3, smile: 0.6 },
          look: { yaw: 12, pitch: -8, tilt: 4 },
          at: [430, 470],
          head: 400,
          light: 'lamp',
        }),
      ),
      { top: [0, 34], bottom: [34, 0] },
    ),
    shot(
      740,
      470,
      stack(
        flood(700, 510, '#2a3070', '#8f84c8', 20),
        closeUp('lira', {
          mood: { open: 0.4, brow: 0.4, frown: -0.7, smile: -0.5 },
          look: { yaw: 24, pitch: -18 },
          ...ahead,
          at: [550, 250],
          head: 320,
          light,
        }),
      ),
      { top: [34, 0] },
    ),
  ]),
  [file('long2_3')]: strip(700, 1179, () => [
    shot(
      10,
      650,
      stack(
        flood(700, 690, '#1c4a50', '#6fae91', 20),
        glow(470, 420, 380, '#d8fff0', 0.5),
        closeUp('halden', {
          ...casual,
          mood: { open: 0.7, brow: 0.35, frown: -0.3, smile: 0.2 },
          look: { yaw: 30, pitch: -8 },
          ...ahead,
          at: [470, 440],
          head: 370,
          light,
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      710,
      450,
      stack(
        stairwell(700, 490, [1200, 1150], 1.7),
        focusLines(700, 490, [180, 160], '#8f9ad8', 0.9),
        closeUp('lira', {
          mood: { open: 0.8, brow: 0.4, frown: -0.8, smile: -0.6, tears: 1 },
          look: { yaw: -20, pitch: -6 },
          ...ahead,
          at: [210, 160],
          head: 250,
          light,
        }),
      ),
      { top: [0, 30] },
    ),
  ]),
};
