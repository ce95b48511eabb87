/** Teoric's hero in the game is light in his own shape. */
import { glow } from '#art/kit/light';
import { type Ask, person } from '#art/kit/people/person';
import { stack } from '#art/kit/shapes';
import { mix, regrade } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

export const ghost = (ask: Ask & { metre: number }): Drawing => {
  const {
    at: [x, y],
    metre,
  } = ask;
  return stack(
    glow(x, y - metre * 0.9, metre * 1.5, '#8fe0ff', 0.8),
    regrade(person('teoric', ask), colour => mix(colour, '#d8f6ff', 0.78)),
  );
};
