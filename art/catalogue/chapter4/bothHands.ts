/** Episode 2, after the fire: two want to help, and neither may. */
import { glow, ramp } from '#art/kit/light';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, stack } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import type { Drawing } from '#art/picture';

/** What is left of her fringe. */
const singed = (): Drawing => {
  const [black, fill] = ramp([
    [0.2, '#2a1818', 0],
    [0.9, '#2a1818', 0.85],
  ]);
  return stack(
    `${black}<path d="M212 430L206 350L240 336L334 330L342 372L336 386L326 380L312 404L300 384L286 408L272 388L256 412L246 392L224 426z" fill="${fill}"/>`,
    at(270, 330, steam(70, 150, 0.9)),
  );
};

const between = (isStern = false): Drawing =>
  stack(
    behind('shoppingStreet', 6, { time: 'day', at: [1500, 780], zoom: 1.5 }),
    glow(375, 420, 420, '#fff0c8', 0.6),
    closeUp('lira', {
      at: [375, 400],
      head: 400,
      look: { pitch: -2, tilt: 3 },
      mood: isStern
        ? { open: 0.9, frown: 1, brow: -0.2, smile: -0.8, lean: 0, gape: 0.35, teeth: 1 }
        : { open: 1.2, brow: 0.7, frown: -0.3, smile: -0.2, lean: 0 },
      light: 'day',
    }),
    singed(),
    closeHand('varen', {
      wearing: 'modern',
      hold: 'reach',
      wrist: [90, 800],
      angle: -34,
      arm: 140,
      long: 230,
    }),
    closeHand('halden', {
      wearing: 'officer',
      hold: 'two',
      wrist: [660, 800],
      angle: -100,
      arm: 60,
      long: 230,
    }),
  );

export const bothHands = inFolder('pack/chapter4/bg_2/fireIsOut', {
  hands: whole(() => between()),
  stops: piece([200, 180, 320, 430], () => between(true)),
});
