/** He turns half round: his back has been drawn with care, too. */
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, WIDTH } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import { lit } from '#art/kit/people/light';
import { person } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { dim, stack } from '#art/kit/shapes';
import { type Drawing, picture } from '#art/picture';

const halfTurn = (): Drawing =>
  stack(
    distant(
      place('bedroomInTheDark', { width: WIDTH, height: HEIGHT, time: 'night', at: [1900, 760], zoom: 1.4 }) +
        dim(WIDTH, HEIGHT, 0.45, '#16123c'),
      5,
    ),
    glow(80, 620, 520, '#8fc8ff', 0.6),
    lit(
      person('varen', {
        wearing: 'game',
        seen: 'back',
        stance: 'hip',
        at: [380, 2100],
        height: 1850,
        look: { yaw: -66, pitch: -4, tilt: -3 },
        eyes: 'ahead',
        mood: { open: 0.7, smile: 0.8, lean: 0.6, brow: 0.3 },
      }),
      'screen',
      0.9,
    ),
  );

export const looksAt = inFolder('pack/big_1_2', { halfTurn: picture(WIDTH, HEIGHT, halfTurn) });
