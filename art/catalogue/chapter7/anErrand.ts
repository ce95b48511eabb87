/** Episode 1, before the rain: a friend who doesn't say 呀, a cake that is not there yet, and a sleeve that hardly smokes. */
import { glow } from '#art/kit/light';
import { inFolder, piece, whole } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { gate } from './gate';
import { lounge } from './scenes';

/** Without sugar, as she has always liked it. */
const soyMilk = (): Drawing =>
  `<path d="M-70 -190H70L52 60H-52z" fill="#fffaf0" ${pen(6)}/><path d="M26 -190H70L52 60H20z" fill="#e4d4c8"/><path d="M-82 -214H82V-184H-82z" fill="#f0a04a" ${pen(6)}/><path d="M20 -214L40 -320" ${pen(18)}/><path d="M20 -214L40 -320" ${pen(8, '#ffffff')}/>${words('豆浆', 0, -110, 52, '#c8603a')}`;

/** She looks at anything but her friend; the hand with the cup is steady. */
const aside = (hers: Partial<Expression> = {}): Drawing =>
  stack(
    distant(lounge(), 7),
    closeUp('mirela', {
      stance: 'shy',
      at: [430, 390],
      head: 390,
      look: { yaw: -28, pitch: -6, tilt: 6 },
      mood: { open: 0.8, gaze: [0.9, 0.2], smile: 0.1, frown: -0.5, lean: 0, ...hers },
      light: 'day',
    }),
    at(190, 850, soyMilk()),
    closeHand('lira', { hold: 'grip', wrist: [62, 836], angle: -14, arm: 130, long: 250, light: 'day' }),
  );

/** Two hands, a very careful face, and nothing. */
const practises = (): Drawing =>
  stack(
    distant(at(-700, 0, gate('day')), 5),
    closeUp('lira', {
      at: [385, 350],
      head: 350,
      look: { yaw: 4, pitch: -14, tilt: 6 },
      mood: { open: 0.75, gaze: [0, 0.7], smile: 1, lean: 0, blush: 0.5, brow: 0.4 },
      reach: [
        { to: [185, 880], hold: 'offer', angle: 4 },
        { to: [575, 880], hold: 'offer', angle: 176 },
      ],
      light: 'day',
    }),
    '<path d="M210 660H550V860H210z M380 660V860M380 660C330 590 290 620 380 660C470 620 430 590 380 660" fill="#ffffff" fill-opacity=".2" stroke="#ffffff" stroke-width="9" stroke-dasharray="26 20" stroke-linecap="round" stroke-linejoin="round"/>',
  );

const smoke = (strength: number): Drawing =>
  `<g fill="none" stroke="#ffffff" stroke-linecap="round" stroke-opacity="${strength}"><path d="M0 0C-50 -60 40 -100 0 -170S-10 -270 20 -320" stroke-width="14"/><path d="M16 -4C60 -70 -10 -110 34 -180" stroke-width="7"/></g>`;

/** There was more of it yesterday. */
const sleeve = (his: Partial<Expression> = {}): Drawing =>
  stack(
    distant(at(-1100, 0, gate('day')), 7),
    glow(560, 200, 400, '#fff6d0', 0.6),
    closeUp('varen', {
      wearing: 'modern',
      at: [430, 390],
      head: 390,
      look: { yaw: 18, pitch: -8, tilt: -4 },
      mood: { open: 0.7, gaze: [-0.5, 0.5], smile: -0.15, frown: -0.8, brow: 0.2, lean: 0, ...his },
      reach: [{ to: [190, 720], hold: 'relaxed', angle: -70 }],
      light: 'day',
    }),
    at(88, 826, smoke(0.75), 0.9),
  );

export const anErrand = inFolder('pack/chapter7/bg_1/errand', {
  aside: whole(() => aside()),
  practises: whole(practises),
  sleeve: whole(() => sleeve()),
  relieved: piece([230, 180, 400, 420], () => sleeve({ gaze: [0, 0], smile: 0.5, open: 0.75 })),
});
