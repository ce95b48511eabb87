/** Episode 2: twenty steps from behind the stage to her glass room, and everybody looks. */
import { beams } from '#art/kit/effects/air';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { audience } from '#art/kit/people/audience';
import { type Ask, person } from '#art/kit/people/person';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { neon } from '#art/kit/things/decoration';
import type { Drawing } from '#art/picture';

const onStage = (her: Partial<Ask>, shouts = ''): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#141a44', '#3a2470'),
    audience(
      WIDTH,
      [
        [270, 0.26, 15],
        [365, 0.32, 13],
        [480, 0.4, 10],
      ],
      'wow',
    ),
    dim(WIDTH, 610, 0.45, '#101440'),
    shouts,
    '<path d="M0 570H750V1624H0z" fill="#2c2460"/><path d="M0 562H750v14H0z" fill="#8fe0ff"/>',
    '<path d="M300 576L-90 1624M450 576L840 1624" stroke="#6a5fd0" stroke-width="8"/>',
    at(450, 1370, neon('五月', 170, '#8fe0ff')),
    beams(860, '#ffe6b0', [
      [60, 200, 560],
      [650, 220, 580],
    ]),
    glow(390, 777, 300, '#ffe6b0', 0.9, 0.22),
    person('lira', {
      wearing: 'team',
      at: [390, 785],
      height: 540,
      light: 'stage',
      ...her,
    }),
  );

export const twentySteps = inFolder('pack/chapter6/bg_2/steps', {
  walks: whole(() =>
    onStage({
      stance: 'walking',
      from: 50,
      look: { yaw: -10, pitch: 6 },
      mood: { smile: 0.2, frown: 0.3, open: 0.95 },
    }),
  ),
  runs: piece([100, 160, 600, 720], () => onStage({ stance: 'running', facing: 'right', mood: 'afraid' })),
  hears: piece([0, 160, 750, 720], () =>
    onStage(
      {
        stance: 'standing',
        look: { yaw: 14, pitch: 8 },
        mood: { open: 1.1, smile: 0.5, blush: 0.6, brow: 0.4 },
      },
      at(160, 420, soundWord('五月！', 90)) + at(550, 480, soundWord('五月！', 62)),
    ),
  ),
});
