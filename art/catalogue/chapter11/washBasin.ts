/** Halden's route: what two men carry for her, and what one of them still holds when he says the sensible sentence. */

import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, inside as within } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { basin } from './haldenThings';

const morning = { rim: '#fff2c8', air: '#ffe0b0', strength: 0.16, left: true };
const inside = { rim: '#ffe8c0', air: '#c8a0d0', strength: 0.16 };

const street = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#a8d4ec', '#ffe9c4'),
    distant(
      '<path d="M-20 240H300V760H-20z" fill="#d8a890"/><path d="M300 330H770V760H300z" fill="#b8c8d8"/><path d="M-20 620H770V1640H-20z" fill="#c8b8b8"/><path d="M40 300h70v90h-70z M170 300h70v90h-70z M40 450h70v90h-70z M170 450h70v90h-70z" fill="#fff0c8"/><ellipse cx="640" cy="330" rx="190" ry="150" fill="#8fc08c"/>',
      6,
    ),
    glow(600, 120, 320, '#fffbe0', 0.8),
  );

/** Nobody else gets it. */
export const pillow = (): Drawing =>
  surface(
    path('-170,-190 -120,-214 0,-196 120,-214 174,-186 158,0 176,190 120,214 0,198 -124,214 -172,188 -156,0'),
    dyed('#fff6ee'),
    {
      depth: 26,
      more: '<path d="M-120 -150Q-60 -40 -128 60M110 -160Q70 -60 128 30" fill="none" stroke="#d8bcc0" stroke-width="7" stroke-linecap="round"/><path d="M-40 -60l30 -28l30 28v44h-60z" fill="#ffd060"/>',
    },
  );

/** It has not been wrung out. */
const drops = (): Drawing =>
  [
    [0, 0],
    [34, 84],
    [-8, 170],
    [24, 262],
  ]
    .map(([x, y]) => `<path d="M${x} ${y}q22 32 0 46q-22 -14 0 -46z" fill="#7fc4f0" ${pen(4, '#3f78a8')}/>`)
    .join('');

/** She came with one of them. */
const suitcase = (x: number, y: number, height: number, colour: string): Drawing =>
  stack(
    `<path d="M${x - 34} ${y - height}V${y - height - 60}H${x + 34}V${y - height}" fill="none" ${pen(10, '#3a3050')}/>`,
    surface(
      path(`${x - 80},${y - height}! ${x + 80},${y - height}! ${x + 80},${y}! ${x - 80},${y}!`),
      dyed(colour),
      {
        depth: 14,
        more: `<path d="M${x - 40} ${y - height + 20}V${y - 20}M${x} ${y - height + 20}V${y - 20}M${x + 40} ${y - height + 20}V${y - 20}" stroke="#2c1c24" stroke-opacity=".35" stroke-width="7"/>`,
      },
    ),
  );

const pavement = (): Drawing =>
  stack(
    `<path d="M-20 1040H770V${HEIGHT}H-20z" fill="#d8c4bc"/><path d="M-20 1200H770M-20 1500H770M120 1040L40 1624M420 1040L430 1624M680 1040L760 1624" stroke="#b89ca0" stroke-width="6"/>`,
    suitcase(700, 1430, 250, '#f0b040'),
    suitcase(640, 1470, 180, '#5f9ad0'),
    '<path d="M240 1030H350V1260H240z M440 1030H550V1260H440z" fill="#3c4668"/>',
    `<ellipse cx="316" cy="1410" rx="170" ry="36" fill="#8fc8ec" fill-opacity=".8"/><ellipse cx="316" cy="1410" rx="120" ry="22" fill="#c8e6fa"/>`,
    [300, 500]
      .map(x =>
        at(
          x,
          1370,
          surface(path('-70,-150! 60,-150! 70,-40 130,-10 150,30 140,50! -80,50! -84,-20'), dyed('#6a4a44'), {
            depth: 18,
            more: '<path d="M-80 34H142" stroke="#2c1c24" stroke-width="12"/><path d="M20 -70L74 -40M6 -40L62 -14" stroke="#f0dcc8" stroke-width="7" stroke-linecap="round"/>',
          }),
          0.84,
        ),
      )
      .join(''),
    at(296, 1130, drops()),
  );

interface Faces {
  halden?: Partial<Expression>;
  varen?: Partial<Expression>;
}

const porters = ({ halden, varen }: Faces = {}): Drawing =>
  stack(
    street(),
    closeUp('varen', {
      wearing: 'modern',
      at: [556, 380],
      head: 370,
      look: { yaw: 16, pitch: 6, tilt: 5 },
      mood: { open: 0.8, smile: 0.1, lean: 0, frown: 0.3, brow: 0.3, ...varen },
      light: morning,
      bottom: 1220,
    }),
    closeUp('halden', {
      wearing: 'private',
      at: [200, 430],
      head: 376,
      facing: 'right',
      look: { yaw: -12, pitch: -2, tilt: -4 },
      mood: { open: 0.75, smile: 0.05, lean: 0, frown: -0.2, brow: 0.2, ...halden },
      light: morning,
      bottom: 1220,
    }),
    at(214, 900, basin(), 1.05, -14),
    closeHand('halden', {
      wearing: 'private',
      hold: 'take',
      wrist: [60, 850],
      angle: -8,
      arm: 120,
      long: 170,
      light: morning,
    }),
    at(586, 790, pillow(), 0.84, 5),
    closeHand('varen', {
      wearing: 'modern',
      hold: 'folded',
      wrist: [700, 830],
      angle: 186,
      arm: 30,
      long: 190,
      light: morning,
    }),
    // and what it drips on
    within('M-20 1205L770 1165V1640H-20z', pavement()),
    '<path d="M-20 1205L770 1165" stroke="#ffffff" stroke-width="16"/>',
  );

const lounge = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#fbdcae', '#d09a80'),
    distant(
      '<path d="M-20 860H770V1640H-20z" fill="#a8665c"/><path d="M40 250H540V760H40z" fill="#fff6e6"/><path d="M70 280H510V730H70z" fill="#7482c0"/><path d="M640 520h130v360h-130z" fill="#c87a6a"/>',
      5,
    ),
    glow(380, 160, 340, '#fff2cc', 0.7),
  );

/** Against the wall, like something that the club has just bought. */
const furniture = (his: Partial<Expression> = {}): Drawing =>
  stack(
    lounge(),
    closeUp('halden', {
      wearing: 'private',
      at: [390, 390],
      head: 430,
      look: { yaw: 6, pitch: 0, tilt: 0 },
      mood: { open: 1, smile: 0, lean: 0, frown: -0.4, brow: 0.3, ...his },
      light: inside,
    }),
    at(390, 1420, basin(), 1.9),
    closeHand('halden', {
      wearing: 'private',
      hold: 'take',
      wrist: [70, 1330],
      angle: -30,
      arm: 130,
      long: 210,
      light: inside,
    }),
    closeHand('halden', {
      wearing: 'private',
      hold: 'take',
      wrist: [706, 1330],
      angle: -150,
      arm: 50,
      long: 210,
      left: true,
      light: inside,
    }),
  );

const his = [210, 330, 360, 320] as const;

export const washBasin = inFolder('pack/chapter11/bg_7/basin', {
  porters: whole(() => porters()),
  proud: piece([400, 250, 330, 300], () =>
    porters({ varen: { open: 0.6, gape: 0.25, frown: 0.7, smile: -0.2 } }),
  ),
  furniture: whole(() => furniture()),
  sensible: piece(his, () => furniture({ gape: 0.3, smile: 0.3, brow: 0.1, frown: -0.2 })),
  regrets: piece(his, () => furniture({ gape: 0, smile: -0.5, frown: -1, open: 0.7, gaze: [0.2, 0.9] })),
});
