/** Episodes 3 and 4 at home: a small flame, a wet evening, three bowls. */
import { spoken } from '#art/catalogue/bubbles';
import { flame, focusLines, sparks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { dice, glow } from '#art/kit/light';
import { framed, strip } from '#art/kit/panel';
import { panorama } from '#art/kit/panorama';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { place, scenery } from '#art/kit/places/place';
import { HIGH, WIDE } from '#art/kit/places/planes';
import { curtain, outlook } from '#art/kit/places/room';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import { type Catalogue, cut, type Drawing, picture, view } from '#art/picture';

/** The power is still out. */
const room = scenery('bedroomInTheDark', 'night', true);
const hero = { wearing: 'game', light: 'lamp' } as const;
/** What burns throws its light on them from the right. */
const fireLight = { rim: '#ffd08a', air: '#ff8a3a', strength: 0.3 };

/** None falls into a face: `faces` are circles. */
const drops = (
  width: number,
  height: number,
  count: number,
  seed: number,
  faces: readonly (readonly [x: number, y: number, radius: number])[] = [],
): Drawing => {
  const roll = dice(seed);
  return Array.from({ length: count }, () => {
    const [x, y, turn, size] = [roll() * width, roll() * height, roll() * 50 - 25, 0.5 + roll() * 1.1];
    if (faces.some(([fx, fy, radius]) => Math.hypot(x - fx, y - fy) < radius)) return '';
    return `<path transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn.toFixed(0)}) scale(${size.toFixed(2)})" d="M0 -26Q18 4 0 16Q-18 4 0 -26z" fill="#d8f2ff" stroke="#5a9cc8" stroke-width="4"/>`;
  }).join('');
};

/** Water out of a vase, from the upper right. */
const splash = (): Drawing =>
  `<path d="M420 196Q330 160 250 262Q150 270 60 470Q170 390 190 500Q250 400 330 440Q340 330 440 300z" fill="#a8dcf6" stroke="#3f7fb0" stroke-width="8" stroke-linejoin="round"/><path d="M400 226Q320 220 262 306M372 280Q310 300 290 376M190 330Q140 360 116 410" fill="none" stroke="#ffffff" stroke-width="13" stroke-linecap="round"/>
   <g transform="translate(452 216) rotate(-108) scale(.86)"><path d="M-50 -120h100q-20 60 10 120q20 90 -60 100q-80 -10 -60 -100q30 -60 10 -120z" fill="#7fb0a8" stroke="#3a2340" stroke-width="8"/><path d="M-26 -110q-4 60 -26 120" fill="none" stroke="#d8f0e8" stroke-width="12" stroke-linecap="round"/></g>`;

const flower = (x: number, y: number, petals: string, turn: number, size = 1): Drawing =>
  at(
    x,
    y,
    `<path d="M0 0q14 50 -6 104" fill="none" stroke="#3a2340" stroke-width="17" stroke-linecap="round"/><path d="M0 0q14 50 -6 104" fill="none" stroke="#5fae72" stroke-width="8" stroke-linecap="round"/><g fill="${petals}" stroke="#3a2340" stroke-width="5">${[0, 72, 144, 216, 288].map(a => `<ellipse cx="0" cy="-27" rx="17" ry="23" transform="rotate(${a})"/>`).join('')}</g><circle r="13" fill="#ffc04a" stroke="#3a2340" stroke-width="5"/>`,
    size,
    turn,
  );

const steamAbove = (x: number, y: number): Drawing => at(x, y, steam(220, 300, 0.6));

/** Her window and its two curtains, of which one has had an evening. */
const window = (state: 'burning' | 'burnt'): Drawing => {
  const isBurning = state === 'burning';
  const victim = isBurning
    ? stack(
        at(470, 62, curtain(180, 600, '#ee7f72')),
        [480, 560, 640].map((x, i) => at(x, 810 - i * 10, flame(500 + (i % 2) * 150))).join(''),
        at(560, 190, sparks(210, '#ffd27a', 16)),
      )
    : '<path d="M474 62H652V250L628 214L606 296L580 222L556 266L536 206L506 322L474 240z" fill="#c9605c" stroke="#3a2340" stroke-width="7" stroke-linejoin="round"/><path d="M650 236L628 200L606 282L580 208L556 252L536 192L506 308L476 226" fill="none" stroke="#1c1018" stroke-width="28" stroke-linejoin="round"/><path d="M510 62v120M556 62v110M604 62v130" stroke="#a8484c" stroke-width="8"/>';
  return stack(
    flood(706, 770, '#6a3a58', '#a8604c'),
    `<rect x="150" y="88" width="410" height="470" fill="#f4dcc8"/><svg x="168" y="106" width="374" height="434" viewBox="0 0 374 434">${outlook(374, 434, { time: 'night', seed: 9, rains: true })}</svg><path d="M348 106h14v434h-14z M168 300h374v12H168z" fill="#f4dcc8"/><path d="M128 556h454v26H128z" fill="#8a5448"/>`,
    at(64, 62, curtain(170, 600, '#ee7f72')),
    victim,
    '<path d="M30 44h646v16H30z" fill="#5a3040"/><circle cx="30" cy="52" r="18" fill="#f3b93f"/><circle cx="676" cy="52" r="18" fill="#f3b93f"/>',
    isBurning ? glow(560, 480, 620, '#ff8a3a', 0.55) : '',
  );
};

const fire: Catalogue = {
  'pack/bg_1_3/vrbg.png': picture(750, 1276, () =>
    closeUp('varen', {
      ...hero,
      look: { yaw: 8, pitch: -4 },
      mood: { smile: 0.9, lean: 0.9, open: 0.86 },
      at: [375, 330],
      head: 450,
    }),
  ),
  'pack/bg_1_3/mainbg1.png': view(750, HIGH, () =>
    stack(
      room(750, HIGH, [775, 760], 1.25),
      dim(750, HIGH, 0.4, '#16123c'),
      glow(606, 1010, 620, '#ff9a4a', 0.6),
      closeUp('varen', {
        wearing: 'game',
        look: { yaw: -14 },
        mood: { smile: 1, lean: 0.8 },
        at: [310, 690],
        head: 420,
        light: fireLight,
      }),
      closeHand('varen', {
        wearing: 'game',
        hold: 'offer',
        wrist: [630, 1290],
        angle: -100,
        long: 230,
        light: fireLight,
      }),
      at(606, 1090, glow(0, -60, 260, '#ffb45a', 0.8) + flame(150)),
      at(606, 1030, sparks(150, '#ffd27a')),
    ),
  ),
  // 152: the curtain is smaller than the flame.
  'pack/bg_1_3/long1.png': strip(706, 1340, () => [
    framed(
      { width: 706, height: 720, bottom: [0, 50] },
      stack(
        window('burning'),
        closeHand('varen', {
          wearing: 'game',
          hold: 'point',
          wrist: [196, 650],
          angle: -92,
          long: 240,
          light: fireLight,
        }),
        at(186, 408, flame(84)),
      ),
      at(190, 120, soundWord('呼——', 112, { fill: '#ff9a3a' })),
    ),
    framed(
      { y: 750, width: 706, height: 580, top: [0, 50] },
      stack(
        room(706, 580, [900, 700], 1.9),
        glow(740, 330, 620, '#ff8a3a', 0.85),
        closeUp('varen', {
          wearing: 'game',
          look: { yaw: -30, pitch: 6 },
          mood: { smile: 0.7, lean: 1, brow: 0.5 },
          eyes: 'ahead',
          at: [490, 150],
          head: 200,
          light: fireLight,
        }),
        closeUp('lira', {
          look: { yaw: -34, tilt: -4 },
          mood: { open: 1.25, brow: 0.8, gape: 0.7, smile: -0.3, wide: 0.7, lean: 0 },
          eyes: 'ahead',
          at: [200, 310],
          head: 380,
          light: fireLight,
        }),
        at(706, 620, flame(300)),
        at(600, 80, sparks(120, '#ffd27a', 9)),
      ),
    ),
  ]),
  // 153: the vase, flowers and all.
  'pack/bg_1_3/long2.png': strip(706, 1300, () => [
    framed(
      { width: 706, height: 700, bottom: [0, -50] },
      stack(
        flood(706, 700, '#23406e', '#ff9a5a', -50),
        focusLines(706, 700, [560, 170], '#bfe8ff', 0.9),
        at(70, 720, flame(420)),
        at(250, 740, flame(300)),
        closeUp('lira', {
          look: { yaw: 36, tilt: -8 },
          mood: 'angry',
          eyes: 'ahead',
          at: [590, 220],
          head: 260,
          reach: [{ to: [440, 290], hold: 'grip', angle: -70 }, undefined],
          held: at(-96, 50, splash()),
        }),
        flower(214, 130, '#ff9ab0', -20),
        flower(90, 240, '#ffe08a', 30),
        flower(462, 560, '#ffffff', 60),
        drops(440, 640, 22, 5),
      ),
    ),
    framed(
      { y: 690, width: 706, height: 610, top: [50, 0] },
      stack(
        window('burnt'),
        steamAbove(500, 330),
        closeUp('varen', { ...hero, seen: 'back', at: [480, 440], head: 290 }),
        closeUp('lira', {
          seen: 'side',
          facing: 'right',
          look: { yaw: -84, pitch: 8 },
          mood: { open: 0.7, smile: -0.6, frown: 0.5, lean: 0 },
          at: [180, 450],
          head: 270,
          light: 'lamp',
        }),
        flower(470, 352, '#ff9ab0', 14, 1.15),
        drops(706, 480, 12, 8),
      ),
      at(180, 150, soundWord('嘶……', 90, { fill: '#ffffff' })),
    ),
  ]),
  'pack/bg_1_3/wu.png': picture(540, 590, () => at(270, 525, steam(260, 440, 0.85))),
  // 157: both wet.
  'pack/bg_1_3/mainbg2.png': view(750, HIGH, () =>
    stack(
      scenery('bedroomAfterFire', 'night', true)(750, HIGH, [775, 760], 1.2),
      dim(750, HIGH, 0.5, '#16123c'),
      closeUp('varen', {
        ...hero,
        look: { yaw: 26, pitch: -6 },
        mood: { smile: 0.3, brow: 0.4 },
        eyes: 'ahead',
        at: [545, 590],
        head: 370,
      }),
      flower(600, 420, '#ff9ab0', 20, 1.2),
      closeUp('lira', {
        look: { yaw: -24, pitch: 10 },
        mood: { open: 0.7, smile: -0.7, frown: 0.7, lean: 0, gaze: [0.5, -0.4] },
        at: [400, 1260],
        head: 390,
        light: 'lamp',
      }),
      drops(750, HIGH, 60, 12, [
        [545, 620, 170],
        [400, 1290, 180],
      ]),
      at(560, 300, steam(90, 150, 0.5)),
    ),
  ),
  ...spoken('pack/bg_1_3', {
    'pop-01': { tail: 'left' },
    'pop-02': { mood: 'shout', size: 60 },
    'pop-03': { tail: 'right', line: 10 },
    'pop-04': { tail: 'right', line: 6 },
    'pop-05': { tail: 'right' },
    'pop-06': { tail: 'right', line: 6 },
  }),
};

const beforeDinner = picture(WIDE, HIGH, () =>
  place('diningRoomBefore', { width: WIDE, height: HIGH, time: 'night', rains: true }),
);
const table: Catalogue = {
  ...panorama('pack/bg_1_4/screen1', 'trainingRoom', 'night'),
  'pack/bg_1_4/screen2.png': cut(beforeDinner, 1107, 0, 1600, HIGH),
  'pack/bg_1_4/screen3.png': picture(750, HIGH, () =>
    place('diningRoom', {
      width: 750,
      height: HIGH,
      time: 'night',
      rains: true,
      at: [1314, 860],
      zoom: 1.12,
    }),
  ),
  'pack/bg_1_4/screen4.png': picture(750, HIGH, () =>
    place('diningRoom', { width: 750, height: HIGH, time: 'night', rains: true, at: [440, 812] }),
  ),
};

export const home: Catalogue = { ...fire, ...table };
