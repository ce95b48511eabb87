/** Wide backgrounds that are no place of the kit: drawn once, shown as the two halves that a scene puts side by side. */
import { HIGH, WIDE } from '#art/kit/places/planes';
import { type Catalogue, cut, type Drawing, view } from '#art/picture';

export const halves = (path: string, draw: () => Drawing, type = 'jpg'): Catalogue => {
  const whole = view(WIDE, HIGH, draw);
  return {
    [`${path}_1.${type}`]: cut(whole, 0, 0, 1354, HIGH),
    [`${path}_2.${type}`]: cut(whole, 1354, 0, WIDE - 1354, HIGH),
  };
};
