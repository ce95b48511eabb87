/** He only counts her pulse. */
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, WIDTH } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { stack } from '#art/kit/shapes';
import { type Drawing, picture } from '#art/picture';

const pulse = (): Drawing =>
  stack(
    distant(
      place('consultingRoom', {
        width: WIDTH,
        height: HEIGHT,
        time: 'day',
        rains: true,
        at: [1350, 760],
        zoom: 1.5,
      }),
      5,
    ),
    glow(300, 300, 460, '#fff6e0', 0.6),
    closeUp('halden', {
      wearing: 'white',
      at: [450, 370],
      head: 400,
      look: { yaw: 24, pitch: -20, tilt: 4 },
      mood: { open: 0.62, smile: 0.15, lean: 0, brow: 0.3, frown: -0.4, gaze: [-0.5, 0.7] },
      light: 'day',
    }),
    closeHand('lira', { hold: 'open', wrist: [250, 850], angle: -14, arm: 150, long: 230, light: 'day' }),
    closeHand('halden', {
      wearing: 'white',
      hold: 'grip',
      wrist: [404, 812],
      angle: 172,
      arm: 20,
      long: 200,
      light: 'day',
    }),
  );

export const hospital = inFolder('pack/big', { pulse: picture(WIDTH, HEIGHT, pulse) });
