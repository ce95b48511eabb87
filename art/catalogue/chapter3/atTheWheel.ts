/** Episode 1: a red car has stopped, and its window goes down. */
import { glow } from '#art/kit/light';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { type Catalogue, picture } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];
const edge = pen(8, '#3a1a2c');

export const atTheWheel: Catalogue = {
  'pack/chapter3/bg_1/atTheWheel.png': picture(WIDTH, HEIGHT, () =>
    stack(
      distant(
        place('shoppingStreet', { width: WIDTH, height: 900, time: 'day', at: [1500, 900], zoom: 1.4 }),
        5,
      ),
      at(0, 250, flood(WIDTH, 640, '#3a2c4c', '#5a3a50')),
      // The seat, and her at the wheel.
      `<path d="M470 420Q480 330 560 330Q650 330 660 430L690 900H470z" fill="#8a2438" ${edge}/>`,
      closeUp('mirela', {
        at: [380, 470],
        head: 330,
        look: { yaw: 10, pitch: -2, tilt: -4 },
        mood: { open: 0.8, smile: 0.8, squint: 0.4 },
        eyes: 'reader',
        light: 'day',
        bottom: 920,
      }),
      closeHand('mirela', { hold: 'glasses', wrist: [190, 800], angle: -80, long: 170 }),
      // She has taken them off to look at him.
      at(
        196,
        640,
        `<path d="M-70 -22Q-36 -34 -8 -18Q0 -24 8 -18Q36 -34 70 -22Q74 26 40 28Q10 28 6 -6H-6Q-10 28 -40 28Q-74 26 -70 -22z" fill="#1c1824" ${pen(5, '#d8a04a')}/><path d="M-52 -12l16 26M24 -12l16 26" stroke="#ffffff" stroke-width="6" stroke-opacity=".35"/>`,
        1.1,
        -14,
      ),
      // Roof, door and mirror.
      `<path d="M-20 330Q120 190 330 176H770V236H350Q190 250 60 400L-20 500z" fill="#d0282c" ${edge}/><path d="M20 330Q150 214 340 200H760" fill="none" stroke="#ff8a7a" stroke-width="12"/>`,
      at(0, 850, flood(WIDTH, HEIGHT - 850, '#e0363a', '#8a1420')),
      `<path d="M-10 850H760V890H-10z" fill="#2c1c30"/><path d="M0 930H750" stroke="#ff9a8a" stroke-width="14" stroke-opacity=".8"/><path d="M690 890V1500Q690 1560 640 1570H0" fill="none" stroke="#6a0c1c" stroke-width="9"/><path d="M520 1230h120q20 0 20 20t-20 20H520q-20 0 -20 -20t20 -20z" fill="#ffd0c0" ${edge}/>`,
      glow(120, 900, 420, '#fff2cc', 0.35),
    ),
  ),
};
