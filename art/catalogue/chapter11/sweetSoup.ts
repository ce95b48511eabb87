/** Halden's route: for fourteen years she got eight and he got two, and he loves them. */

import { thermos } from '#art/catalogue/album/keepsakes';
import { glow } from '#art/kit/light';
import { FOOT, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

export const noon = { rim: '#fff4d0', air: '#d8e4f0', strength: 0.14, left: true };

const office = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#cfe6d8', '#9cc4b4'),
    distant(
      '<path d="M430 60H720V520H430z" fill="#fff8e0"/><path d="M566 60H584V520H566z M430 280H720V296H430z" fill="#8fb8a4"/><path d="M-20 140H250V700H-20z" fill="#b8845c"/><path d="M-4 160h110v150H-4z M122 160h110v150H122z" fill="#e8d0a8"/>',
      6,
    ),
    glow(580, 240, 340, '#fffbe0', 0.8),
  );

/** Halden, and what lies before him. */
export const atHisDesk = (pose: Parameters<typeof closeUp>[1], ...things: readonly Drawing[]): Drawing =>
  stack(
    office(),
    closeUp('halden', { wearing: 'white', light: noon, bottom: 1090, ...pose }),
    `<path d="M-20 1080H770V${HEIGHT}H-20z" fill="#c8946c"/><path d="M-20 1080H770V1100H-20z" fill="#e8b88c"/>`,
    ...things,
  );

const PLACES = [
  [-84, 4],
  [-28, -16],
  [30, -14],
  [86, 4],
  [-56, 26],
  [2, 12],
  [58, 28],
  [4, 40],
] as const;

/** One can count them. */
export const bowl = (x: number, y: number, many: number, colour: string): Drawing =>
  at(
    x,
    y,
    stack(
      '<ellipse cy="150" rx="120" ry="20" fill="#5a3040" fill-opacity=".4"/>',
      surface(path('-160,0! 160,0! 138,80 70,146 -70,146 -138,80'), dyed('#fff8f0'), {
        depth: 18,
        more: `<path d="M-148 40Q0 96 148 40" fill="none" stroke="${colour}" stroke-width="13"/>`,
      }),
      `<ellipse rx="162" ry="62" fill="#fffaf4" ${pen(5)}/><ellipse cy="4" rx="140" ry="50" fill="#f4d8a0"/>`,
      PLACES.slice(0, many)
        .map(
          ([bx, by]) =>
            `<circle cx="${bx}" cy="${by}" r="27" fill="#fffdf8" stroke="#b89a80" stroke-width="4"/><path d="M${bx - 14} ${by - 10}q6 -8 14 -8" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"/>`,
        )
        .join(''),
      '<path d="M-110 18l6 4M70 -26l7 3M110 20l6 -4M-8 -34l7 2" stroke="#d8783c" stroke-width="6" stroke-linecap="round"/>',
    ),
  );

const spoon = (): Drawing =>
  stack(
    '<path d="M470 800L640 900" stroke="#4a3a54" stroke-width="24" stroke-linecap="round"/><path d="M470 800L640 900" stroke="#fff8f0" stroke-width="14" stroke-linecap="round"/>',
    `<ellipse cx="444" cy="784" rx="52" ry="30" fill="#fff8f0" ${pen(5)}/><circle cx="444" cy="768" r="26" fill="#fffdf8" stroke="#b89a80" stroke-width="4"/>`,
    closeHand('halden', {
      wearing: 'white',
      hold: 'pinch',
      wrist: [690, 930],
      angle: -150,
      arm: 40,
      long: 190,
      light: noon,
    }),
  );

const tastes = (his: Partial<Expression> = {}, isFair = false): Drawing =>
  atHisDesk(
    {
      at: [350, 420],
      head: 460,
      look: { yaw: 4, pitch: -4, tilt: 3 },
      mood: { open: 0.9, smile: 0.1, lean: 0, frown: -0.3, brow: 0.3, blush: 0.4, ...his },
    },
    spoon(),
    at(676, 1220, thermos('理由'), 0.56, 4),
    bowl(190, 1270, isFair ? 5 : 8, '#d8505c'),
    // one of his is on the spoon
    bowl(530, 1330, isFair ? 3 : 1, '#4f8ac0'),
  );

const face = [150, 310, 400, 370] as const;

export const sweetSoup = inFolder('pack/chapter11/bg_7/sweet', {
  tastes: whole(() => tastes()),
  five: piece(FOOT, () => tastes({}, true)),
  shut: piece(face, () => tastes({ open: 0, smile: 0.5, frown: -0.8, blush: 0.8 })),
  admits: piece(face, () => tastes({ open: 0.8, smile: 0.45, frown: -1, blush: 1, gaze: [0.5, 0.3] })),
});
