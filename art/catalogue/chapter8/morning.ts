/** Episode 1, before the assessment: a thunderstorm that doesn't come, and somebody who waits where she has to pass. */
import { lightning } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, stack } from '#art/kit/shapes';
import { playersChair } from '#art/kit/things/computers';
import type { Drawing } from '#art/picture';

const flash = { rim: '#dfe8ff', air: '#5a6ac8', strength: 0.34 };

/** She counts, and nothing comes. Something warm stands outside her window. */
const inBed = (hers: Partial<Expression>): Drawing =>
  stack(
    flood(750, 1624, '#4a3a78', '#2c2458'),
    distant(
      stack(
        '<path d="M110 -20H640V250H110z" fill="#24307c"/>',
        glow(300, 90, 330, '#dfe8ff', 0.9),
        at(250, -30, lightning(250)),
        glow(520, 190, 150, '#ff8a3a', 0.95),
        glow(520, 200, 56, '#ffe08a', 1),
        '<path d="M110 -20V250H640V-20M375 -20V250" fill="none" stroke="#8a78b8" stroke-width="22"/>',
      ),
      2,
    ),
    surface(path('-60,330! 180,270 600,290 820,340! 820,1700! -60,1700!'), dyed('#dfe2f4'), { depth: 26 }),
    at(
      390,
      500,
      stack(
        lit(
          closeUp('lira', {
            at: [0, 0],
            head: 430,
            look: { yaw: 10, pitch: -4, tilt: 4 },
            mood: { lean: 0, ...hers },
          }),
          flash,
          1,
        ),
        closeHand('lira', {
          hold: 'cover',
          wrist: [-196, 150],
          angle: -72,
          arm: 100,
          long: 190,
          light: flash,
        }),
        closeHand('lira', {
          left: true,
          hold: 'cover',
          wrist: [196, 150],
          angle: -108,
          arm: 80,
          long: 190,
          light: flash,
        }),
      ),
      1,
      -68,
    ),
    surface(path('-60,800 160,740 420,790 640,750 820,800! 820,1700! -60,1700!'), dyed('#5a6ab8'), {
      depth: 34,
      folds: [
        [path('160,800 200,1000 150,1300'), 26],
        [path('520,800 560,1060 500,1400'), 30],
      ],
    }),
  );

/** From her window, at ten past six. */
const downstairs = (): Drawing =>
  stack(
    flood(750, 1624, '#9fa8cc', '#d8b8b8'),
    `<path d="${[90, 240, 410, 620, 880, 1200].map(y => `M0 ${y}H750`).join('')}${[-2, -1, 0, 1, 2].map(i => `M${375 + i * 150} 90L${375 + i * 260} 1624`).join('')}" stroke="#7a80a8" stroke-width="5" stroke-opacity=".5"/>`,
    glow(375, 560, 420, '#fff0d8', 0.7),
    distant('<ellipse cx="380" cy="1130" rx="170" ry="50" fill="#3a3a6c" fill-opacity=".5"/>', 8),
    person('teoric', {
      wearing: 'club',
      stance: 'phoning',
      above: 22,
      look: { yaw: 4, pitch: 30 },
      at: [380, 1130],
      height: 980,
      light: 'day',
    }),
  );

/** So that she can run a little faster. */
const chair = (): Drawing =>
  stack(
    behind('newTrainingRoom', 4, { time: 'day', at: [1180, 480], zoom: 1.5 }),
    at(0, 1160, flood(750, 464, '#4a5a94', '#2c3668')),
    person('teoric', {
      wearing: 'club',
      facing: 'right',
      look: { yaw: -20 },
      at: [220, 1330],
      height: 1080,
      light: 'lamp',
    }),
    at(500, 1380, playersChair('#8fd0f0', '#e8ecf4'), 6),
  );

export const morning = inFolder('pack/chapter8/bg_1/morning', {
  listens: whole(() => inBed({ open: 1.1, brow: 0.6, frown: -0.9, smile: -0.4 })),
  asleep: piece([120, 260, 560, 480], () => inBed({ open: 0, smile: 0.3, frown: -0.2 })),
  downstairs: whole(downstairs),
  chair: whole(chair),
});
