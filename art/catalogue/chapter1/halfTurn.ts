/** He turns half round: his back has been drawn with care, too. */
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, WIDTH } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import { lit } from '#art/kit/people/light';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { at, dim, stack } from '#art/kit/shapes';
import { keyboard } from '#art/kit/things/desk';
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

/** The heaviest thing at hand, and he knows how she usually holds it. */
const armed = (): Drawing =>
  stack(
    distant(
      place('bedroomInTheDark', { width: WIDTH, height: HEIGHT, time: 'night', at: [1900, 760], zoom: 1.4 }) +
        dim(WIDTH, HEIGHT, 0.45, '#16123c'),
      5,
    ),
    glow(80, 620, 520, '#8fc8ff', 0.6),
    closeUp('varen', {
      wearing: 'game',
      at: [375, 390],
      head: 350,
      look: { yaw: 8, pitch: -6, tilt: 6 },
      mood: { open: 0.9, brow: 0.5, smile: 0.4, lean: 0.3 },
      light: 'screen',
    }),
    at(375, 660, keyboard(276, 268, 190, true), 1, -9),
    closeHand('lira', { hold: 'take', wrist: [72, 900], angle: -64, arm: 112, long: 200, light: 'screen' }),
    closeHand('lira', {
      hold: 'take',
      wrist: [694, 810],
      angle: -118,
      arm: 66,
      long: 200,
      left: true,
      light: 'screen',
    }),
  );

export const looksAt = inFolder('pack/big_1_2', {
  halfTurn: picture(WIDTH, HEIGHT, halfTurn),
  armed: picture(WIDTH, HEIGHT, armed),
});
