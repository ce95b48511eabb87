/** The haunted house: whoever lives here is examined, and somebody is afraid of something else. */
import { glow } from '#art/kit/light';
import { inFolder, piece, whole } from '#art/kit/moment';
import { layered } from '#art/kit/people/body/stack';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { type Ask, closeUp, layersOf, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { type Drawing, view } from '#art/picture';

const HIGH = 1624;
const ink = '#140e28';

const coffin = (): Drawing =>
  `<path d="M-70 0L-96 -230L-50 -330H50L96 -230L70 0z" fill="#5a3a4c" ${pen(8, ink)}/><path d="M-46 -24L-66 -224L-36 -300H36L66 -224L46 -24z" fill="#3c2438"/><path d="M0 -270V-120M-40 -220H40" ${pen(14, '#8a6a7c')}/>`;

const pumpkin = (): Drawing =>
  stack(
    glow(0, 0, 170, '#ffa03a', 0.6),
    `<ellipse rx="70" ry="54" fill="#e8782c" ${pen(7, ink)}/><path d="M-8 -52q0 -30 22 -34" ${pen(12, '#4a7a4c')} fill="none"/><path d="M-40 -8l16 -22l16 22z M8 -8l16 -22l16 22z M-44 12q44 40 88 0l-16 4l-10 12l-12 -10l-14 10l-12 -12z" fill="#ffe08a"/>`,
  );

/** As wide as the camera needs it. Its guests see nobody yet. */
const house = (): Drawing =>
  stack(
    flood(1460, 1010, '#241a4c', '#4a2c68'),
    Array.from(
      { length: 7 },
      (_, i) =>
        `<path d="M${i * 220 - 20} 0V980" ${pen(10, '#1c1440')}/><path d="M${i * 220 + 40} 150q70 -90 140 0v260h-140z" fill="#1a1238" ${pen(9, '#5a4480')}/><path d="M${i * 220 + 110} 100V410M${i * 220 + 40} 270h140" ${pen(7, '#5a4480')}/>`,
    ).join(''),
    glow(820, 250, 300, '#9fe0c8', 0.3),
    '<path d="M0 60Q200 160 420 40M420 40Q700 190 960 50M960 50Q1220 170 1460 60" fill="none" stroke="#c8b8e8" stroke-width="5" stroke-opacity=".5"/>',
    `<path d="M0 960H1460V${HIGH}H0z" fill="#1c1436"/><path d="M0 950H1460v20H0z" fill="#5a4480"/>`,
    at(420, 970, coffin()),
    at(820, 970, coffin()),
    at(1190, 970, coffin()),
    at(590, 880, pumpkin()),
    at(1350, 890, pumpkin(), 0.8),
    at(130, 880, pumpkin(), 0.9),
  );

const inside = (x: number): Drawing => at(-x, 0, house());
const byPumpkin = { rim: '#ffb45a', air: '#5a48b0', strength: 0.32 };
const undead = { rim: '#b8ffd8', air: '#4ab08a', strength: 0.5 };

/** What everybody here stands behind. */
const lid = (y = 930): Drawing =>
  `<path d="M-20 ${y}H770V1640H-20z" fill="#3c2438"/><path d="M-20 ${y}H770V${y + 34}H-20z" fill="#6a4a5c" ${pen(6, ink)}/><path d="M375 1230V1560M290 1320H460" ${pen(26, '#6a4a5c')}/>`;

/** He goes ahead, he said. Three steps ago. */
const dark = (his: Partial<Expression>, hers: Partial<Expression>, turn: number): Drawing =>
  stack(
    inside(330),
    glow(120, 800, 420, '#ffa03a', 0.4),
    closeUp('halden', {
      wearing: 'private',
      at: [520, 410],
      head: 345,
      look: { yaw: turn, pitch: -4, tilt: 4 },
      mood: { lean: 0, ...his },
      light: byPumpkin,
      bottom: 1050,
    }),
    closeUp('lira', {
      at: [220, 530],
      head: 315,
      look: { yaw: -14, pitch: 6, tilt: -5 },
      mood: { lean: 0, ...hers },
      light: byPumpkin,
      bottom: 1050,
    }),
    lid(),
    // it is hers
    closeHand('halden', {
      wearing: 'private',
      hold: 'rest',
      wrist: [566, 784],
      angle: 184,
      arm: 14,
      long: 220,
      light: byPumpkin,
    }),
    closeHand('lira', { hold: 'take', wrist: [258, 790], angle: -4, arm: 166, long: 200, light: byPumpkin }),
  );

const hair = (): Drawing =>
  surface(
    path(
      '282,330 258,400 226,560 186,760 150,960 120,1200 86,1420 20,1700! 300,1700! 258,1420 270,1200 284,960 300,780 310,600 300,400',
    ),
    dyed('#34485e'),
    {
      depth: 20,
      edge: [],
      folds: [
        [path('256,640 226,820 196,1000 160,1300 110,1640'), 14],
        [path('274,640 256,820 246,1000 216,1300 210,1640'), 14],
      ],
    },
  );

// black: no rim where her hair goes on
const unlit = { ...undead, rim: '#000000' };

const risen = {
  at: [375, 2640],
  height: 2420,
  seen: 'front',
  look: { pitch: -12 },
  mood: { open: 1.1, gaze: [0, -0.6], brow: -0.2, frown: 0.2, smile: -0.3, gape: 0.4, wide: 0.7, lean: 0 },
  bottom: 1050,
} satisfies Ask;

/** Her hair comes down to the floor. */
const rises = (mood: Partial<Expression> = {}, visitor = ''): Drawing => {
  const girl: Ask = { ...risen, mood: { ...risen.mood, ...mood } };
  return stack(
    inside(500),
    glow(375, 440, 420, '#9fe0c8', 0.6),
    person('paleGirl', { ...girl, light: unlit }),
    lid(),
    hair(),
    at(750, 0, `<g transform="scale(-1 1)">${hair()}</g>`),
    // it begins below what frames her face
    lit(layered(layersOf('paleGirl', girl).layers, ['head']), unlit, 2),
    visitor,
  );
};

/** “嘴唇发白，指甲也没有血色。” */
const examined = (): Drawing =>
  rises(
    { open: 1.1, gaze: [-0.8, 0], brow: 0.8, frown: -0.9, smile: -0.3, gape: 0 },
    closeUp('halden', {
      wearing: 'private',
      at: [120, 500],
      head: 330,
      look: { yaw: -52, pitch: 4 },
      eyes: 'ahead',
      mood: { open: 0.8, frown: 0.2, smile: -0.1, lean: 0 },
      light: byPumpkin,
    }),
  );

/** It says that he has to obey. */
const charm = (): Drawing =>
  `<path d="M-34 -60H34V96H-34z" fill="#ffe07a" ${pen(4, '#6a4a1c')}/>${words('腰', 0, -4, 44, '#c8302c')}${words('疼', 0, 58, 44, '#c8302c')}`;

/** They have heard that there is a doctor. */
const others = (): Drawing =>
  stack(
    closeUp('paleGirl', { at: [648, 250], head: 170, look: { yaw: 20 }, light: undead, bottom: 900 }),
    `<path d="M470 -20V330" ${pen(17, '#5a3a2c')}/><path d="M470 -20V330" stroke="#d8b47a" stroke-width="10"/>`,
    closeUp('trainee', {
      at: [470, 250],
      head: 190,
      look: { yaw: 10, tilt: 14 },
      mood: { open: 0.6, brow: 0.5, smile: -0.2 },
      light: undead,
      bottom: 900,
    }),
    `<path d="M424 352Q470 386 516 346" fill="none" ${pen(20, '#5a3a2c')}/><path d="M424 352Q470 386 516 346" fill="none" stroke="#d8b47a" stroke-width="12"/>`,
  );

/** Consultation hour. */
const pulse = (queue = ''): Drawing =>
  stack(
    inside(700),
    glow(480, 300, 420, '#9fe0c8', 0.5),
    queue,
    closeUp('bigFan', {
      at: [566, 520],
      head: 310,
      look: { yaw: 32, pitch: 4 },
      eyes: 'ahead',
      mood: { open: 0.9, frown: -1, brow: 0.4, smile: -0.4, lean: 0 },
      light: undead,
      bottom: 1050,
    }),
    at(540, 440, charm(), 0.9, 4),
    closeUp('halden', {
      wearing: 'private',
      at: [190, 420],
      head: 390,
      look: { yaw: -46, pitch: -8 },
      eyes: 'ahead',
      mood: { open: 0.7, frown: 0.2, smile: -0.1, lean: 0 },
      light: byPumpkin,
      bottom: 1050,
    }),
    lid(),
    closeHand('bigFan', { hold: 'offer', wrist: [560, 850], angle: 184, arm: 10, long: 210, light: undead }),
    closeHand('halden', {
      wearing: 'private',
      hold: 'rest',
      wrist: [384, 776],
      angle: 20,
      arm: 196,
      long: 200,
      shadow: 0.4,
      light: byPumpkin,
    }),
  );

export const hauntedHouse = {
  'pack/chapter17/screen1.png': view(1460, HIGH, house),
  ...inFolder('pack/chapter17/ghosts', {
    dark: whole(() =>
      dark(
        { open: 1.2, brow: 0.9, frown: -0.9, smile: -0.4, gaze: [0.9, 0] },
        { open: 0.8, smile: 0.9, squint: 0.3 },
        -30,
      ),
    ),
    tells: piece([0, 120, 750, 800], () =>
      dark(
        { open: 0.62, frown: -0.8, smile: 0.3, blush: 0.9, gaze: [-1, 0.5] },
        { open: 1, smile: 0.3, blush: 0.8, brow: 0.5, gaze: [0.8, -0.4] },
        -8,
      ),
    ),
    rises: whole(() => rises()),
    examined: whole(examined),
    pulse: whole(() => pulse()),
    queue: piece([350, 0, 400, 920], () => pulse(others())),
  }),
};
