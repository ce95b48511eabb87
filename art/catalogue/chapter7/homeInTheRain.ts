/** Both episodes: the last slice, one umbrella that leans, a puddle, and a dinosaur that must not lean. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, stack } from '#art/kit/shapes';
import { keptSlice } from '#art/kit/things/cake';
import { rolledUp, umbrella } from '#art/kit/things/umbrella';
import { type Drawing, picture } from '#art/picture';
import { dinosaur } from './dinosaur';
import { cakeBox } from './underTheUmbrella';

/** The shop windows light everybody from the right. */
const evening = { rim: '#ffd08a', air: '#7a3c8c', strength: 0.4 };

const street = (x: number): Drawing =>
  stack(
    behind('shoppingStreet', 7, { time: 'night', at: [x, 812] }),
    dim(WIDTH, HEIGHT, 0.25, '#141a50'),
    glow(600, 420, 460, '#ffcf8a', 0.4),
  );

/** Nobody has ever kept a slice for him. */
const kept = (his: Partial<Expression> = {}): Drawing =>
  stack(
    behind('cakeShop', 7, { time: 'night', at: [1900, 812] }),
    glow(375, 700, 520, '#ffe0a0', 0.5),
    closeUp('varen', {
      wearing: 'rain',
      at: [385, 370],
      head: 400,
      look: { yaw: 10, pitch: -14, tilt: -5 },
      mood: {
        open: 0.62,
        gaze: [0, 0.5],
        brow: 0.5,
        frown: -0.9,
        smile: 0.25,
        lean: 0,
        blush: 0.6,
        ...his,
      },
      reach: [
        { to: [250, 900], hold: 'offer', angle: -10 },
        { to: [530, 900], hold: 'offer', angle: 190 },
      ],
      light: { rim: '#ffd08a', air: '#ff9a5a', strength: 0.25 },
    }),
    at(390, 850, keptSlice(), 1.35),
  );

/** It keeps her dry, and half of him. */
const leans = (): Drawing => {
  const held = at(420, 700, umbrella(860, 470, '#d8323e'), 1, 13);
  return stack(
    street(900),
    held,
    closeUp('varen', {
      wearing: 'rain',
      stance: 'overShoulder',
      facing: 'right',
      at: [250, 470],
      head: 300,
      light: evening,
    }),
    at(375, 1110, cakeBox(), 1.1),
    closeUp('lira', {
      seen: 'back',
      stance: 'crossed',
      at: [530, 580],
      head: 270,
      reach: [{ to: [260, 1300], hold: 'rest', angle: 170 }],
      light: evening,
    }),
    inside('M0 0H750V520L240 300L0 240z', held),
  );
};

/** What the road has thrown at him. */
const mud = (): Drawing =>
  `<g fill="#7a4c3c" stroke="#4a2830" stroke-width="2.5" stroke-linejoin="round">${[
    [590, 492, 0.5, 0],
    [434, 486, 0.34, 20],
    [606, 300, 0.8, 40],
    [480, 290, 0.5, -20],
    [650, 650, 1.2, 30],
    [700, 800, 1.5, 10],
    [530, 700, 0.8, 60],
    [620, 960, 1, 0],
  ]
    .map(
      ([x = 0, y = 0, size = 1, turn = 0]) =>
        `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${size})" d="M-34 -6Q-40 -30 -14 -28Q-4 -46 14 -32Q40 -38 38 -10Q50 6 30 14Q26 22 27 44Q22 54 16 44Q16 24 8 20Q-2 24 -4 66Q-10 78 -16 66Q-16 24 -24 18Q-46 14 -34 -6z"/><circle cx="${x + 46 * size}" cy="${y - 40 * size}" r="${6 * size}"/><circle cx="${x - 44 * size}" cy="${y - 34 * size}" r="${4 * size}"/>`,
    )
    .join('')}</g>`;

/** A car, a puddle, and whoever stood in between. */
const splashed = (): Drawing =>
  stack(
    street(1300),
    closeUp('varen', {
      wearing: 'rain',
      at: [520, 400],
      head: 350,
      look: { yaw: 26, pitch: -6, tilt: -4 },
      mood: { open: 0.8, smile: 0, frown: -0.3, brow: 0.2, lean: 0 },
      light: evening,
    }),
    closeUp('lira', {
      at: [215, 560],
      head: 310,
      facing: 'right',
      look: { yaw: -12, pitch: 2 },
      mood: { open: 0, gape: 0.4, smile: -0.1, brow: 0.6, lean: 0 },
      reach: [
        { to: [70, 1330], hold: 'cup', angle: 20 },
        { to: [470, 1330], hold: 'cup', angle: 170 },
      ],
      held: at(270, 1230, cakeBox(), 1, 4),
      light: evening,
    }),
    closeHand('varen', {
      wearing: 'modern',
      hold: 'cover',
      wrist: [376, 640],
      angle: 196,
      arm: 24,
      long: 230,
      light: evening,
    }),
  );

/** It must not lean, and each of them sees the other side that does. */
const onTheWay = (): Drawing =>
  stack(
    street(700),
    at(400, 760, umbrella(880, 560, '#d8323e'), 1, -3),
    closeUp('varen', {
      wearing: 'rain',
      at: [175, 340],
      head: 290,
      look: { yaw: -22, pitch: -16, tilt: 6 },
      mood: { open: 0.8, smile: 0, frown: 0.2, lean: 0, gaze: [0.4, 0.6] },
      reach: [
        { to: [150, 900], hold: 'cup', angle: 10 },
        { to: [400, 770], hold: 'fist', angle: -90 },
      ],
      light: evening,
    }),
    closeUp('lira', {
      at: [590, 430],
      head: 280,
      look: { yaw: 22, pitch: -12, tilt: -6 },
      mood: { open: 1, smile: -0.2, frown: 0.5, gape: 0.35, teeth: 1, lean: 0, gaze: [-0.4, 0.5] },
      reach: [undefined, { to: [600, 900], hold: 'cup', angle: 170 }],
      light: evening,
    }),
    `<g transform="rotate(-6 375 800)">${stack(at(375, 850, dinosaur(-1), 0.9), at(375, 820, cakeBox(true), 1.1))}</g>`,
  );

/** He has forgotten what he holds. */
const rolled = (): Drawing =>
  stack(
    street(500),
    closeUp('varen', {
      wearing: 'rain',
      at: [310, 390],
      head: 350,
      look: { yaw: 34, pitch: -4, tilt: 3 },
      eyes: 'ahead',
      mood: { open: 0.8, smile: 0.1, frown: -0.7, brow: 0.4, lean: 0 },
      reach: [undefined, { to: [430, 770], hold: 'fist', angle: -140 }],
      held: at(440, 740, rolledUp('#d8323e'), 0.85, -58),
      light: evening,
    }),
  );

/** One hand for the umbrella, one for the dinosaur, and a voice for him. */
const chases = (): Drawing =>
  stack(
    street(1700),
    closeUp('lira', {
      at: [400, 470],
      head: 330,
      look: { yaw: -10, pitch: 4, tilt: 8 },
      mood: { open: 0.95, frown: 1, brow: -0.2, smile: -0.5, gape: 0.8, teeth: 1, lean: 0, blush: 0.6 },
      reach: [
        { to: [170, 800], hold: 'fist', angle: -90 },
        { to: [620, 1270], hold: 'cup', angle: 170 },
      ],
      held: stack(at(170, 780, umbrella(820, 530, '#d8323e'), 1, 10), at(430, 1190, cakeBox(), 1, -8)),
      light: evening,
    }),
  );

export const homeInTheRain = inFolder('pack/chapter7/bg_1/rain', {
  kept: whole(() => kept()),
  asks: piece([180, 180, 400, 430], () => kept({ open: 0.85, gaze: [0, 0], smile: 0.5 })),
  rolled: whole(rolled),
  leans: whole(leans),
  chases: whole(chases),
  puddle: whole(splashed),
  muddy: picture(WIDTH, 1100, mud),
  onTheWay: whole(onTheWay),
});
