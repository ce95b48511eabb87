/** Halden's happy ending at the bureau: for six years he has stood there in a black coat. */

import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { at, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { tea } from './varenHearing';

const noon = { rim: '#fff2cc', air: '#b8a8d8', strength: 0.16 };

/** “叠得方方正正。” 330 wide, its foot at 0, 0. */
const folded = (): Drawing =>
  stack(
    '<ellipse cy="4" rx="186" ry="20" fill="#2a1430" fill-opacity=".4"/>',
    surface(path('-166,-52! 166,-52! 170,0! -170,0!'), dyed('#23262f'), { depth: 10 }),
    surface(path('-160,-104! 160,-104! 166,-50! -166,-50!'), dyed('#2b303c'), { depth: 10 }),
    surface(path('-128,-172! 128,-172! 162,-100! -162,-100!'), dyed('#3a4050'), { depth: 12 }),
    surface(path('-56,-172! 56,-172! 26,-104! 0,-122 -26,-104!'), dyed('#2b303c'), { depth: 8 }),
    '<path d="M-60 -170L-28 -102M60 -170L28 -102" stroke="#8fc7b0" stroke-width="7"/>',
    [-84, 84].map(x => `<circle cx="${x}" cy="-132" r="10" fill="#e8cf9a" ${pen(3)}/>`).join(''),
  );

/** Eleven people are outside, and well. */
const files = (): Drawing =>
  Array.from({ length: 11 }, (_, i) =>
    at(
      360 + ((i * 37) % 22),
      1500 - i * 24,
      `<path d="M-190 -22H190V0H-190z" fill="${i % 2 ? '#e8d4a8' : '#d8c090'}" ${pen(5)}/>`,
      1,
      ((i * 5) % 4) - 2,
    ),
  ).join('') +
  at(
    300,
    1400,
    stack(`<path d="M-96 -44H96V44H-96z" fill="#fffaf0" ${pen(5)}/>`, words('十一份', 0, 18, 54, '#c8384a')),
    1,
    -4,
  );

const offDuty = (hasTea: boolean, his: Partial<Expression> = {}): Drawing =>
  stack(
    behind('bureau', 7, { time: 'day', at: [1500, 700], zoom: 1.2 }),
    glow(420, 300, 420, '#fff4d8', 0.5),
    closeUp('halden', {
      wearing: 'private',
      at: [390, 300],
      head: 370,
      look: { yaw: 14, pitch: -6, tilt: 3 },
      mood: { open: 0.75, smile: 0.15, lean: 0, frown: -0.5, brow: 0.2, gaze: [-0.3, 0.6], ...his },
      light: noon,
      bottom: 900,
    }),
    surface(path(`-20,640! 770,640! 770,${HEIGHT + 60}! -20,${HEIGHT + 60}!`), fabrics.wood, { depth: 12 }),
    at(226, 756, folded()),
    hasTea ? at(552, 760, tea(), 1.05) : '',
    files(),
  );

export const firstTea = inFolder('pack/chapter11/bg_5/hd/tea', {
  folded: whole(() => offDuty(false)),
  poured: piece([180, 120, 570, 680], () =>
    offDuty(true, { open: 0.9, brow: 0.6, smile: 0.35, blush: 0.6, gaze: [0.6, 0.8] }),
  ),
});
