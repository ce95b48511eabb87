/** She was told that one of them would go. At the door lie six bags, and the last one is nobody's. */
import { whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { place } from '#art/kit/places/place';
import { at, dim, pen, stack } from '#art/kit/shapes';
import { OLD_STAR, starCharm } from '#art/kit/things/starCharm';
import type { Drawing } from '#art/picture';

/** Stands on 0, 0. `more` is what looks out of it, or hangs on it. */
const bag = (colour: string, strap: string, inside = '', more = ''): Drawing =>
  stack(
    '<ellipse cy="2" rx="150" ry="16" fill="#140c30" fill-opacity=".4"/>',
    inside,
    surface(path('-138,-126 -150,-60 -140,-4! 140,-4! 150,-60 138,-126 70,-144 -70,-144'), dyed(colour), {
      depth: 16,
      more: `<path d="M-74 -150V0M74 -150V0" stroke="${strap}" stroke-width="20"/><path d="M-132 -112Q0 -132 132 -112" fill="none" stroke="#f4ecd8" stroke-width="5" stroke-dasharray="9 5"/>`,
    }),
    `<path d="M-74 -112C-70 -214 70 -214 74 -112" fill="none" ${pen(20)}/><path d="M-74 -112C-70 -214 70 -214 74 -112" fill="none" stroke="${strap}" stroke-width="11" stroke-linecap="round"/>`,
    more,
  );

/** It does not fit in. */
const horn = (turn: number): Drawing =>
  at(
    20,
    -130,
    `<path d="M-16 10L-62 -92Q0 -124 62 -92L16 10z" fill="#ffb03a" ${pen(6)}/><ellipse cy="-98" rx="62" ry="20" fill="#7a3a2c" ${pen(6)}/>`,
    1,
    turn,
  );

const sleeve = (): Drawing =>
  surface(path('-120,-130 -152,-96 -158,-40 -150,-6! -112,-10! -114,-60 -92,-118'), dyed('#45b4e6'), {
    depth: 8,
  });

export const sixBags = whole(() =>
  stack(
    place('passage', { width: 750, height: 1624, time: 'day', at: [1353, 1000], zoom: 1.35 }),
    dim(750, 1624, 0.42, '#24306c'),
    at(196, 540, bag('#f08a3a', '#7a2c3c', horn(-14)), 0.84),
    at(188, 652, bag('#f08a3a', '#7a2c3c', horn(16)), 0.84),
    at(404, 668, bag('#3f8f7a', '#f4e0a8'), 0.84),
    at(190, 768, bag('#f08a3a', '#7a2c3c', '', sleeve()), 0.88),
    at(412, 784, bag('#3c5aa8', '#dfe8ff'), 0.88),
    at(602, 800, bag('#5a2448', '#c8a0b8', '', at(0, -42, starCharm(OLD_STAR), 0.86)), 0.66),
  ),
);
