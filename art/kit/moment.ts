/** A moment that fills the screen, and pieces of it with another face. */
import { distant } from '#art/kit/people/draw/paint';
import { type PlaceName, type PlaceOptions, place } from '#art/kit/places/place';
import { type Catalogue, type Drawing, type Picture, patch, picture } from '#art/picture';

export const WIDTH = 750;
export const HEIGHT = 1624;

type Area = readonly [x: number, y: number, width: number, height: number];

export const whole = (draw: () => Drawing): Picture => picture(WIDTH, HEIGHT, draw);
/** What lies behind the words and below them. */
export const FOOT = [0, 970, WIDTH, HEIGHT - 970] as const;
/** What changes in it, to lie over the first state. */
export const piece = (area: Area, draw: () => Drawing): Picture => patch(whole(draw), ...area);

/** The place behind whoever is close to us, `soft` as the camera sees it. */
export const behind = (
  name: PlaceName,
  soft: number,
  options: Omit<PlaceOptions, 'width' | 'height'> & { height?: number },
): Drawing => distant(place(name, { width: WIDTH, height: HEIGHT, ...options }), soft);

export const inFolder = (folder: string, pictures: Record<string, Picture>): Catalogue =>
  Object.fromEntries(Object.entries(pictures).map(([name, one]) => [`${folder}/${name}.png`, one]));
