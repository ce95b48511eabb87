/** Episode 1: he is called 掉线, and somebody has said so aloud. */
import { dogSits, dogTrots } from '#art/kit/people/dog';
import { distant } from '#art/kit/people/draw/paint';
import { place } from '#art/kit/places/place';
import { stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];

const floor = (around: readonly [x: number, y: number], zoom: number, dog: () => Drawing) =>
  picture(WIDTH, HEIGHT, () =>
    stack(
      distant(place('cafe', { width: WIDTH, height: HEIGHT, time: 'day', at: around, zoom }), 3),
      '<ellipse cx="375" cy="826" rx="230" ry="26" fill="#2a1030" fill-opacity=".4"/>',
      dog(),
    ),
  );

export const cafeDog: Catalogue = {
  'pack/chapter3/bg_1/dogComes.png': floor([940, 1200], 1.6, () => dogTrots(390, 820, 1.3)),
  // Between two chairs.
  'pack/chapter3/bg_1/dogStays.png': floor([2470, 1170], 2, () => dogSits(375, 440, 0.9)),
};
