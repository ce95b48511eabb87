/** Two cups for three: who looks at whom, and who gets what is left. */
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { closeUp, person } from '#art/kit/people/person';
import { dark } from '#art/kit/people/silhouette';
import { at, flood, stack } from '#art/kit/shapes';
import { bubbleTea } from '#art/kit/things/props';
import type { Drawing } from '#art/picture';

/** Halden looks at the ground: so far there is somebody lying there. */
const looksDown = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#e8d4b8', '#c8a890'),
    Array.from(
      { length: 9 },
      (_, i) =>
        `<path d="M0 ${90 + i * i * 22}h750" stroke="#a88a78" stroke-width="${4 + i}" stroke-opacity=".6"/>`,
    ).join(''),
    `<g transform="translate(250 440) skewX(-8) scale(1 -.32)" opacity=".62">${dark(person('varen', { wearing: 'modern', stance: 'standing', seen: 'front', at: [0, 0], height: 1350 }), '#3a2a5c')}</g>`,
    at(
      250,
      450,
      person('varen', {
        wearing: 'modern',
        stance: 'standing',
        seen: 'front',
        at: [0, 0],
        height: 1350,
        light: 'day',
      }),
    ),
    closeUp('halden', {
      wearing: 'private',
      at: [600, 420],
      head: 330,
      look: { yaw: 44, pitch: -30, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 0.6, frown: 0.3, smile: -0.2, lean: 0 },
      light: 'day',
    }),
  );

const stripes = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#ffe0c0', '#ff9a8a'),
    [0, 1, 2, 3, 4, 5]
      .map(i => `<path d="M${i * 136} 0h68V1640h-68z" fill="#ffffff" fill-opacity=".35"/>`)
      .join(''),
  );

/** Everybody would like to know. */
const allWait = (): Drawing => {
  const asks = { open: 1.15, brow: 0.7, smile: 0.2, lean: 0 };
  return stack(
    stripes(),
    closeUp('teaSeller', {
      at: [418, 290],
      head: 240,
      look: { pitch: -6 },
      mood: { ...asks, gape: 0.2 },
      light: 'day',
    }),
    closeUp('halden', {
      wearing: 'private',
      at: [112, 500],
      head: 310,
      look: { yaw: -16, pitch: -8, tilt: 8 },
      mood: { ...asks, open: 0.95, wry: 0.8 },
      light: 'day',
    }),
    closeUp('varen', {
      wearing: 'modern',
      at: [624, 490],
      head: 310,
      look: { yaw: 16, pitch: -8, tilt: -8 },
      mood: asks,
      light: 'day',
    }),
  );
};

/** He means the train. */
const betweenThem = (): Drawing =>
  stack(
    stripes(),
    closeUp('halden', {
      wearing: 'private',
      at: [130, 370],
      head: 290,
      look: { yaw: -34, pitch: -14 },
      eyes: 'ahead',
      mood: { open: 0.75, wry: 0.8, smile: 0.2, lean: 0.4 },
      light: 'day',
    }),
    closeUp('varen', {
      wearing: 'modern',
      at: [620, 360],
      head: 290,
      look: { yaw: 34, pitch: -16 },
      eyes: 'ahead',
      mood: { open: 1.1, brow: 0.6, smile: 0, lean: 0 },
      light: 'day',
    }),
    closeUp('lira', {
      at: [375, 560],
      head: 290,
      look: { yaw: 6, pitch: 2, tilt: -5 },
      mood: {
        open: 1.25,
        wide: 1.2,
        gape: 0.7,
        teeth: 1,
        smile: 0.5,
        brow: 0.9,
        frown: -0.5,
        lean: 0,
        blush: 0.9,
      },
      reach: [
        { to: [120, 730], hold: 'stop', angle: -100 },
        { to: [640, 730], hold: 'stop', angle: -80 },
      ],
      light: 'day',
    }),
  );

/** He always catches her by it. */
const blinks = (open: number): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#ffe9c8', '#ffb0a0'),
    closeUp('halden', {
      wearing: 'private',
      at: [375, 450],
      head: 480,
      look: { yaw: 12, pitch: -4, tilt: 4 },
      mood: { open, smile: -0.1, lean: 0, brow: 0.4, frown: -0.3, blush: open ? 1 : 0.2, gaze: [open, 0] },
      light: 'day',
    }),
  );

/** Half a cup, and his shoulders come down. */
const herCup = (): Drawing =>
  stack(
    behind('teaStall', 7, { time: 'day', at: [1300, 800], zoom: 1.3 }),
    closeUp('halden', {
      wearing: 'private',
      at: [330, 380],
      head: 360,
      look: { yaw: -24, pitch: -14, tilt: 6 },
      mood: { open: 0, smile: 0.5, brow: 0.4, frown: -0.5, lean: 0, wide: 0.5, blush: 0.6 },
      reach: [undefined, { to: [580, 800], hold: 'cup', angle: 190 }],
      held: bubbleTea(
        510,
        610,
        1.2,
        -6,
        '<path d="M-104 -24L-6 130" stroke="#38201c" stroke-width="18" stroke-linecap="round"/><path d="M-104 -24L-6 130" stroke="#ff7a6a" stroke-width="11" stroke-linecap="round"/>',
      ),
      light: 'day',
    }),
  );

/** Somebody else is on the line, and his face has gone out. */
const call = (): Drawing =>
  stack(
    behind('teaStall', 7, { time: 'day', at: [1300, 800], zoom: 1.3 }),
    `<path d="M0 0H750V1624H0z" fill="#1a1a4c" fill-opacity=".32"/>`,
    closeUp('halden', {
      wearing: 'private',
      at: [330, 390],
      head: 370,
      look: { yaw: -16, pitch: -22 },
      eyes: 'ahead',
      mood: { open: 0.62, frown: 0, brow: 0, smile: 0, lean: 0 },
      reach: [undefined, { to: [625, 780], hold: 'phone', angle: -118 }],
      light: 'screen',
    }),
  );

/** She has none left, and he has kept some. */
const hisCup = (): Drawing =>
  stack(
    behind('teaStall', 7, { time: 'day', at: [1300, 800], zoom: 1.3 }),
    closeUp('varen', {
      wearing: 'modern',
      at: [330, 390],
      head: 380,
      look: { yaw: -10, pitch: -8, tilt: 6 },
      mood: { open: 0.8, smile: 0.5, frown: -0.5, brow: 0.3, lean: 0, blush: 0.7 },
      reach: [undefined, { to: [600, 800], hold: 'cup', angle: 190 }],
      held: bubbleTea(520, 560, 1.35, -6),
      light: 'day',
    }),
  );

export const atTheStall = inFolder('pack/chapter2/bg_2', {
  looksDown: whole(looksDown),
  allWait: whole(allWait),
  betweenThem: whole(betweenThem),
  blinks: whole(() => blinks(0)),
  caught: piece([200, 380, 380, 200], () => blinks(0.8)),
  herCup: whole(herCup),
  call: whole(call),
  hisCup: whole(hisCup),
});
