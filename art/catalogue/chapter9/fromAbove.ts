/** The town as somebody sees it who stands on top of the television tower and looks down. */
import { dice } from '#art/kit/light';
import type { Point } from '#art/kit/people/draw/points';
import { type Colour, mix } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

/** Metres to the right, up and ahead of the eye. */
type Place = readonly [right: number, up: number, ahead: number];

export interface Eye {
  /** The middle of the picture, how far down it looks, in degrees, and how long the lens is. */
  middle: Point;
  down: number;
  lens: number;
}

/** Where a place comes to lie in the picture. */
const seenFrom = ({ middle: [x, y], down, lens }: Eye) => {
  const [sin, cos] = [Math.sin((down * Math.PI) / 180), Math.cos((down * Math.PI) / 180)];
  return ([right, up, ahead]: Place): Point => {
    const far = Math.max(0.01, ahead * cos - up * sin);
    return [x + (lens * right) / far, y - (lens * (up * cos + ahead * sin)) / far];
  };
};

export const area = (eye: Eye, places: readonly Place[], fill: Colour, more = ''): Drawing =>
  `<path d="M${places
    .map(seenFrom(eye))
    .map(([x, y]) => `${x.toFixed(0)} ${y.toFixed(0)}`)
    .join('L')}z" fill="${fill}" ${more}/>`;

interface Town {
  /** How far below. */
  deep: number;
  roofs: readonly Colour[];
  sunny: Colour;
  shady: Colour;
  lamp: Colour;
  /** How much of the lamps is on. */
  lamps: number;
  haze: Colour;
}

const BLOCK = 46;
const FAR = 26;
/** From the edges to the middle: whatever is nearer lies over the rest. */
const ACROSS = Array.from({ length: 29 }, (_, i) => (i % 2 ? -1 : 1) * Math.ceil((28 - i) / 2));

export const townBelow = (eye: Eye, { deep, roofs, sunny, shady, lamp, lamps, haze }: Town): Drawing => {
  const roll = dice(11);
  const rows: Drawing[] = [];
  for (let far = FAR; far >= -14; far--)
    for (const across of ACROSS) {
      const [left, near, high] = [across * BLOCK - 17, far * BLOCK, 14 + roll() ** 2 * 90];
      const [wide, long] = [24 + roll() * 10, 24 + roll() * 10];
      const tint = (colour: Colour): Colour => mix(colour, haze, Math.min(0.85, Math.max(0, far / FAR)));
      const [low, top] = [-deep, -deep + high];
      const roof = tint(roofs[Math.floor(roll() * roofs.length)] as Colour);
      const isOnTheRight = left > 0;
      const side = isOnTheRight ? left : left + wide;
      const wall = (one: Place, other: Place, fill: Colour): Drawing =>
        area(eye, [one, other, [other[0], low, other[2]], [one[0], low, one[2]]], fill);
      rows.push(
        wall([side, top, near], [side, top, near + long], tint(isOnTheRight ? sunny : shady)),
        wall([left, top, near], [left + wide, top, near], tint(mix(sunny, shady, 0.5))),
        area(
          eye,
          [
            [left, top, near],
            [left + wide, top, near],
            [left + wide, top, near + long],
            [left, top, near + long],
          ],
          roof,
        ),
      );
      if (roll() > lamps) continue;
      const [x, y] = seenFrom(eye)([left - 6, low, near - 5]);
      const size = Math.max(2, 6 - far * 0.2);
      rows.push(`<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${size}" fill="${lamp}"/>`);
    }
  return rows.join('');
};
