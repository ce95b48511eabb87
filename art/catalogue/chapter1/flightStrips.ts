/** The strips of the night flight, between the pages on which the reader's finger plays. */
import { burst, flame, focusLines, heart, lightning, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { nightSky, stars } from '#art/kit/outdoors/sky';
import { framed, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { dark } from '#art/kit/people/silhouette';
import { cityRow } from '#art/kit/places/gameCity';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { arrow } from '#art/kit/things/fantasy';
import type { Catalogue, Drawing } from '#art/picture';
import { city, nearRoof } from './flightCity';
import { atTheKeys } from './keys';

const ink = pen(7, '#2a1836');
const hero = { wearing: 'game', light: 'night' } as const;

/** Where the world has a tear: the other side is brighter. */
const crack = (height: number, inside = '#e8fbff'): Drawing => {
  const edge = [
    [0, 0],
    [34, 0.16],
    [14, 0.24],
    [62, 0.42],
    [30, 0.55],
    [52, 0.72],
    [18, 0.82],
    [4, 1],
    [-26, 0.8],
    [-10, 0.66],
    [-50, 0.5],
    [-18, 0.36],
    [-36, 0.2],
  ]
    .map(([x = 0, y = 0]) => `${((x * height) / 400).toFixed(0)} ${(y * height).toFixed(0)}`)
    .join('L');
  return `${glow(0, height / 2, height * 0.62, '#8fe0ff', 0.9)}<path d="M${edge}z" fill="${inside}" stroke="#5fb8ff" stroke-width="${height / 30}" stroke-linejoin="round"/>`;
};

/** The watch's map: seven cracks, one of them open. */
const crackMap = (): Drawing =>
  `<rect x="36" y="44" width="558" height="290" rx="12" fill="#12304a" stroke="#8fe0ff" stroke-width="6"/><path d="M70 290Q180 170 290 240T540 120M100 100q120 60 220 20t200 90" fill="none" stroke="#2f6f8c" stroke-width="9"/>${[
    [300, 90],
    [330, 280],
    [470, 290],
    [90, 290],
    [540, 90],
    [420, 70],
  ]
    .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="9" fill="#8fe0ff"/>`)
    .join(
      '',
    )}<circle cx="176" cy="180" r="78" fill="none" stroke="#ff7a6a" stroke-width="6" stroke-dasharray="22 14"/>${at(176, 122, crack(116, '#ffd0c8'))}`;

/** A page of an autograph book, on which he did not write. */
const autograph = (): Drawing =>
  stack(
    `<path d="M-250 -150L-6 -170V180L-260 160z M250 -150L6 -170V180L260 160z" fill="#fff8ea" ${ink}/><path d="M-6 -170h12v350h-12z" fill="#e0b8c8"/><path d="M40 -110l180 14M40 -60l180 12M44 -10l176 10" stroke="#ecd8d0" stroke-width="5"/>`,
    words('Varen', -130, -70, 54, '#c23a30', 'transform="rotate(-4)"'),
    words('对我说：', -132, -8, 42, '#5a3a6a', 'transform="rotate(-4)"'),
    words('“让一让”', -132, 76, 58, '#e4402c', 'transform="rotate(-4)"'),
    at(-60, 126, heart(44, '#ff5a84', -10)),
    at(130, 70, heart(96, '#ff9ab0', 8)),
  );

export const strips: Catalogue = {
  // 3: everybody shoots at him, and he is in a hurry.
  'pack/big_1_2/long1.png': strip(630, 1048, () => [
    framed(
      { width: 630, height: 1048 },
      stack(
        city(630, 1048, [1353, 600], 1.3),
        streaks(630, 1048, '#ffe2b0', -10, 12),
        at(70, 850, nearRoof(620)),
        at(620, 930, nearRoof(560)),
        at(120, 872, arrow(190), 0.8, 64),
        at(560, 950, arrow(190), 0.8, 112),
        person('varen', {
          ...hero,
          stance: 'running',
          facing: 'right',
          mood: { smile: 1, lean: 0.8 },
          at: [300, 800],
          height: 640,
        }),
        at(520, 128, arrow(210), 0.9, 12),
        at(150, 500, arrow(200), 0.9, -8),
        at(590, 640, arrow(150), 0.8, 20),
      ),
      at(160, 150, soundWord('嗖嗖', 100, { fill: '#ffffff' })),
    ),
  ]),
  // 7: what she has to show for it. She stands before it herself, at the lower right.
  'pack/big_1_2/long2.png': strip(630, 1408, () => [
    framed(
      { width: 630, height: 580, bottom: [0, -50] },
      stack(
        city(630, 580, [1353, 700], 1.5),
        dim(630, 580, 0.25, '#3a1a5c'),
        glow(240, 280, 380, '#ffc8d8', 0.8),
        at(270, 290, autograph(), 0.95, -5),
      ),
    ),
    framed(
      { y: 560, width: 630, height: 848, top: [50, 0] },
      stack(
        flood(630, 848, '#ffb0a0', '#ffe6b8'),
        focusLines(630, 848, [440, 330], '#ffffff', 0.8),
        [
          [90, 150],
          [230, 60],
          [70, 420],
          [190, 640],
          [560, 90],
        ]
          .map(([x, y], i) => at(x, y, heart(56 + (i % 3) * 22, '#ff5a84', i * 14 - 24)))
          .join(''),
      ),
    ),
  ]),
  // 9: behind the crack, a pair of hands that he has never seen.
  'pack/big_1_2/long3.png': strip(630, 1223, () => [
    framed(
      { width: 630, height: 560, bottom: [0, 50] },
      stack(
        nightSky(630, 610, '#d98a8a'),
        stars(630, 300, 16, 9),
        `<g transform="translate(0 300)">${cityRow(630, 310, '#4a3a80', 150, 12, 0.8)}</g>`,
        at(540, 20, crack(520)),
        closeUp('varen', {
          wearing: 'game',
          seen: 'side',
          facing: 'right',
          look: { yaw: -80 },
          eyes: 'ahead',
          at: [230, 300],
          head: 390,
          light: { rim: '#bff0ff', air: '#8fe0ff', strength: 0.24 },
        }),
        glow(520, 300, 330, '#8fe0ff', 0.45),
      ),
    ),
    framed(
      { y: 590, width: 630, height: 633, top: [0, 50] },
      stack(
        at(20, 76, atTheKeys(), 0.84, -3),
        glow(315, 330, 480, '#8fe0ff', 0.3),
        '<path d="M0 0H630V633H0z M40 150L120 110L190 150L290 70L360 130L470 84L520 150L606 130L570 260L616 350L560 430L600 560L470 540L380 606L300 552L180 600L130 530L30 560L70 430L20 330L76 250z" fill="#1c1a52" fill-rule="evenodd" stroke="#8fe0ff" stroke-width="14" stroke-linejoin="round"/>',
      ),
    ),
  ]),
  // 15: two hunters and no head.
  'pack/big_1_2/long4.png': strip(630, 1187, () => [
    framed(
      { width: 630, height: 600, bottom: [-40, 0] },
      stack(
        flood(630, 600, '#ff8a4a', '#ffd88a'),
        focusLines(630, 600, [318, 250], '#ffffff', 0.7),
        closeUp('youngHunter', {
          facing: 'right',
          look: { yaw: -30, tilt: 16 },
          mood: 'hurt',
          at: [160, 330],
          head: 250,
        }),
        closeUp('oldHunter', { look: { yaw: 30, tilt: -16 }, mood: 'angry', at: [475, 330], head: 262 }),
        at(318, 190, burst(92, '#ffffff', '#3a2340', 11)),
      ),
      at(322, 190, soundWord('咚！', 84, { tilt: -6 })),
    ),
    framed(
      { y: 582, width: 630, height: 605, top: [0, 40] },
      stack(
        city(630, 627, [1353, 800], 1.5),
        at(315, 470, nearRoof(700)),
        `<g opacity=".4">${dark(person('varen', { wearing: 'game', stance: 'hip', at: [315, 484], height: 380 }), '#3a1f5c')}</g>`,
        at(315, 486, flame(74)),
      ),
      at(500, 190, soundWord('……', 100, { fill: '#ffffff', tilt: 0 })),
    ),
  ]),
  // 19: the watch has supper; he has found the crack.
  'pack/big_1_2/long5.png': strip(630, 1557, () => [
    framed(
      { width: 630, height: 650 },
      stack(
        flood(630, 650, '#1c1a3e', '#8a3f5c'),
        crackMap(),
        glow(300, 470, 360, '#ff5a4a', 0.5),
        '<path d="M0 520h630v130H0z" fill="#2a2448"/><path d="M0 514h630v12H0z" fill="#ff8a7a"/>',
        at(
          110,
          514,
          '<path d="M-44 -92h88l-12 92h-64z" fill="#f4e4d0" stroke="#2a1836" stroke-width="6"/><path d="M-40 -62h80l-3 26h-74z" fill="#e8504a"/><path d="M6 -90l44 -96M22 -90l52 -84" stroke="#2a1836" stroke-width="12" stroke-linecap="round"/><path d="M6 -90l44 -96M22 -90l52 -84" stroke="#e8b878" stroke-width="6" stroke-linecap="round"/>',
        ),
      ),
    ),
    framed(
      { y: 670, width: 630, height: 420 },
      stack(
        flood(630, 420, '#ff7a5a', '#4a1f4a', 90),
        focusLines(630, 420, [420, 220], '#ffb08a', 0.9),
        closeUp('watchman', {
          look: { yaw: 30, pitch: 8 },
          mood: 'surprised',
          eyes: 'ahead',
          at: [420, 200],
          head: 300,
          light: { rim: '#ff8a6a', air: '#ff5a4a', strength: 0.3 },
        }),
        '<path d="M350 303q-9 50 -3 118M360 303q9 60 5 118M355 301q-4 60 2 120" fill="none" stroke="#2a1836" stroke-width="9" stroke-linecap="round"/><path d="M350 303q-9 50 -3 118M360 303q9 60 5 118M355 301q-4 60 2 120" fill="none" stroke="#ffdf8a" stroke-width="5" stroke-linecap="round"/>',
      ),
    ),
    framed(
      { y: 1110, width: 630, height: 447 },
      stack(
        nightSky(630, 447, '#6a5aa8'),
        at(110, -30, lightning(300)),
        `<g transform="translate(0 190)">${cityRow(630, 257, '#3a3068', 150, 61, 0.8)}</g>`,
        at(430, 40, crack(390)),
        at(240, 412, nearRoof(760)),
        person('varen', { ...hero, stance: 'running', facing: 'right', at: [240, 424], height: 350 }),
        streaks(420, 447, '#bff0ff', 0, 8),
      ),
    ),
  ]),
};
