/** Episode 1: one key, and his colours come back. */
import { glow, lamplight } from '#art/kit/light';
import { behind, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, stack } from '#art/kit/shapes';
import { keyboard } from '#art/kit/things/desk';
import type { Drawing } from '#art/picture';

const fromBelow = { rim: '#ffce8a', air: '#5a3a8c', strength: 0.34 };

/** He looks at his fingers, where it begins. */
const him = (): Drawing =>
  stack(
    closeUp('varen', {
      wearing: 'modern',
      at: [440, 350],
      head: 262,
      look: { yaw: 30, pitch: -12, tilt: 5 },
      eyes: 'ahead',
      mood: { open: 0.7, smile: 0.4, lean: 0, frown: -0.6, brow: 0.4, blush: 0.3 },
      light: fromBelow,
    }),
    closeHand('varen', {
      wearing: 'modern',
      hold: 'offer',
      wrist: [160, 560],
      angle: -84,
      long: 165,
      light: fromBelow,
    }),
  );

const byTheKeys = (his: Drawing): Drawing =>
  stack(
    behind('bedroomAfterFire', 7, { time: 'night', at: [760, 700], zoom: 1.5 }),
    his,
    at(0, 650, flood(WIDTH, 974, '#8a5462', '#4a2c4c')),
    '<path d="M0 646H750V662H0z" fill="#c88a7a"/>',
    at(400, 666, keyboard(400, 330, 250, true)),
    lamplight(206, 740, 300, 0.9),
    glow(206, 736, 120, '#ffe9a8', 0.9),
    closeHand('lira', { hold: 'point', wrist: [250, 1010], angle: -100, long: 260, light: 'lamp' }),
  );

export const oneKey = inFolder('pack/chapter3/bg_1/key', {
  pressed: whole(() => byTheKeys(`<g opacity=".4">${him()}</g>`)),
  colours: piece([60, 110, 690, 535], () => byTheKeys(him())),
});
