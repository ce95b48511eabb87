/** A chair that has been kept free: by day with somebody on it, and with dust where nobody has sat. */
import { behind, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { playersChair } from '#art/kit/things/computers';
import type { Drawing } from '#art/picture';

const free = (): Drawing => playersChair('#ff8a6a', '#e8e4f0');
const hers = (): Drawing => playersChair('#7fd6ff', '#4a4468');

/** Four for whoever comes back from lunch, and the one that she has won. */
const five = (isTaken = false): Drawing =>
  stack(
    behind('trainingRoom', 4, { time: 'day', at: [1500, 812] }),
    [
      [110, 620, 2],
      [260, 700, 2.5],
      [690, 760, 3],
      [60, 900, 3.8],
    ]
      .map(([x = 0, y = 0, size]) => at(x, y, free(), size))
      .join(''),
    at(506, 1420, free(), 7.6),
    isTaken
      ? person('mirela', {
          stance: 'armchair',
          furniture: false,
          at: [440, 1420],
          height: 1500,
          reach: [{ to: [262, 930], hold: 'rest' }],
          mood: { open: 0.7, squint: 0.5, smile: 0.9, brow: 0.3, wry: 0.4 },
          light: 'day',
        })
      : '',
  );

const dust = (): Drawing =>
  '<path d="M-250 -296Q0 -352 250 -296L262 -180Q0 -226 -262 -180z" fill="#d8d0dc" fill-opacity=".62"/>';

/** Where her hand has been. */
const prints = (): Drawing =>
  [
    [-118, -262, -18],
    [-66, -284, -8],
    [-12, -290, 0],
    [42, -284, 8],
    [108, -230, 34],
  ]
    .map(([x = 0, y = 0, turn]) =>
      at(x, y, '<path d="M-17 -28Q0 -44 17 -28V20Q0 36 -17 20z" fill="#4a4468"/>', 1, turn),
    )
    .join('');

/** Its back is as high as a screen. The arms shine. */
const backrest = (...on: Drawing[]): Drawing =>
  stack(
    behind('trainingRoom', 7, { time: 'day', at: [1270, 812] }),
    at(
      375,
      640,
      stack(
        `<path d="M-270 -300Q0 -360 270 -300Q300 100 250 620H-250Q-300 100 -270 -300z" fill="#4a4468" ${pen(9)}/>`,
        '<path d="M-200 -170Q0 -204 200 -170L176 560H-176z" fill="#5a5480"/><path d="M-238 -250Q-262 120 -222 600M238 -250Q262 120 222 600" fill="none" stroke="#7fd6ff" stroke-width="17"/>',
        words('5', 0, 120, 260, '#7fd6ff'),
        ...on,
      ),
    ),
    [-1, 1]
      .map(side =>
        at(
          375 + side * 318,
          960,
          `<path d="M-52 -40Q0 -62 52 -40V26H-52z" fill="#2c2848" ${pen(8)}/><path d="M-34 -26Q0 -40 34 -26" fill="none" stroke="#ffffff" stroke-width="10" stroke-linecap="round"/><path d="M-18 26H18V700H-18z" fill="#2c2848"/>`,
        ),
      )
      .join(''),
  );

const letsGo = (): Drawing =>
  stack(
    backrest(dust(), prints()),
    closeHand('mirela', { hold: 'open', wrist: [752, 500], angle: 200, arm: 20, long: 230 }),
  );

/** For two years none has been right. */
const onTheGround = (): Drawing =>
  stack(
    behind('trainingRoom', 7, { time: 'day', at: [1270, 812], zoom: 1.5 }),
    at(0, 600, flood(WIDTH, 1040, '#3e4478', '#6a70a4')),
    at(510, 800, hers(), 9),
    person('lira', {
      stance: 'atDesk',
      furniture: false,
      at: [470, 790],
      height: 1900,
      light: 'day',
    }),
  );

export const herChair = {
  ...inFolder('pack/chapter5/bg_1/chair', {
    free: whole(() => five()),
    taken: piece([0, 280, WIDTH, 1240], () => five(true)),
  }),
  ...inFolder('pack/chapter5/bg_2/chair', {
    dust: whole(() => backrest(dust())),
    prints: piece([0, 260, WIDTH, 420], letsGo),
    ground: whole(onTheGround),
  }),
};
