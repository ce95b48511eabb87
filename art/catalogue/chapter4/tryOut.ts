/** Two years ago: two friends, two charms and one chair. */

import { streaks } from '#art/kit/effects/lines';
import { dots, flowers } from '#art/kit/effects/marks';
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
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { playersChair } from '#art/kit/things/computers';
import { monitor } from '#art/kit/things/desk';
import { starCharm } from '#art/kit/things/starCharm';
import { type Catalogue, type Drawing, view } from '#art/picture';
import { eighteen, file, tessel, warm } from './eighteen';

const HIGH = 1624;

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
    at(
      64,
      236,
      `<path d="M0 0H236V92H0z" fill="#fff6e4" ${pen(6)}/>${words('两年前', 118, 64, 56, '#3a2c5a')}`,
      1,
      -2,
    ),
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

export const tryOut: Catalogue = {
  [file('mainbg1')]: view(750, HIGH, underTheLamp),
  [file('mainbg2')]: view(750, HIGH, examRoom),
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
        at(282, 446, starCharm(), 1.25),
        at(588, 449, starCharm(), 1.25),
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
};
