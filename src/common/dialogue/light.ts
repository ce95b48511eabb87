/** The light in which people stand: the colour of the picture behind them, mixed with white. */
import { type Colour, type Control, Image } from '#engine';

export const WHITE: Colour = [1, 1, 1];
/** How much of the light comes from the place. */
const SHARE = 0.23;
/** A picture counts as the background if it covers these two points. */
const HEAD = { x: 375, y: 400 };
const HIP = { x: 375, y: 1100 };

/** Nothing while the picture is on its way. */
export function lightIn(place: Control): Colour | undefined {
  const colour = pictureBehind(place)?.colour;
  if (!colour) return undefined;
  // Eyes get used to the dark and see its colours, and a day looks white to them.
  const white = 0.85 * Math.sqrt(Math.max(...colour, 0.1));
  const [red, green, blue] = colour.map(part => Math.min(part / white, 1));
  // Never too little red, nor too much green: skin stays alive at night and under trees.
  return mixed(WHITE, [Math.max(red, (green + blue) / 2), Math.min(green, (red + blue) / 2), blue], SHARE);
}

/** The second colour by its share, and the rest of the first. */
export const mixed = ([red, green, blue]: Colour, other: Colour, share: number): Colour => [
  red + (other[0] - red) * share,
  green + (other[1] - green) * share,
  blue + (other[2] - blue) * share,
];

/** Returns the topmost visible background picture, ignoring raindrops. Runs ten times a second. */
function pictureBehind(place: Control): Image | undefined {
  if (!place.visible || place.alpha < 0.9 || place.isGuest) return undefined;
  for (let i = place.children.length - 1; i >= 0; i--) {
    const found = pictureBehind(place.children[i]);
    if (found) return found;
  }
  return place instanceof Image && place.colour && isBehind(place) ? place : undefined;
}

function isBehind(picture: Image): boolean {
  const start = picture.localToGlobal({ x: 0, y: 0 });
  const end = picture.localToGlobal({ x: picture.width, y: picture.height });
  return start.x <= HEAD.x && start.y <= HEAD.y && end.x >= HIP.x && end.y >= HIP.y;
}
