/** Her mother has made dumplings for ten. A protest against that is soon buried. */

import { focusLines } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { dice, glow } from '#art/kit/light';
import { thing } from '#art/kit/modelled';
import { framed } from '#art/kit/panel';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import { type Catalogue, type Drawing, view } from '#art/picture';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter8/bg_2/${name}.png`;

const dumpling = (): Drawing =>
  stack(
    `<path d="M-74 26Q-78 -30 0 -40Q78 -30 74 26Q0 48 -74 26z" fill="#fff6e4" ${pen(6)}/>`,
    '<path d="M-60 24Q-30 -4 30 4T70 22Q0 44 -60 24z" fill="#f0d8b8"/>',
    `<path d="M-66 -2q10 -18 22 -2q8 -20 24 -6q10 -18 24 -2q12 -16 24 2q14 -10 24 6" fill="none" ${pen(5)}/>`,
  );

/** From the foot of the heap upwards, as many as fit beside each other. */
const heap = (count: number): Drawing => {
  const roll = dice(5);
  const rows = [6, 6, 5, 4, 3];
  const places = rows.flatMap((many, row) => {
    const order = Array.from({ length: many }, (_, i) => i - (many - 1) / 2).sort(
      (a, b) => Math.abs(a) - Math.abs(b),
    );
    return order.map(
      side => [320 + side * 96 + (roll() - 0.5) * 16, 400 - row * 72 + (roll() - 0.5) * 14] as const,
    );
  });
  return places
    .slice(0, count)
    .map(([x, y], i) => at(x, y, dumpling(), 1, (i % 5) * 7 - 14))
    .join('');
};

const table = (height = 640): Drawing =>
  stack(
    flood(710, 640, '#ffd9a0', '#f0a070', 20),
    `<path d="M0 470H710V${height}H0z" fill="#b8744a"/>`,
    `<ellipse cx="338" cy="550" rx="330" ry="58" fill="#7fb8d8" ${pen(8)}/><ellipse cx="338" cy="540" rx="280" ry="42" fill="#ffffff"/>`,
    closeHand('mother', { hold: 'chopsticks', wrist: [640, 200], angle: -166, arm: -34, long: 170 }),
    at(600, 470, steam(90, 130, 0.5)),
  );

const tear = (x: number, y: number, size: number): Drawing =>
  at(
    x,
    y,
    '<path d="M-9 0Q-16 50 -14 84Q-12 110 4 110Q22 108 18 80Q14 40 9 0z" fill="#d8f2ff" stroke="#6fa8d8" stroke-width="4"/><path d="M-4 60q-2 26 6 34" fill="none" stroke="#ffffff" stroke-width="6" stroke-linecap="round"/>',
    size,
  );

export const dumplings: Catalogue = {
  // Her mother speaks first, where Lira is going to protest.
  [file('jiaozibg0')]: view(750, HIGH, () =>
    stack(
      flood(750, HIGH, '#fff3e0', '#ffe0c0'),
      framed({ x: 20, y: -8, width: 710, height: HIGH + 24 }, table(HIGH + 24)),
    ),
  ),
  [file('jiaozibg1')]: view(750, HIGH, () =>
    stack(
      flood(750, HIGH, '#fff3e0', '#ffe0c0'),
      framed({ x: 20, y: -8, width: 710, height: 640, bottom: [0, 30] }, table()),
      framed(
        { x: 20, y: 650, width: 710, height: 990, top: [0, 30] },
        stack(
          flood(710, 1030, '#ff9a6a', '#ffcf8a', 20),
          focusLines(710, 1030, [355, 260], '#ffffff', 0.7),
          closeUp('lira', {
            mood: { open: 1.2, brow: 0.6, smile: -0.2, gape: 0.9, gaze: [0, -4], blush: 0.5 },
            look: { pitch: 22 },
            at: [355, 260],
            head: 330,
            light: 'lamp',
          }),
          // It is no use.
          closeHand('lira', {
            hold: 'stop',
            wrist: [130, 520],
            angle: -104,
            arm: 112,
            long: 210,
            light: 'lamp',
          }),
          closeHand('lira', {
            hold: 'stop',
            wrist: [590, 520],
            angle: -76,
            arm: 68,
            long: 210,
            left: true,
            light: 'lamp',
          }),
        ),
      ),
    ),
  ),
  ...Object.fromEntries(
    [1, 3, 6, 9, 12, 16, 20, 24].map((count, i) => [
      file(`jiaozi${i + 1}`),
      thing(640, 450, () => heap(count)),
    ]),
  ),
  // She can't stop, neither the one nor the other.
  [file('jiaozibg2')]: view(750, HIGH, () =>
    stack(
      flood(750, HIGH, '#ffb88a', '#8f6ab8', 10),
      glow(375, 980, 620, '#ffe6b0', 0.8),
      sparkle(750, HIGH, 30, ['#fff3c0', '#ffffff'], 8, 30),
      closeUp('lira', {
        mood: { open: 0.3, squint: 0.6, brow: 0.6, frown: -0.9, smile: 0.2, gape: 0.25, blush: 1, tears: 1 },
        look: { yaw: 8, tilt: -5 },
        at: [375, 1050],
        head: 640,
        light: 'lamp',
      }),
      tear(226, 1168, 1.2),
      tear(470, 1134, 1),
      at(150, 1010, soundWord('嚼嚼', 84, { tilt: -16 })),
      at(470, 1290, dumpling(), 1.15, -14),
      closeHand('lira', { hold: 'chopsticks', wrist: [650, 1400], angle: -142, long: 210 }),
    ),
  ),
};
