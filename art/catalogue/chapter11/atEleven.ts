/** Halden's route: he says good night at eleven in the morning, and she ties the laces of her slippers. */

import { FOOT, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { type Drawing, picture } from '#art/picture';
import { slippers } from './courtyard';
import { listening } from './twoClicks';

const morning = { rim: '#fff2c8', air: '#ffe0b0', strength: 0.16 };

const corridor = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#f0cdb0', '#c08c80'),
    distant(
      `<path d="M500 60H730V640H500z" fill="#e4f4ff" ${pen(16, '#fff6e4')}/><path d="M615 60V640M500 330H730" ${pen(12, '#fff6e4')}/><path d="M-20 110H130V1100H-20z" fill="#a8645c"/><path d="M-20 860H770V900H-20z" fill="#a8746c"/>`,
      4,
    ),
  );

const FLAVOURS = ['#ff7a6a', '#ffb84a', '#8fcc74', '#b48ae0'];

/** One in each place, and he has kept three. */
const sweets = (): Drawing =>
  stack(
    surface(path('-310,-220! 310,-220! 310,220! -310,220!'), dyed('#fff0d8'), { depth: 14 }),
    Array.from({ length: 12 }, (_, i) =>
      at(
        -216 + (i % 4) * 144,
        -134 + Math.floor(i / 4) * 134,
        stack(
          `<path d="M-62 -56H62V56H-62z" fill="#d8a880" ${pen(4, '#a87858')}/>`,
          i > 8
            ? ''
            : `<path d="M-56 -24L-30 0L-56 24zM56 -24L30 0L56 24z" fill="${FLAVOURS[i % 4]}" ${pen(4)}/><circle r="36" fill="${FLAVOURS[i % 4]}" ${pen(4)}/><path d="M-20 -8Q-14 -24 4 -24" fill="none" ${pen(7, '#ffffff')}/>`,
        ),
      ),
    ).join(''),
  );

const held = (): Drawing =>
  stack(
    at(0, 1090, flood(WIDTH, HEIGHT - 1090, '#b07c70', '#80545c')),
    at(350, 1380, sweets(), 0.94, -3),
    closeHand('lira', { hold: 'take', wrist: [730, 1470], angle: 172, arm: -20, long: 200, light: morning }),
  );

/** There is nothing to tie. */
const laces = (): Drawing =>
  stack(
    slippers(),
    closeHand('lira', { hold: 'pinch', wrist: [690, 1250], angle: 160, arm: -30, long: 190, light: morning }),
  );

const goodNight = (hers: Partial<Expression> = {}, below = held): Drawing =>
  stack(corridor(), listening(morning, hers), below());

const face = [150, 300, 360, 350] as const;

export const atEleven = inFolder('pack/chapter11/bg_7/eleven', {
  sweets: picture(700, 480, () => at(350, 240, sweets())),
  corridor: whole(() => goodNight()),
  laces: piece(FOOT, () => goodNight({}, laces)),
  moved: piece(face, () => goodNight({ open: 0.6, frown: -1, blush: 0.9, smile: 0.5, gaze: [0, 0.9] })),
  laughs: piece(face, () => goodNight({ open: 1, smile: 1, gape: 0.5, blush: 0.7 })),
});
