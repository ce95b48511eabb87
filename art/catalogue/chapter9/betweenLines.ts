/** What she sees while others talk: her own lids, three lamps, eleven times the same words, and two pairs of hands. */

import { inHand } from '#art/catalogue/chapter8/inHand';
import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { behind, inFolder, whole } from '#art/kit/moment';
import { nightSky, stars } from '#art/kit/outdoors/sky';
import { streetLamp } from '#art/kit/outdoors/street';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, inside } from '#art/kit/people/draw/paint';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { bottle, tray } from '#art/kit/things/table';
import type { Drawing } from '#art/picture';
import { cityInTheClouds, townAtNight } from './bothAlight';
import { corridor } from './hall';

const lashes = (y: number, bend: number): Drawing =>
  `<path d="${Array.from({ length: 17 }, (_, i) => {
    const x = -20 + i * 49;
    const root = y + bend * (1 - ((x - 375) / 395) ** 2);
    const lean = (x - 375) * 0.12;
    return `M${x} ${root.toFixed(0)}q${(lean * 0.3).toFixed(0)} 46 ${lean.toFixed(0)} 84`;
  }).join('')}" fill="none" stroke="#1c0a18" stroke-width="11" stroke-linecap="round"/>`;

/** From inside: something bright goes by. */
const lids = (peeps: boolean): Drawing =>
  stack(
    flood(750, 1624, '#7a3038', '#3a1428'),
    glow(520, 330, 460, '#ffb47a', 0.75),
    distant(
      '<path d="M-20 240Q375 120 770 250M-20 420Q375 330 770 410" fill="none" stroke="#a8505a" stroke-width="10" stroke-opacity=".5"/>',
      9,
    ),
    peeps
      ? inside(
          'M-20 560Q375 380 770 560Q375 740 -20 560z',
          behind('homeStreet', 12, { time: 'dusk', at: [1700, 812] }),
        )
      : '',
    peeps
      ? `<path d="M-20 560Q375 740 770 560" fill="none" ${pen(12, '#1c0a18')}/>`
      : `<path d="M-20 540Q375 760 770 540" fill="none" ${pen(14, '#1c0a18')}/>`,
    peeps ? lashes(560, -90) : lashes(540, 110),
  );

/** He has wiped it, and then his hands. */
const wiped = (): Drawing =>
  stack(
    surface(path('-20,-20! 770,-20! 770,1700! -20,1700!'), dyed('#c8d8dc'), { depth: 8 }),
    at(380, 210, tray(), 1.25),
    at(120, 560, bottle('#ffb35c'), 1.1),
    at(390, 1400, tray(), 1.7),
  );

/** They come on one after the other, and she has still not answered. */
const lamps = (): Drawing =>
  stack(
    behind('campGround', 4, { time: 'dusk', at: [1250, 812] }),
    dim(750, 1624, 0.34, '#2a1c58'),
    [
      [40, '#ff9a6a'],
      [275, '#8fe0b0'],
      [510, '#9fd0ff'],
    ]
      .map(([x, colour]) =>
        stack(
          at(Number(x), 1060, streetLamp(String(colour), true), 2.44),
          glow(Number(x) + 109, 270, 170, String(colour), 0.9),
        ),
      )
      .join(''),
    person('lira', { seen: 'back', stance: 'walking', at: [290, 1150], height: 620, light: 'dusk' }),
    person('dorin', {
      stance: 'greeting',
      look: { yaw: -50 },
      eyes: 'ahead',
      at: [500, 1150],
      height: 570,
      light: 'dusk',
    }),
  );

/** Not a word of it has been changed. */
const eleven = (): Drawing =>
  stack(
    nightSky(750, 1624, '#c07a98'),
    stars(750, 700, 30, 8),
    distant(townAtNight(), 5),
    inHand(
      'lira',
      'Varen',
      '#c8403a',
      Array.from({ length: 11 }, (_, i) =>
        at(
          22,
          84 + i * 60,
          `<path d="M0 0H150V46H0z" fill="#ffffff" ${pen(3, '#c8a0a0')}/>${words('你在哪。', 75, 33, 30, '#3a2438')}`,
        ),
      ).join(''),
    ),
  );

const stern = { open: 0.8, frown: 0.7, brow: -0.1, smile: -0.4, lean: 0 };

/** The tower is narrow, and she stands between them. */
const crossed = (): Drawing =>
  stack(
    nightSky(750, 1624, '#c07a98'),
    stars(750, 500, 30, 8),
    distant(at(-100, 30, cityInTheClouds(), 0.7), 4),
    closeUp('halden', {
      wearing: 'private',
      facing: 'left',
      at: [590, 350],
      head: 330,
      look: { yaw: 64 },
      eyes: 'ahead',
      mood: stern,
      light: 'night',
    }),
    closeUp('varen', {
      wearing: 'modern',
      facing: 'right',
      at: [160, 370],
      head: 330,
      look: { yaw: -64 },
      eyes: 'ahead',
      mood: stern,
      light: 'night',
    }),
    closeUp('lira', {
      at: [375, 650],
      head: 270,
      look: { yaw: 0 },
      mood: { open: 1.1, brow: 0.6, frown: -0.6, smile: -0.3, gaze: [0.8, -0.4], lean: 0 },
      light: 'night',
    }),
    inside('M0 1000H750V1624H0z', flood(750, 1624, '#1a1a56', '#8a5a90') + townAtNight()),
    `<path d="M-10 1000H760" ${pen(26, '#8a78c8')}/>`,
  );

/** One of them can make fire. The other one has been him for two years. */
const hands = (): Drawing =>
  stack(
    distant(at(-750, 0, corridor()), 9),
    dim(750, 1624, 0.45, '#1c1844'),
    glow(210, 560, 260, '#ff8a4a', 0.7),
    glow(560, 560, 260, '#7fd0ff', 0.6),
    closeHand('varen', {
      wearing: 'modern',
      hold: 'relaxed',
      wrist: [190, 410],
      angle: 82,
      arm: -98,
      long: 320,
      light: 'night',
    }),
    at(60, 560, sparkle(300, 240, 12, ['#ffd27a', '#ff9a4a'], 9, 5)),
    closeHand('teoric', {
      wearing: 'club',
      left: true,
      hold: 'mouse',
      wrist: [570, 410],
      angle: 98,
      arm: -82,
      long: 320,
      light: 'night',
    }),
  );

export const betweenLines = inFolder('pack/chapter9/between', {
  lids: whole(() => lids(false)),
  peeps: whole(() => lids(true)),
  wiped: whole(wiped),
  lamps: whole(lamps),
  eleven: whole(eleven),
  crossed: whole(crossed),
  hands: whole(hands),
});
