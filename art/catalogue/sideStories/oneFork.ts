/** The cake story from one fork on: cream, two noses, a sleeve that burns, and a receipt without a date. */
import { flame } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { modelled } from '#art/kit/modelled';
import { inFolder, piece, whole } from '#art/kit/moment';
import { floorsAbove, shopFront } from '#art/kit/outdoors/street';
import { framed } from '#art/kit/panel';
import { distant } from '#art/kit/people/draw/paint';
import { type Faces, faceToFace } from '#art/kit/people/faceToFace';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { tabletop } from '#art/kit/things/desk';
import { receipts } from '#art/kit/things/receipts';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';
import { board, napkin, served, shop, warm } from './cakeShop';

/** What is left when two have taken turns. */
const crumbs =
  '<g fill="#d89a48"><circle cx="-90" cy="40" r="9"/><circle cx="-60" cy="64" r="6"/><circle cx="-30" cy="46" r="7"/><circle cx="-110" cy="72" r="5"/></g><path d="M-20 76q22 -14 40 0q-16 12 -40 0z" fill="#fffdf6"/>';

/** Cream beside her mouth, and somebody who has seen it. */
const cream = (his: Partial<Expression> = {}, hers: Partial<Expression> = {}): Drawing =>
  stack(
    shop(1300),
    closeUp('varen', {
      wearing: 'modern',
      at: [612, 350],
      head: 420,
      look: { yaw: 62, pitch: -10, tilt: -4 },
      eyes: 'ahead',
      mood: { open: 0.8, brow: 0.2, smile: 0.2, lean: 0, ...his },
      light: warm,
      bottom: 950,
    }),
    closeUp('lira', {
      at: [204, 480],
      head: 400,
      look: { yaw: -8, pitch: 2, tilt: 5 },
      mood: { open: 0.95, brow: 0.5, smile: 0.2, lean: 0, blush: 0.7, ...hers },
      light: warm,
      bottom: 950,
    }),
    // and crumbs, as always
    '<path d="M265 590q-4 -14 10 -15q8 -13 22 -4q14 2 9 15q4 13 -12 13q-14 9 -22 0q-9 1 -7 -9z" fill="#fffdf6" stroke="#b89a90" stroke-width="3"/><path d="M271 584q8 -8 18 -4" fill="none" stroke="#e8d8d0" stroke-width="3"/><g fill="#e0a850"><circle cx="262" cy="640" r="4"/><circle cx="300" cy="632" r="3"/><circle cx="240" cy="650" r="3"/></g>',
    board(880, at(330, 1380, served(crumbs))),
  );

const facing = (both: Omit<Faces, 'who' | 'light'>): Drawing =>
  stack(
    glow(375, 420, 400, '#fffbe6', 0.95),
    faceToFace({ who: 'varen', wearing: 'modern', light: warm, bottom: 950, ...both }),
  );

const noses = (): Drawing =>
  stack(
    shop(1300),
    facing({
      mood: { open: 1.15, brow: 0.8, smile: 0, lean: 0, wide: 0.7, blush: 1 },
      hers: { at: [186, 470], pitch: 8 },
      his: { at: [562, 410], pitch: -6 },
    }),
    board(880, at(330, 1380, served(crumbs))),
  );

const kiss = (): Drawing =>
  facing({
    mood: { open: 0, brow: 0.4, smile: 0.2, lean: 0, blush: 1 },
    hers: { at: [176, 482], pitch: 12, tilt: -8 },
    his: { at: [508, 352], pitch: -8, tilt: -10 },
  });

/** It will be needed in a moment. */
const lemonade = (): Drawing =>
  `<ellipse cx="10" cy="-6" rx="80" ry="20" fill="#3a1428" fill-opacity=".3"/><path d="M-66 -220H66L52 0Q0 18 -52 0z" fill="#fff8d0" fill-opacity=".75" ${pen(5, '#8a6a5a')}/><path d="M-62 -160H62L52 0Q0 18 -52 0z" fill="#ffe68a" fill-opacity=".7"/><circle cx="10" cy="-110" r="34" fill="#ffd23a" ${pen(4, '#c89a2a')}/><circle cx="10" cy="-110" r="24" fill="#fff3b0"/><path d="M10 -134V-86M-14 -110H34M-7 -127L27 -93M27 -127L-7 -93" stroke="#ffd23a" stroke-width="4"/><path d="M-44 -190L-36 -30" stroke="#ffffff" stroke-width="9" stroke-linecap="round"/>`;

/** “让它着。” */
const sleeve = (burns = false): Drawing =>
  stack(
    shop(1300),
    closeUp('varen', {
      wearing: 'modern',
      at: [320, 330],
      head: 440,
      look: { yaw: -8, pitch: 2, tilt: 8 },
      mood: { open: 0.5, squint: 0.4, smile: 0.8, lean: 0, frown: -0.7, brow: 0.4, blush: 1 },
      light: warm,
      bottom: 1000,
    }),
    board(800, at(560, 1480, lemonade(), 1.3)),
    closeHand('varen', {
      wearing: 'modern',
      hold: 'rest',
      wrist: [420, 800],
      angle: 172,
      arm: -6,
      long: 230,
      shadow: 0.4,
      light: warm,
    }),
    burns ? at(600, 730, flame(230), 1, 6) + at(520, 750, flame(120), 1, -8) : '',
  );

/** Valid for an unlimited time. */
const receipt = (isWritten: boolean): Drawing =>
  stack(
    tabletop(),
    '<path d="M90 250L630 222L660 720L110 750z" fill="#2a1020" fill-opacity=".3"/>',
    at(350, 470, napkin(), 2.3, 0),
    isWritten ? words('两位。今天。', 366, 640, 84, '#4a5ac8', 'transform="rotate(-3 366 640)"') : '',
    closeHand('lira', { hold: 'pen', wrist: [730, 810], angle: -130, arm: 60, long: 250, light: 'room' }),
  );

/** For today there would be room. */
const tin = (): Drawing =>
  stack(
    tabletop(),
    '<ellipse cx="390" cy="886" rx="350" ry="40" fill="#2a1020" fill-opacity=".4"/>',
    at(
      50,
      260,
      modelled(
        stack(
          `<path d="M566 420V170L688 186V420" fill="#2a1020" fill-opacity=".25" ${pen(5, '#ffe8c0')} stroke-dasharray="16 14"/>`,
          receipts([
            ['奶茶', '两杯', '周一'],
            ['火锅', '两位', '周三'],
            ['面馆', '两碗', '周四'],
            ['电影', '两张', '昨天'],
          ]),
          words('今天', 626, 228, 40, '#ffe8c0'),
        ),
        0.75,
      ),
      0.87,
    ),
  );

/** They have come out, and the shop stays behind them. */
const street = (): Drawing =>
  stack(
    flood(750, 1624, '#bfe0f4', '#fff0d8'),
    at(
      375,
      950,
      stack(
        at(0, -300, floorsAbove(250, 400, '#e8a890', 3, 0.1)),
        at(-250, -300, floorsAbove(250, 400, '#b0a4c8', 5, 0.1)),
        at(250, -300, floorsAbove(250, 400, '#9cc0b0', 6, 0.1)),
        shopFront(
          {
            name: '留一块',
            width: 250,
            wall: '#e8a890',
            accent: '#c8605a',
            inside: '#ffe6b0',
            goods: 'cakes',
          },
          5,
        ),
      ),
      2.6,
    ),
    `<path d="M-20 946H770V1640H-20z" fill="#b9b2c0"/><path d="M-20 946H770V960H-20z" fill="#e4dcd8"/><path d="M90 960L-90 1624M290 960L230 1624M480 960L540 1624M670 960L860 1624M-20 1080H770M-20 1290H770" ${pen(4, '#a098b0')}/>`,
  );

/** “小票丢了。” */
const cuff = (): Drawing =>
  stack(
    distant(street(), 6),
    closeUp('varen', {
      wearing: 'modern',
      at: [300, 360],
      head: 440,
      look: { yaw: 20, pitch: 8, tilt: -4 },
      mood: { open: 0.9, gaze: [-0.9, -0.3], brow: 0.5, smile: 0.1, lean: 0, blush: 0.8 },
      stance: 'neck',
      light: 'day',
    }),
    `<path d="M548 640L572 520L676 622L640 690z" fill="#fffdf6" ${pen(4, '#8a7480')}/><path d="M566 640L584 548L650 622" fill="none" ${pen(4, '#f0b8b8')}/>`,
  );

/** “……头低一点。” */
const lower = (): Drawing =>
  stack(
    distant(street(), 6),
    facing({
      mood: { open: 0.7, brow: 0.4, smile: 0.8, lean: 0, blush: 0.9 },
      hers: { at: [186, 500], pitch: 14 },
      his: { at: [576, 370], pitch: -12, tilt: -6 },
    }),
  );

export const withOneFork: Catalogue = {
  'pack/chapter12/wu_wen.png': picture(750, 900, () =>
    framed(
      { width: 750, height: 900, top: [0, 30], bottom: [0, -30] },
      stack(flood(750, 900, '#ffe2b0', '#ff9a8a', 20), at(0, -110, kiss())),
    ),
  ),
  ...inFolder('pack/chapter12/fork', {
    cream: whole(() => cream()),
    noses: whole(noses),
    sleeve: whole(() => sleeve()),
    burns: piece([430, 450, 320, 340], () => sleeve(true)),
    receipt: whole(() => receipt(false)),
    written: piece([60, 560, 610, 130], () => receipt(true)),
    tin: whole(tin),
    street: view(750, 1624, street),
    cuff: whole(cuff),
    lower: whole(lower),
  }),
};
