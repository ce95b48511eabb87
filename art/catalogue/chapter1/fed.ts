/** She feeds the air, and only she sees who is there. */
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { at, pen, stack } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import { type Drawing, picture } from '#art/picture';

const slice = (): Drawing =>
  `<path d="M-52 24q-8 -62 24 -70q54 -10 72 22q16 40 -12 54q-48 14 -84 -6z" fill="#c4483e" ${pen(5)}/><path d="M-32 10q10 -36 36 -36q30 2 26 24q-10 18 -32 14q-12 -6 0 -16" fill="none" stroke="#ffd8cc" stroke-width="12" stroke-linecap="round"/>`;

const feeds = (his: Partial<Expression>, held: Drawing): Drawing =>
  stack(
    distant(
      place('diningRoom', {
        width: WIDTH,
        height: HEIGHT,
        time: 'night',
        rains: true,
        at: [1000, 800],
        zoom: 1.5,
        people: closeUp('halden', {
          wearing: 'private',
          at: [112, 500],
          head: 210,
          look: { yaw: -28, pitch: -16 },
          eyes: 'ahead',
        }),
      }),
      4,
    ),
    glow(420, 560, 480, '#ffd9a0', 0.5),
    `<g opacity=".5">${closeUp('varen', { wearing: 'game', at: [470, 400], head: 410, look: { yaw: 30, pitch: -8, tilt: 5 }, mood: his })}</g>`,
    at(330, 610, steam(120, 160, 0.6)),
    closeHand('lira', { hold: 'chopsticks', wrist: [200, 860], angle: -60, long: 210, light: 'lamp' }),
    held,
  );

const offered = (): Drawing =>
  feeds(
    { open: 1.15, brow: 0.7, gape: 0.7, wide: 0.7, smile: 0.4, lean: 0, blush: 0.5 },
    at(392, 646, slice(), 0.9),
  );
const eaten = (): Drawing =>
  feeds({ open: 0, squint: 0.8, brow: 0.5, smile: 1, lean: 0, wide: 0.7, blush: 1 }, '');

export const fed = inFolder('pack/bg_1_4', {
  feeds: picture(WIDTH, HEIGHT, offered),
  eaten: piece([290, 330, 260, 400], eaten),
});
