/** For places that a picture builds for itself: one light for all that is in it, and lines as thin as a place has. */
import { lampAt } from '#art/kit/effects/air';
import { modelled } from '#art/kit/modelled';
import type { Point } from '#art/kit/people/draw/points';
import { stack } from '#art/kit/shapes';
import type { Colour } from '#art/kit/tone';
import { type Drawing, type Picture, view } from '#art/picture';
import { HIGH } from './planes';

/** `from` is where the light comes from; what lies far from it takes the colour `dark`. */
export const inLight = (from: Point, drawing: () => Drawing, dark: Colour = '#a07aa4'): Picture =>
  view(750, HIGH, () =>
    stack(
      modelled(drawing()),
      lampAt(750, HIGH, from, 1300, [
        [0, '#ffffff'],
        [0.45, '#fff4e6'],
        [1, dark],
      ]),
    ),
  );
