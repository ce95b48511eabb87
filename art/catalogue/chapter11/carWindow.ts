/** Halden's route: somebody hands a pillow into a car, and then gets smaller in its mirror. */

import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { distant, inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { type Drawing, picture } from '#art/picture';
import { basin } from './haldenThings';
import { pillow } from './washBasin';

const morning = { rim: '#fff2c8', air: '#ffe0b0', strength: 0.16, left: true };
const PANE = 'M10 190Q14 130 80 128H660Q736 132 740 200V850H10z';

const holds = { hold: 'cup', part: 'fingers', long: 200, light: morning } as const;

/** He has to bend down to it. */
const farewell = (his: Partial<Expression> = {}): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#5a7a78', '#3c5458'),
    inside(
      PANE,
      stack(
        flood(WIDTH, 900, '#b4d8ec', '#f4e2c4'),
        distant(
          '<path d="M-20 430H250V900H-20z" fill="#f0d8a8"/><path d="M560 470h210v430h-210z" fill="#9cc494"/><path d="M250 640H560V900H250z" fill="#c8c0c4"/>',
          5,
        ),
        closeUp('varen', {
          wearing: 'modern',
          at: [390, 440],
          head: 440,
          look: { yaw: 10, pitch: -6, tilt: 14 },
          mood: { open: 0.9, smile: 0.2, lean: 0, frown: -0.5, brow: 0.2, blush: 0.4, ...his },
          light: morning,
          bottom: 900,
        }),
      ),
    ),
    `<path d="${PANE}" fill="none" ${pen(20, '#2c4044')}/>`,
    at(420, 970, pillow(), 1.15, -8),
    // the rest of his arms is behind it
    closeHand('varen', { ...holds, wrist: [127, 820], angle: -6 }),
    closeHand('varen', { ...holds, wrist: [668, 790], angle: 186, left: true }),
    // it has its belt on
    at(330, 1440, basin(), 1.2),
    `<path d="M150 1150L520 1450L494 1484L126 1190z" fill="#3a3a5c" ${pen(5)}/>`,
  );

const GLASS = 'M70 300Q70 210 160 206H600Q690 210 690 300V440Q690 530 600 534H160Q70 530 70 440z';

const mirror = (height: number): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#a8cfe4', '#e8d8c0'),
    distant(
      '<path d="M-20 640L230 560H520L770 640V1640H-20z" fill="#b0a8b4"/><path d="M366 580h18l30 1060h-80z" fill="#fff6e0"/><path d="M-20 420H190V640H-20z" fill="#98c090"/><path d="M570 380H770V640H570z" fill="#e0b898"/>',
      7,
    ),
    '<path d="M-20 1180Q375 1080 770 1180V1640H-20z" fill="#4a6266"/><path d="M-20 1180Q375 1080 770 1180" fill="none" stroke="#7a9a98" stroke-width="12"/>',
    `<path d="M364 -20H396V220H364z" fill="#33484c"/>`,
    inside(
      GLASS,
      stack(
        flood(WIDTH, 600, '#cfe6f0', '#f4e4c8'),
        '<path d="M60 420L330 372H430L700 420V560H60z" fill="#bcb4bc"/><path d="M375 376h8l26 190h-58z" fill="#fff6e0"/><path d="M60 300H250V400L60 424z" fill="#f0d0a0"/><path d="M500 310H700V424L500 392z" fill="#a4c89c"/>',
        glow(380, 360, 150, '#fff8dc', 0.7),
        person('varen', { wearing: 'modern', stance: 'standing', at: [380, 392 + height * 0.42], height }),
      ),
    ),
    `<path d="${GLASS}" fill="none" ${pen(20, '#33484c')}/>`,
  );

export const carWindow = inFolder('pack/chapter11/bg_7/car', {
  pillow: whole(() => farewell()),
  asks: piece([190, 300, 400, 360], () =>
    farewell({ open: 0.75, gaze: [0.9, 0.1], smile: -0.1, gape: 0.2, blush: 0.8 }),
  ),
  mirror: picture(WIDTH, HEIGHT, () => mirror(220)),
  smaller: piece([230, 210, 300, 310], () => mirror(90)),
});
