/** Episode 1, in the manager's office: a star on her bag, which must not swing now. */
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack } from '#art/kit/shapes';
import { OLD_STAR, starCharm } from '#art/kit/things/starCharm';
import type { Drawing } from '#art/picture';

const bag = (star: Drawing): Drawing =>
  stack(
    behind('office', 7, { time: 'day', at: [1375, 812] }),
    glow(360, 460, 520, '#fff0d0', 0.4),
    `<path d="M190 420Q200 40 300 -40M560 420Q550 40 450 -40" fill="none" ${pen(52)}/><path d="M190 420Q200 40 300 -40M560 420Q550 40 450 -40" fill="none" stroke="#c8a0b8" stroke-width="38"/>`,
    surface(path('70,400! 220,366 530,366 680,400! 740,800 730,1700! 20,1700! 10,800'), dyed('#5a2448'), {
      depth: 30,
      more: '<path d="M76 450Q375 410 674 450" fill="none" stroke="#c8a0b8" stroke-width="10" stroke-dasharray="20 14"/>',
    }),
    '<path d="M110 500H640" stroke="#e8d8a0" stroke-width="16" stroke-linecap="round"/>',
    star,
  );

export const oldStar = inFolder('pack/chapter4/bg_1/star', {
  swings: whole(() => bag(at(360, 690, starCharm(OLD_STAR), 1.6, 12))),
  held: piece([180, 420, 570, 560], () =>
    bag(
      stack(
        at(360, 690, starCharm(OLD_STAR), 1.6),
        closeHand('mirela', { hold: 'cover', wrist: [560, 790], angle: 206, arm: 40, long: 290 }),
      ),
    ),
  ),
});
