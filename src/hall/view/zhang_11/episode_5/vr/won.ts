/** The evening of the finals, as three endings see it or look back to it: the cup, and a hand on the glass. */
import { image, parts } from '#engine';
import { pack4 } from '../../chapter11';

export const won = parts(
  image('champions', { skin: pack4('champions.png') }),
  image('hand', { x: 30, y: 380, skin: pack4('watches1.png') }),
);
