/** What people tell in passing: a needle, a wall, a lunch that gets cold, a key that cannot be found. */
import { burst } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand, little } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import { OLD_STAR, starCharm } from '#art/kit/things/starCharm';
import type { Drawing } from '#art/picture';
import { lunch } from './atHerLeft';
import { scenes } from './scenes';

const syringe = (): Drawing =>
  `<path d="M-190 0H-90" stroke="#7a88a4" stroke-width="6"/><path d="M-90 -12H-70V12H-90z" fill="#5fa8c8" ${pen(5)}/><path d="M-70 -28H110V28H-70z" fill="#e8f6fc" ${pen(6)}/><path d="M-66 -24H20V24H-66z" fill="#e0503a"/><path d="M20 -24h12v48h-12z" fill="#3a3660"/><path d="M32 0H170" stroke="#c0cede" stroke-width="13"/><path d="M110 -48V48M172 -36V36" ${pen(13)}/>`;

/** For afterwards, with a star on it. */
const plaster = (): Drawing =>
  `<path d="M-150 -46H150Q196 -46 196 0T150 46H-150Q-196 46 -196 0T-150 -46z" fill="#ffc890" ${pen(6)}/><path d="M-54 -44H54V44H-54z" fill="#ffe4c0"/><path d="M0 -30L9 -9L32 -7L14 7L20 30L0 17L-20 30L-14 7L-32 -7L-9 -9z" fill="#e8604a"/>`;

/** Last year. He did not say a word. */
const needle = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#e4f4f2', '#a8d0cc'),
    closeUp('teoric', {
      wearing: 'club',
      at: [540, 330],
      head: 350,
      look: { yaw: 26, pitch: -4 },
      eyes: 'ahead',
      mood: { open: 0.78, smile: 0, lean: 0 },
      light: 'day',
    }),
    closeUp('jory', {
      at: [220, 500],
      head: 350,
      look: { yaw: -8, tilt: 6 },
      mood: { smile: 1, gape: 0.5, teeth: 1, wide: 1.1, blush: 0.8 },
      light: 'day',
    }),
    closeHand('teoric', {
      wearing: 'club',
      hold: 'cover',
      wrist: [400, 532],
      angle: 184,
      arm: 36,
      long: 250,
      left: true,
      shadow: 0.5,
    }),
    `<path d="M-20 1010H770V1640H-20z" fill="#5fa89c"/><path d="M-20 1000H770V1030H-20z" fill="#e4f4f2" ${pen(6)}/>`,
    at(520, 830, syringe(), 1.1, -14),
    closeHand('nurse', { hold: 'grip', wrist: [748, 900], angle: 214, arm: 30, long: 230, light: 'day' }),
    at(250, 1330, plaster(), 1, -8),
  );

/** Forty matches, and this is what they looked like from inside. */
const wall = (): Drawing =>
  stack(
    behind('gameCity', 6, { time: 'night', at: [1350, 900] }),
    dim(WIDTH, HEIGHT, 0.2, '#1a1040'),
    surface(path('-30,160! 300,150! 296,1700! -30,1700!'), dyed('#7a74a0'), {
      depth: 20,
      more: Array.from(
        { length: 12 },
        (_, row) =>
          `<path d="M-30 ${190 + row * 120}H300M${row % 2 ? 60 : 170} ${190 + row * 120}v120" stroke="#4a4474" stroke-width="9"/>`,
      ).join(''),
    }),
    at(300, 500, burst(130, '#ffe08a', '#c8503c')),
    little('varen', {
      stance: 'walking',
      from: 90,
      at: [400, 1190],
      height: 800,
      big: 1.9,
      wearing: 'game',
      mood: { open: 0.55, smile: -0.6, lean: 0, frown: 0.5 },
      light: { rim: '#ffd27a', air: '#5a3a8c', strength: 0.3 },
    }),
  );

/** It came in the second minute. */
const desk = (his: Partial<Expression> = {}, isHot = true): Drawing =>
  stack(
    distant(scenes['pack/chapter6/bg_2/screen3.png']?.draw() ?? '', 8),
    closeUp('kexa', {
      at: [375, 370],
      head: 390,
      look: { yaw: isHot ? -14 : 8, pitch: isHot ? 4 : -8, tilt: -5 },
      mood: { open: 1.15, brow: 0.8, gape: 0.8, wide: 1, teeth: 1, smile: 0.7, ...his },
      light: 'stage',
    }),
    `<path d="M-20 850H770V1640H-20z" fill="#7a2fb8"/><path d="M-20 840H770V880H-20z" fill="#f4f0ff" ${pen(6)}/>`,
    at(375, 760, lunch(), 0.92, -2),
    isHot ? at(330, 690, steam(170, 90, 0.9)) : '',
    `<path d="M60 1190H690V1410H60z" fill="#4a1c84" ${pen(6)}/>`,
    words('KEXA', 375, 1350, 150, '#ffd24a'),
  );

/** Her left hand looks for what her right hand holds. */
const bag = (hasKey = false): Drawing =>
  stack(
    distant(at(-560, 0, scenes['pack/chapter6/bg_2/screen4_late_1.jpg']?.draw() ?? ''), 8),
    glow(160, 300, 320, '#ffb45a', 0.5),
    closeUp('mirela', {
      at: [470, 360],
      head: 390,
      look: { yaw: -12, pitch: -30, tilt: 5 },
      mood: { open: 0.28, smile: 0.05, lean: 0, frown: -0.9, brow: 0.3, blush: 0.6, gaze: [0.2, 0.9] },
      reach: [
        { to: [150, 616], hold: hasKey ? 'key' : 'fist', angle: -84 },
        { to: [560, 1180], hold: 'rest', angle: 110 },
      ],
      light: 'night',
    }),
    surface(
      path('236,900! 330,872 500,862 660,872 752,900! 800,1180 770,1660! 220,1660! 190,1180'),
      dyed('#a8344e'),
      {
        depth: 24,
        folds: [
          [path('300,930 280,1100 310,1300'), 18],
          [path('690,930 710,1100 680,1300'), 18],
        ],
        more: '<path d="M236 900Q490 948 752 900" fill="none" stroke="#ffd45c" stroke-width="15"/>',
      },
    ),
    `<path d="M300 900Q330 690 500 684Q660 690 690 900" fill="none" ${pen(30)}/><path d="M300 900Q330 690 500 684Q660 690 690 900" fill="none" stroke="#7a2038" stroke-width="18"/>`,
    at(262, 980, starCharm(OLD_STAR), 0.9, 6),
  );

export const asides = {
  ...inFolder('pack/chapter6/bg_1/aside', { needle: whole(needle) }),
  ...inFolder('pack/chapter6/bg_2/aside', {
    wall: whole(wall),
    lunch: whole(() => desk()),
    cold: piece([160, 60, 430, 640], () =>
      desk({ open: 0.9, frown: -1, smile: -0.6, gape: 0.5, tears: 1 }, false),
    ),
    bag: whole(() => bag()),
    key: piece([0, 380, 340, 470], () => bag(true)),
  }),
};
