/** When Varen has gone: somebody has asked Halden for more salt in her porridge. */

import { glow } from '#art/kit/light';
import { inFolder, piece, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import type { Drawing } from '#art/picture';
import { atHisDesk, bowl, noon } from './sweetSoup';

/** Its handle points at her. */
const spoon = (): Drawing =>
  stack(
    '<path d="M300 672L520 760" stroke="#4a3a54" stroke-width="26" stroke-linecap="round"/><path d="M300 672L520 760" stroke="#fff8f0" stroke-width="16" stroke-linecap="round"/>',
    `<ellipse rx="58" ry="32" fill="#fff8f0" transform="translate(556 776) rotate(22)" ${pen(5)}/>`,
    closeHand('halden', {
      wearing: 'white',
      hold: 'pinch',
      wrist: [690, 840],
      angle: -156,
      arm: 40,
      long: 190,
      light: noon,
    }),
  );

const saltCellar = (): Drawing =>
  `<path d="M-44 0L-34 -110H34L44 0z" fill="#ffffff" ${pen(5)}/><path d="M-36 -110Q-34 -150 0 -150T36 -110z" fill="#b8c4d8" ${pen(5)}/><path d="M-14 -132h2M0 -136h2M14 -132h2" stroke="#3a2340" stroke-width="7" stroke-linecap="round"/>`;

const acrossTheDesk = (his: Partial<Expression> = {}, hasSpoon = false): Drawing =>
  atHisDesk(
    {
      at: [375, 420],
      head: 440,
      look: { yaw: 5, pitch: -5, tilt: 3 },
      mood: { open: 0.85, smile: 0.1, lean: 0, frown: -0.6, brow: 0.3, blush: 0.2, ...his },
    },
    hasSpoon ? spoon() : '',
    at(610, 1320, saltCellar()),
    bowl(330, 1270, 0, '#c8503c'),
    glow(330, 1240, 150, '#ffffff', 0.4),
    at(330, 1250, steam(180, 200, 0.8)),
  );

export const moreSalt = inFolder('pack/chapter11/bg_5/vr/salt', {
  spoon: whole(() => acrossTheDesk({}, true)),
  sits: piece([240, 620, 510, 360], () => acrossTheDesk()),
  admits: piece([150, 300, 440, 370], () =>
    acrossTheDesk({ open: 0.7, smile: 0.45, frown: -1.1, blush: 0.5, gaze: [0.3, 0.7] }),
  ),
});
