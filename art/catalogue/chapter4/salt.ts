/** Episode 2: one evening somebody took the salt for the sugar, and both have liked it since. */
import { dice, glow } from '#art/kit/light';
import { whole } from '#art/kit/moment';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, stack } from '#art/kit/shapes';
import { cocoa } from '#art/kit/things/cups';
import { tabletop } from '#art/kit/things/desk';
import type { Catalogue, Drawing } from '#art/picture';
import { saltCellar } from './letters';

const pouring = (): Drawing => {
  const roll = dice(8);
  return Array.from({ length: 60 }, () => {
    const down = roll();
    const x = 392 - down * 40 + (roll() - 0.5) * (30 + down * 110);
    return `<rect x="${x.toFixed(0)}" y="${(310 + down * 230).toFixed(0)}" width="8" height="8" fill="#ffffff"/>`;
  }).join('');
};

export const salt: Catalogue = {
  'pack/chapter4/bg_2/salt.png': whole(() => {
    const hand = {
      hold: 'grip',
      wrist: [610, 268],
      angle: 196,
      arm: -20,
      long: 230,
      light: 'lamp',
    } as const;
    return stack(
      tabletop(),
      dim(750, 1624, 0.2, '#3a1430'),
      glow(340, 520, 480, '#ffd98a', 0.7),
      at(
        0,
        70,
        stack(
          at(330, 760, cocoa(), 1.35),
          pouring(),
          at(444, 236, saltCellar(), 1.25, 214),
          closeHand('mirela', hand),
        ),
      ),
    );
  }),
};
