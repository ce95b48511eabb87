/** Dinner for two, as the third one sees it: she feeds the air, and there are three bowls. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import { type Drawing, picture } from '#art/picture';

const slice = (): Drawing =>
  `<path d="M-52 24q-8 -62 24 -70q54 -10 72 22q16 40 -12 54q-48 14 -84 -6z" fill="#c4483e" ${pen(5)}/><path d="M-32 10q10 -36 36 -36q30 2 26 24q-10 18 -32 14q-12 -6 0 -16" fill="none" stroke="#ffd8cc" stroke-width="12" stroke-linecap="round"/>`;

const feeds = (his: Partial<Expression>, held: Drawing): Drawing =>
  stack(
    behind('diningRoom', 4, {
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

/** From above, with its chopsticks; `x`, `y` is its middle. */
const bowl = (x: number, y: number, broth: string, turn: number): Drawing =>
  at(
    x,
    y,
    `<ellipse cx="14" cy="22" rx="142" ry="138" fill="#3a1420" fill-opacity=".35"/><circle r="136" fill="#fff6ea" ${pen()}/><circle r="112" fill="#e4d0c4"/><circle cy="6" r="104" fill="${broth}"/><path d="M-74 -20q60 -50 130 -10" fill="none" stroke="#ffffff" stroke-width="10" stroke-opacity=".4" stroke-linecap="round"/><path d="M-170 -60L120 -96M-166 -34L128 -66" stroke="#3a2340" stroke-width="17" stroke-linecap="round"/><path d="M-170 -60L120 -96M-166 -34L128 -66" stroke="#c8443a" stroke-width="10" stroke-linecap="round"/>`,
    1,
    turn,
  );

/** He wanted to wash up. The third one is still warm; `others` is when one sees what that means. */
const threeBowls = (others: boolean): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#c87a4c', '#7a3a34'),
    [120, 330, 560, 800, 1050, 1300]
      .map(
        y =>
          `<path d="M0 ${y}q380 18 750 -8" fill="none" stroke="#7a3a34" stroke-width="6" stroke-opacity=".5"/>`,
      )
      .join(''),
    glow(400, 420, 560, '#ffd9a0', 0.6),
    `<circle cx="360" cy="1560" r="330" fill="#c9c6dc" ${pen()}/><circle cx="360" cy="1560" r="292" fill="#c8321f" ${pen()}/><circle cx="360" cy="1574" r="272" fill="#e0503c"/>`,
    others ? bowl(190, 360, '#d8442c', 0) + bowl(240, 720, '#d8442c', 24) : '',
    bowl(540, 540, '#f0683c', -30),
    at(540, 500, steam(190, 300, 0.9)),
    closeHand('halden', {
      wearing: 'private',
      hold: 'open',
      wrist: [620, 330],
      angle: 110,
      long: 230,
      light: 'lamp',
    }),
  );

/** Of all places, he stands there. */
const behindHim = (): Drawing =>
  stack(
    behind('diningRoom', 4, { time: 'night', rains: true, at: [1000, 800], zoom: 1.5 }),
    glow(420, 560, 480, '#ffd9a0', 0.5),
    `<g opacity=".55">${closeUp('varen', {
      wearing: 'game',
      at: [500, 350],
      head: 340,
      look: { yaw: 26, pitch: -18, tilt: 6 },
      eyes: 'ahead',
      mood: { open: 0.7, frown: 1, brow: -0.2, smile: -0.7, lean: 0 },
    })}</g>`,
    closeUp('halden', {
      wearing: 'private',
      at: [270, 540],
      head: 330,
      look: { yaw: 8, pitch: -6 },
      mood: { open: 0.8, smile: 0.6, brow: 0.3, lean: 0.3 },
      reach: [undefined, { to: [540, 850], hold: 'chopsticks', angle: -104 }],
      light: 'lamp',
    }),
  );

export const dinner = inFolder('pack/bg_1_4', {
  feeds: picture(WIDTH, HEIGHT, offered),
  eaten: piece([290, 330, 260, 400], eaten),
  behindHim: picture(WIDTH, HEIGHT, behindHim),
  threeBowls: picture(WIDTH, HEIGHT, () => threeBowls(true)),
  warmBowl: piece([0, 190, 420, 700], () => threeBowls(false)),
});
