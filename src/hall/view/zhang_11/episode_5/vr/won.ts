/** The evening of the finals, as three endings see it or look back to it: the cup, and somebody behind the glass. */
import { image, parts } from '#engine';
import { pack4, pack5 } from '../../chapter11';

export const won = parts(
  image('champions', { skin: pack4('champions.png') }),
  image('glass', { skin: pack5('vr/hand/onTheGlass.png') }),
  image('meets', { y: 560, skin: pack5('vr/hand/meets.png') }),
);
