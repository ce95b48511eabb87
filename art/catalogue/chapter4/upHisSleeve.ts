/** Episode 2: since when does a fire mage use ink? */
import { whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import { closeHand } from '#art/kit/people/shots';
import { at, stack } from '#art/kit/shapes';
import type { Catalogue, Drawing } from '#art/picture';
import { frontGarden } from './frontGarden';

/** Folded by somebody who has never folded anything. */
const form = (): Drawing =>
  surface(path('-90,-160! 70,-170! 96,60! 40,96! -20,70! -84,104!'), dyed('#fff4dc'), {
    depth: 10,
    more: '<path d="M-80 -20L90 -60M-10 -160L10 80M-60 20H20M-60 46H60" fill="none" stroke="#b8a07c" stroke-width="5"/><path d="M-66 64H10" stroke="#3a4a9c" stroke-width="7"/>',
  });

export const upHisSleeve: Catalogue = {
  'pack/chapter4/bg_2/upHisSleeve.png': whole(() =>
    stack(
      distant(at(-1500, 0, frontGarden()), 6),
      at(446, 570, form(), 0.86, -16),
      closeHand('varen', {
        wearing: 'modern',
        hold: 'relaxed',
        wrist: [370, 480],
        angle: 84,
        arm: 262,
        long: 330,
        light: 'night',
      }),
      // blue-black, and not dry yet
      '<path d="M300 300q-30 -34 10 -56q50 -20 74 12q34 30 4 58q-20 30 -50 10q-26 4 -38 -24z M404 350q12 -8 20 4q2 16 -12 16q-14 -4 -8 -20z M286 344q10 0 8 12q-8 10 -16 0q-2 -10 8 -12z" fill="#1c1c4c"/>',
    ),
  ),
};
