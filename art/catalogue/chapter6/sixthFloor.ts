/** Episode 1, in front of the hospital: a blind that has been shut again, and one slat of it. */
import { inFolder, piece, whole } from '#art/kit/moment';
import { inside } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const SLATS = 12;
const GAP = 'M205 404Q375 440 545 404V430Q375 560 205 430z';

const slat = (i: number): Drawing =>
  `<path d="M150 ${166 + i * 42}H600V${202 + i * 42}H150z" fill="#dfe8ea"/><path d="M150 ${198 + i * 42}H600V${206 + i * 42}H150z" fill="#9fb0bc"/>`;

/** Somebody bends it down, a finger wide. */
const looksOut = (): Drawing =>
  stack(
    `<path d="${GAP}" fill="#26304c"/>`,
    inside(
      GAP,
      closeUp('halden', {
        wearing: 'white',
        at: [375, 432],
        head: 330,
        look: { yaw: 0, pitch: -4 },
        mood: { open: 0.9, frown: -0.8, smile: 0 },
      }),
    ),
    `<path d="${GAP}" fill="none" ${pen(5)}/>`,
  );

const blind = (somebody: Drawing = ''): Drawing =>
  stack(
    flood(750, 1624, '#e4ecdf', '#b8c8c4'),
    [0, 1]
      .map(row => `<path d="M-20 ${30 + row * 780}H770V${64 + row * 780}H-20z" fill="#8fb8a4"/>`)
      .join(''),
    '<path d="M-120 130H40V700H-120z M710 130H870V700H710z" fill="#ffe0a0" stroke="#5a7484" stroke-width="16"/>',
    '<path d="M150 160H600V670H150z" fill="#7a8c9c"/>',
    Array.from({ length: SLATS }, (_, i) => slat(i)).join(''),
    somebody,
    `<path d="M140 140H610V690H140z" fill="none" stroke="#5a7484" stroke-width="24"/><path d="M116 690H634V724H116z" fill="#f4f8f4" ${pen(6)}/>`,
    at(375, 1330, words('6F', 0, 0, 190, '#8fb8a4')),
  );

export const sixthFloor = inFolder('pack/chapter6/bg_1/window', {
  shut: whole(() => blind()),
  looksOut: piece([190, 390, 370, 140], () => blind(looksOut())),
});
