/** Behind the frosted glass at the end of the corridor somebody has brushed her teeth since May. */

import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, inside } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const bathroom = { rim: '#fff0c8', air: '#8a78c8', strength: 0.2 };

const brush = (): Drawing =>
  stack(
    at(
      556,
      630,
      stack(
        surface(path('-9,-150! 9,-150! 12,150! -12,150!'), dyed('#4fb8c8'), { depth: 5 }),
        `<path d="M9 -146H40V-70H9z" fill="#ffffff" ${pen(4)}/><path d="M9 -126H40M9 -108H40M9 -90H40" stroke="#9cc4dc" stroke-width="4"/>`,
        '<path d="M34 -150q34 -16 34 14q24 16 4 36q8 30 -22 28q-20 8 -20 -14z" fill="#ffffff" stroke="#a8c4e0" stroke-width="4"/><circle cx="60" cy="-46" r="9" fill="#ffffff" stroke="#a8c4e0" stroke-width="3"/>',
      ),
      1.1,
      -6,
    ),
    closeHand('trainee', {
      cloth: dyed('#f4a8b8'),
      hold: 'take',
      wrist: [668, 800],
      angle: -142,
      arm: 30,
      long: 210,
      light: bathroom,
    }),
  );

const bathroomDoor = (isBrushOut = false): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#3c3468', '#2a2450'),
    `<path d="M110 70H650V${HEIGHT}H110z" fill="#fff6e0" ${pen(9)}/>`,
    // only as much of her as the glass lets through
    inside(
      'M160 130H600V900H160z',
      distant(
        flood(WIDTH, 960, '#ffe2a0', '#ffd48a') +
          closeUp('trainee', { at: [370, 440], head: 360, look: { yaw: -14 }, bottom: 960 }),
        22,
      ),
    ),
    '<path d="M160 130H600V900H160z" fill="#fff4d8" fill-opacity=".3"/><path d="M200 900L420 130H500L280 900z" fill="#ffffff" fill-opacity=".22"/>',
    `<path d="M110 70H650V960H110z M160 130V900H600V130z" fill="#d8b494" fill-rule="evenodd" ${pen(7)}/><path d="M110 960H650V${HEIGHT}H110z" fill="#d8b494" ${pen(7)}/><path d="M170 1010H590V1540H170z" fill="#c89c7c" ${pen(5)}/>`,
    glow(380, 460, 460, '#ffe8b0', 0.35),
    isBrushOut ? brush() : '',
  );

export const toothbrush = inFolder('pack/chapter11/bg_5/hd/teeth', {
  door: whole(() => bathroomDoor()),
  brush: piece([400, 400, 350, 540], () => bathroomDoor(true)),
});
