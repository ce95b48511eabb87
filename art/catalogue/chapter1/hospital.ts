/** He only counts her pulse. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, WIDTH } from '#art/kit/moment';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack } from '#art/kit/shapes';
import { type Drawing, picture } from '#art/picture';

const pulse = (): Drawing =>
  stack(
    behind('consultingRoom', 5, { time: 'day', rains: true, at: [1350, 760], zoom: 1.5 }),
    glow(300, 300, 460, '#fff6e0', 0.6),
    closeUp('halden', {
      wearing: 'white',
      at: [470, 350],
      head: 360,
      look: { yaw: 24, pitch: -20, tilt: 4 },
      mood: { open: 0.62, smile: 0.15, lean: 0, brow: 0.3, frown: -0.4, gaze: [-0.5, 0.7] },
      light: 'day',
      reach: [undefined, { to: [410, 736], hold: 'grip', angle: 140 }],
      held: closeHand('lira', { hold: 'relaxed', wrist: [330, 736], angle: 12, arm: 150, long: 140 }),
    }),
    // His desk, and her record on it: it is a thick one.
    `<path d="M-20 1190H770V1640H-20z" fill="#b06e4e"/><path d="M-20 1190H770V1236H-20z" fill="#e0a878"/><path d="M-20 1190H770" stroke="#3a2340" stroke-width="6"/>`,
    at(
      300,
      1400,
      `<path d="M-170 -90H190V120H-150z" fill="#d8e0ec" ${pen(5)}/><path d="M-180 -104H180V104H-160z" fill="#fffdf4" ${pen(5)}/><path d="M-140 -60H60M-138 -20H140M-136 20H120M-134 60H30" stroke="#a8b4c8" stroke-width="9" stroke-linecap="round"/>`,
      1,
      -4,
    ),
  );

export const hospital = inFolder('pack/big', { pulse: picture(WIDTH, HEIGHT, pulse) });
