/** Episode 2: two talk in the sun, and behind the glass somebody holds what she has won. */
import { glow } from '#art/kit/light';
import { distant } from '#art/kit/people/draw/paint';
import { person } from '#art/kit/people/person';
import { shoulder } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { type Catalogue, picture } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];

export const behindGlass: Catalogue = {
  'pack/chapter3/bg_2/behindGlass.png': picture(WIDTH, HEIGHT, () =>
    stack(
      distant(
        at(
          -20,
          -20,
          place('cafe', { width: WIDTH + 40, height: HEIGHT + 40, time: 'day', at: [1353, 700], zoom: 1.3 }),
        ),
        4,
      ),
      dim(WIDTH, HEIGHT, 0.2, '#1a1240'),
      glow(375, 520, 420, '#ffe0b0', 0.5),
      person('lira', {
        stance: 'box',
        mood: { open: 0.86, smile: -0.5, brow: 0.1, frown: -0.3 },
        eyes: 'reader',
        at: [375, 1360],
        metre: 690,
        light: 'room',
      }),
      // The glass, and the sky in it.
      '<path d="M0 0H300L-80 1240H0z M420 0H540L110 1240H-20z" fill="#e8f6ff" fill-opacity=".16"/><path d="M700 300L380 1240H470L750 440V300z" fill="#e8f6ff" fill-opacity=".12"/>',
      at(0, 1220, flood(WIDTH, HEIGHT - 1220, '#a8604c', '#7a4048')),
      '<path d="M0 1200H750V1236H0z" fill="#f0c8a0"/><path d="M0 1236H750v10H0z" fill="#4a2438" fill-opacity=".5"/><path d="M0 0H24V1200H0z M726 0H750V1200H726z M0 0H750V120H0z" fill="#5a3048"/>',
      shoulder('varen', { wearing: 'modern', at: [70, 560], head: 430, soft: 5, light: 'day' }),
      shoulder('mirela', { at: [700, 620], head: 410, soft: 5, light: 'day' }),
    ),
  ),
};
