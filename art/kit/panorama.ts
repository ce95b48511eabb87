/** A place as wide as the reader can pan, as the two halves that scenes put side by side. */
import { type Catalogue, cut, type Drawing, picture, view } from '#art/picture';
import { type PlaceName, place } from './places/place';
import { HIGH, WIDE } from './places/planes';
import type { Time } from './tone';

interface Panorama {
  people?: () => Drawing;
  rains?: true;
  /** It also shines through somebody, in one piece. Otherwise the lists load that piece, and nothing shows it. */
  shinesThrough?: true;
}

/** `path` without extension. */
export const panorama = (
  path: string,
  where: PlaceName,
  time: Time,
  { people = () => '', rains, shinesThrough }: Panorama = {},
): Catalogue => {
  const whole = picture(WIDE, HIGH, () =>
    place(where, { width: WIDE, height: HIGH, time, rains, people: people() }),
  );
  return {
    [`${path}.png`]: shinesThrough ? cut(whole, 0, 0, WIDE, HIGH) : picture(1, 1, () => ''),
    [`${path}_1.jpg`]: cut(whole, 0, 0, 1354, HIGH),
    [`${path}_2.jpg`]: cut(whole, 1354, 0, WIDE - 1354, HIGH),
  };
};

/** Something wide that is no place of the kit, as the two halves that a scene puts side by side. */
export const halves = (path: string, draw: () => Drawing, type = 'jpg'): Catalogue => {
  const whole = view(WIDE, HIGH, draw);
  return {
    [`${path}_1.${type}`]: cut(whole, 0, 0, 1354, HIGH),
    [`${path}_2.${type}`]: cut(whole, 1354, 0, WIDE - 1354, HIGH),
  };
};
