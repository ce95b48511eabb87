/** The comic of episode 1, until the door: he holds a small light between them, and her memories go out one by one. */
import { fleck, flurry } from '#art/kit/effects/air';
import { focusLines } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { blend, glow, ramp } from '#art/kit/light';
import { shot, strip } from '#art/kit/panel';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { bowl, fridge, steam } from '#art/kit/things/kitchen';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter6/bg_1/${name}.png`;
const dark = { rim: '#8fe8f0', air: '#1c3a66', strength: 0.55, left: true } as const;

/** The blinds are closed: of the day only stripes are left. */
const blinds = (width: number, height: number, from = 0, to = 1): Drawing =>
  Array.from({ length: 12 }, (_, i) => {
    const y = height * (0.08 + i * 0.035);
    return `<path d="M${width * from} ${y}H${width * to}v${i % 3 ? 3 : 5}H${width * from}z" fill="#a8dcf0" fill-opacity="${0.5 - i * 0.02}"/>`;
  }).join('');

const darkness = (width: number, height: number): Drawing => flood(width, height, '#0c1a30', '#1f3c58', 12);

/** What he holds: a pen with a light in it. The tip is at 0, 0. */
const light = (size: number, strength = 1): Drawing =>
  stack(
    blend('screen', glow(0, 0, size, '#bff6ff', strength)),
    blend('screen', glow(0, 0, size * 0.4, '#ffffff', strength)),
    `<circle r="${size * 0.05}" fill="#ffffff"/>`,
  );

const penLight = (long: number): Drawing =>
  `<path d="M0 0l14 ${-long * 0.06}l${long * 0.86} ${-long * 0.03}q26 ${long * 0.09} 0 ${long * 0.18}l${-long * 0.86} ${-long * 0.03}z" fill="#e8eef8" ${pen(6)}/><path d="M${long * 0.5} ${-long * 0.08}v${long * 0.16}" stroke="#3f8a78" stroke-width="12"/>`;

/** She lies on a narrow bed with a white sheet. Stands on its lower edge. */
const onTheCouch = (metre: number): Drawing =>
  stack(
    `<path d="M-330 -110H330l16 46H-346z" fill="#dfeaf4" ${pen(7)}/><path d="M-346 -64H346V-20H-346z" fill="#7fa8c0" ${pen(7)}/><path d="M-280 -20v150M280 -20v150" stroke="#5a7a98" stroke-width="18"/><path d="M200 -150q90 -26 130 12v34H200z" fill="#ffffff" ${pen(6)}/>`,
    person('lira', {
      stance: 'onBack',
      mood: { open: 0.9, brow: 0.3 },
      at: [0, -100],
      metre,
      furniture: false,
      light: dark,
    }),
  );

/** A form that no hospital has printed. */
const secretForm = (): Drawing =>
  stack(
    `<path d="M0 0H420V560H0z" fill="#1c2234" ${pen(7, '#0a0c18')}/><path d="M30 30H390V530H30z" fill="none" stroke="#5a688a" stroke-width="4"/>`,
    words('余光携带者', 210, 120, 56, '#dfe8ff'),
    words('处理办法', 210, 184, 44, '#9fb0d8'),
    Array.from(
      { length: 5 },
      (_, i) =>
        `<path d="M60 ${250 + i * 44}H${i % 2 ? 300 : 356}" stroke="#5a688a" stroke-width="12" stroke-linecap="round"/>`,
    ).join(''),
    '<circle cx="316" cy="470" r="44" fill="none" stroke="#c23a4a" stroke-width="8"/><path d="M316 444q-16 22 0 40q16 -18 0 -40z" fill="#c23a4a"/>',
  );

/** He asks for her eyes: as a doctor, as an officer, as himself. */
const doctor = (
  wearing: 'white' | 'officer' | 'private',
  mood: Partial<Expression>,
  [from, to]: readonly [string, string],
  [x, y, head]: readonly [number, number, number],
): Drawing =>
  stack(
    flood(700, 680, from, to, 20),
    closeUp('halden', { wearing, mood, look: { yaw: 6, pitch: -4 }, at: [x, y], head }),
  );

/** Something that she remembers: warm while it is there. */
const memory = (y: number, height: number, inside: Drawing): Drawing =>
  at(
    0,
    y,
    stack(
      glow(375, height / 2, 430, '#ffb45a', 0.5, height / 860),
      shot(0, height, inside, { x: 75, width: 600, rim: '#ffd9a0' }),
    ),
  );

const curtainFire = (): Drawing =>
  stack(
    scenery('bedroom', 'night')(600, 520, [1400, 800], 1.5),
    dim(600, 520, 0.2, '#ff6a2a'),
    person('varen', {
      stance: 'hip',
      mood: { open: 0.8, smile: 0.4 },
      at: [300, 620],
      metre: 290,
      light: 'lamp',
    }),
    flurry({ width: 600, height: 520, bit: fleck, colours: ['#ffd27a', '#ff8a3a'], count: 60, size: 12 }),
  );

const soup = (isThere: boolean): Drawing =>
  stack(
    scenery('diningRoom', 'night')(600, 540, [1353, 900], 1.3),
    isThere
      ? closeUp('varen', {
          mood: { open: 0.5, gape: 0.5, wide: 0.5, brow: 0.2 },
          look: { yaw: 18, pitch: -10 },
          eyes: 'ahead',
          at: [360, 210],
          head: 330,
          light: 'lamp',
        })
      : dim(600, 540, 0.62, '#101c34'),
    at(170, 520, bowl('#e8563a'), 7),
    isThere ? at(90, 250, steam(150, 170, 0.7)) : '',
  );

const lampRow = (count: number): Drawing =>
  Array.from({ length: 6 }, (_, i) => {
    const x = 110 + i * 106;
    const isLit = i < count;
    return `${isLit ? glow(x, 60, 90, '#ffcf70', 0.8) : ''}<path d="M${x} 20q-22 36 0 60q22 -24 0 -60z" fill="${isLit ? '#ffe0a0' : '#2c3a58'}"/>`;
  }).join('');

const strips: Catalogue = {
  // Three things at a desk, and one of them is not from here.
  [file('long1')]: strip(700, 3200, () => [
    shot(
      60,
      640,
      stack(
        darkness(700, 680),
        blinds(700, 680),
        closeHand('halden', { hold: 'pen', wrist: [560, 430], angle: -160, long: 300, light: dark }),
        at(262, 250, light(300)),
      ),
      { bottom: [0, 40] },
    ),
    shot(
      760,
      780,
      stack(
        flood(700, 800, '#6a4f4a', '#3a2a38', 20),
        at(120, 150, `<path d="M0 0H440V580H0z" fill="#f4f8fc" ${pen(7)}/>`, 1, -9),
        at(190, 170, secretForm(), 1, 5),
        closeHand('halden', { hold: 'flat', wrist: [40, 760], angle: -52, long: 330 }),
        dim(700, 800, 0.25, '#10243a'),
      ),
      { top: [0, 40], bottom: [30, 0] },
    ),
    shot(
      1590,
      810,
      stack(
        darkness(700, 840),
        blinds(700, 840, 0.5),
        closeUp('halden', {
          mood: { open: 0.45, brow: 0.2, frown: -0.7, smile: -0.2 },
          look: { yaw: 24, pitch: -14 },
          eyes: 'ahead',
          at: [360, 480],
          head: 560,
          light: dark,
        }),
      ),
      { top: [30, 0], bottom: [0, 30] },
    ),
    shot(
      2450,
      730,
      stack(
        flood(700, 760, '#c8dcea', '#7fa4c0'),
        `<path d="M120 90Q360 -20 620 110L660 760H80z" fill="#ffffff" ${pen(6, '#8fb0c8')}/>`,
        closeUp('lira', {
          mood: { open: 1.1, brow: 0.5, frown: -0.4, smile: 0 },
          look: { yaw: -4, pitch: 6, tilt: 6 },
          at: [400, 420],
          head: 480,
        }),
        dim(700, 760, 0.3, '#10243a'),
        at(90, 690, light(330, 0.8)),
      ),
      { top: [0, 30] },
    ),
  ]),
  [file('long2')]: strip(750, 1760, () => [
    shot(
      20,
      470,
      stack(
        flood(700, 500, '#0c1a30', '#16304a'),
        closeUp('lira', { mood: { open: 1.15 }, look: { yaw: 0, pitch: 0 }, at: [350, 60], head: 1700 }),
        at(62, 226, light(110, 0.9)),
        at(548, 214, light(110, 0.9)),
      ),
      { x: 25 },
    ),
    shot(540, 1190, stack(darkness(700, 1190), blinds(700, 1190), at(350, 700, light(420, 0.5))), { x: 25 }),
  ]),
  [file('long2_1')]: picture(750, 1220, () =>
    shot(
      24,
      1190,
      stack(
        darkness(700, 1190),
        blinds(700, 1190),
        [-14, 14].map(shift => at(shift, shift / 2, trembling(0.28))).join(''),
        trembling(1),
        focusLines(700, 1190, [214, 888], '#bff6ff', 0.85),
      ),
      { x: 25 },
    ),
  ),
  [file('long2_2')]: picture(750, 1220, () =>
    shot(
      24,
      1190,
      stack(
        darkness(700, 1190),
        blinds(700, 1190),
        closeUp('halden', {
          mood: { open: 0.55, brow: 0.3, frown: -0.8, smile: -0.3 },
          look: { yaw: 40, pitch: -6 },
          eyes: 'ahead',
          at: [470, 400],
          head: 500,
          light: dark,
        }),
        closeHand('halden', { hold: 'pen', wrist: [620, 1150], angle: -140, long: 250, light: dark }),
        at(392, 1112, light(230)),
      ),
      { x: 25 },
    ),
  ),
  // The same three words, from three men who are one.
  [file('long3')]: strip(700, 1960, () => [
    shot(
      60,
      580,
      doctor('white', { open: 0.85, brow: 0.1, smile: 0.3 }, ['#bfe0e4', '#6fa8b8'], [400, 300, 380]),
      {
        bottom: [0, 30],
      },
    ),
    shot(
      690,
      560,
      stack(
        doctor(
          'officer',
          { open: 0.7, brow: -0.3, frown: 0.3, smile: -0.1 },
          ['#2c3450', '#0a0e20'],
          [520, 250, 460],
        ),
        dim(700, 640, 0.18, '#1c2c66'),
      ),
      { top: [0, 30], bottom: [30, 0] },
    ),
    shot(
      1290,
      650,
      stack(
        doctor(
          'private',
          { open: 0.95, brow: 0.5, frown: -0.9, smile: 0.1, tears: 0.7, blush: 0.6 },
          ['#ffd9a8', '#e88a7a'],
          [360, 400, 620],
        ),
        sparkle(700, 640, 30, ['#ffffff', '#ffe9b0'], 6),
      ),
      { top: [30, 0] },
    ),
  ]),
  // A curtain, a spoon of soup; and then only the soup.
  [file('long4')]: strip(750, 2710, () => [
    shot(
      40,
      400,
      stack(
        dim(700, 430, 1, '#12263e'),
        closeUp('lira', {
          mood: { open: 0, brow: 0.3, smile: 0.3 },
          look: { yaw: 20, tilt: 18 },
          at: [520, 190],
          head: 340,
          light: dark,
        }),
        at(330, 90, light(220, 0.7)),
      ),
      { x: 25, bottom: [0, 30] },
    ),
    at(0, 560, lampRow(6)),
    memory(660, 520, curtainFire()),
    at(0, 1290, lampRow(4)),
    memory(1620, 540, soup(true)),
    at(0, 2250, lampRow(2)),
    memory(2400, 290, at(0, -180, soup(false))),
  ]),
  // A lamp in a fridge, a third bowl; and then somebody else's name.
  [file('long5')]: strip(700, 3760, () => [
    shot(40, 620, stack(kitchen(0.9), at(0, 0, sparkle(700, 640, 18, ['#ffe9b0'], 9))), { bottom: [0, 30] }),
    shot(930, 780, stack(kitchen(0.3), dim(700, 800, 0.24, '#101c34')), { top: [0, 30] }),
    shot(1960, 500, stack(threeBowls(), dim(700, 520, 0.36, '#101c34')), { bottom: [0, 20] }),
    shot(
      2660,
      540,
      stack(
        darkness(700, 560),
        closeUp('lira', {
          mood: { open: 0, brow: 0.5, frown: -0.6, gape: 0.2, tears: 0.9 },
          look: { yaw: 14, tilt: -14 },
          at: [470, 290],
          head: 470,
          light: dark,
        }),
        at(80, 500, light(300, 0.8)),
      ),
      { top: [0, 20], bottom: [0, 30] },
    ),
    shot(
      3250,
      490,
      stack(
        flood(700, 520, '#16304a', '#0a1222'),
        focusLines(700, 520, [330, 260], '#bff6ff', 0.5),
        closeHand('halden', { hold: 'fist', wrist: [60, 480], angle: -34, long: 420, light: dark }),
        at(500, 330, penLight(300), 1, -24),
        at(420, 200, penLight(240), 1, -70),
        at(360, 250, light(230, 0.9)),
      ),
      { top: [0, 30] },
    ),
  ]),
};

function trembling(strength: number): Drawing {
  const hand = closeHand('halden', { hold: 'pen', wrist: [600, 940], angle: -142, long: 400, light: dark });
  return strength < 1 ? `<g opacity="${strength}">${hand}</g>` : stack(hand, at(214, 888, light(340)));
}

/** He asks a fridge a question. Less and less of him is left. */
function kitchen(there: number): Drawing {
  const [wall, fill] = ramp([
    [0, '#5a4a78'],
    [1, '#2c2448'],
  ]);
  return stack(
    wall,
    `<rect width="700" height="800" fill="${fill}"/>`,
    glow(250, 330, 460, '#fff0c0', there * 0.8),
    at(210, 700, fridge('#e8f0f4'), 4),
    `<g opacity="${there}">${person('varen', { stance: 'thinking', facing: 'left', mood: { open: 1, brow: 0.4 }, eyes: 'ahead', at: [500, 760], metre: 340, light: 'lamp' })}</g>`,
  );
}

function threeBowls(): Drawing {
  return stack(
    scenery('diningRoom', 'night')(700, 520, [1353, 700], 1.2),
    '<path d="M0 330H700V520H0z" fill="#8a5540"/><path d="M0 330H700v14H0z" fill="#c88a5a"/>',
    at(130, 440, bowl('#5fa8c8'), 6),
    at(350, 480, bowl('#f0b544'), 6.4),
    at(570, 440, bowl('#e8563a'), 6),
    at(505, 230, steam(130, 140, 0.9)),
  );
}

export const memories: Catalogue = {
  ...strips,
  [file('mainbg1')]: view(750, HIGH, () =>
    stack(
      darkness(750, HIGH),
      `<path d="M120 250H630V800H120z" fill="#16304a" ${pen(10, '#0a1426')}/>`,
      at(120, 210, blinds(510, 1330)),
      glow(375, 520, 420, '#8fd8f0', 0.25),
      '<path d="M0 1290H750V1624H0z" fill="#0c1830"/>',
      at(375, 1290, onTheCouch(330)),
    ),
  ),
  // He leans over her.
  [file('mainbg1_1')]: picture(750, 1110, () =>
    stack(
      person('halden', {
        stance: 'bowing',
        facing: 'right',
        mood: { open: 0.6, brow: 0.2, frown: -0.5 },
        eyes: 'ahead',
        at: [330, 1066],
        metre: 410,
        light: dark,
      }),
      at(375, 1290 - 344, onTheCouch(330)),
      at(520, 640, light(240)),
    ),
  ),
};
