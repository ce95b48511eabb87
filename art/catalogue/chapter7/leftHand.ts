/** Episode 2, the last lesson: his left hand on hers, and a small thing under both. */
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, stack } from '#art/kit/shapes';
import { keyboard, monitor, mouse } from '#art/kit/things/desk';
import { ballpoint, mug } from '#art/kit/things/table';
import type { Drawing } from '#art/picture';

const light = { rim: '#fff4d0', air: '#8fb8ff', strength: 0.25 };
const [WIDE, HIGH] = [600, 260];

/** As she sees it. He stands at her right. */
const lesson = (screen: Drawing): Drawing =>
  stack(
    flood(WIDTH, 500, '#2a3566', '#3a4478'),
    at(30, 175, monitor(WIDE, HIGH, screen)),
    at(0, 470, flood(WIDTH, HEIGHT - 470, '#6a72a4', '#2a2f58')),
    `<path d="M0 466H${WIDTH}V482H0z" fill="#9fd4ff"/>`,
    glow(375, 560, 460, '#9fd4ff', 0.4, 0.4),
    at(0, 530, keyboard(290, 270, 190, true)),
    at(440, 590, mouse(), 2.2),
    closeHand('lira', { hold: 'mouse', wrist: [436, 800], angle: -92, long: 270, light }),
    closeHand('teoric', {
      wearing: 'club',
      hold: 'rest',
      left: true,
      shadow: 0.5,
      wrist: [590, 716],
      angle: -140,
      arm: 24,
      long: 300,
      light,
    }),
  );

const game = (): Drawing =>
  at(
    0,
    0,
    battlefield(1000, 434, person('hunter', { stance: 'pointing', at: [0, 0], height: 250 }), ''),
    0.6,
  );

/** Nobody has touched anything for so long that the screen is a mirror. */
const mirror = (): Drawing =>
  stack(
    flood(WIDE, HIGH, '#141a3c', '#0c1030'),
    `<g opacity=".6">${stack(
      closeUp('teoric', {
        wearing: 'club',
        at: [440, 96],
        head: 150,
        look: { yaw: 12, pitch: -10 },
        mood: { open: 0.8, blush: 0.9, smile: 0 },
        bottom: 400,
      }),
      closeUp('lira', {
        at: [275, 160],
        head: 150,
        look: { yaw: -8 },
        mood: { open: 1.1, blush: 1, smile: 0, brow: 0.5, lean: 0 },
        bottom: 400,
      }),
    )}</g>`,
  );

/** His cup is there already, and his mouse. Now she moves the pen. */
const otherSide = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#6a72a4', '#2a2f58'),
    glow(250, 520, 460, '#9fd4ff', 0.4, 0.4),
    at(660, 230, keyboard(340, 310, 220, false)),
    at(180, 490, mouse(), 2),
    at(150, 270, mug(84, '#8fb8e0')),
    at(190, 680, ballpoint(), 1.5, -6),
    closeHand('lira', { hold: 'pinch', wrist: [490, 714], angle: -158, arm: 50, long: 260, light }),
  );

export const leftHand = inFolder('pack/chapter7/bg_2/lesson', {
  hands: whole(() => lesson(game())),
  otherSide: whole(otherSide),
  mirror: piece([0, 140, WIDTH, 320], () => lesson(mirror())),
});
