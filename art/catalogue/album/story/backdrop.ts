/** What lies behind the people of a picture card, and the light that falls on all of it. */
import { lampAt } from '#art/kit/effects/air';
import { distant, type Stop } from '#art/kit/people/draw/paint';
import type { Point } from '#art/kit/people/draw/points';
import { type PlaceName, place } from '#art/kit/places/place';
import type { Time } from '#art/kit/tone';
import { type Drawing, through } from '#art/picture';

export const [WIDTH, HEIGHT] = [750, 1624];

interface Backdrop {
  /** The place across that comes to stand in the middle. */
  x?: number;
  zoom?: number;
  /** How far it lies behind whoever the picture is about. */
  soft?: number;
}

export const backdrop = (
  name: PlaceName,
  time: Time,
  { x = 1353, zoom = 1.25, soft = 3 }: Backdrop = {},
): Drawing => {
  const room = place(name, { width: WIDTH, height: HEIGHT, time, at: [x, 812], zoom });
  // only what is seen is made unsharp, which takes a quarter of the time
  const seen = through(
    WIDTH,
    HEIGHT,
    room,
    fill => `<rect width="${WIDTH}" height="${HEIGHT}" fill="${fill}"/>`,
  );
  return distant(seen, soft);
};

/** The same from nearer; the point given stays where it is. */
export const nearer = (scale: number, [x, y]: Point, ...drawings: Drawing[]): Drawing =>
  `<g transform="translate(${x} ${y}) scale(${scale}) translate(${-x} ${-y})">${drawings.join('')}</g>`;

/** One lamp, and dusk where it doesn't reach. */
export const lit = (at: Point, radius: number, dark: string, middle = '#ffe8d4'): Drawing => {
  const fall: Stop[] = [
    [0, '#ffffff'],
    [0.55, middle],
    [1, dark],
  ];
  return lampAt(WIDTH, HEIGHT, at, radius, fall);
};
