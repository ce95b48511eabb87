/** Soft edges without a filter: a blur costs as much as a hundred shapes. */
import { uid } from '#art/picture';

/** How many pixels a unit of the drawing has: heads are drawn large and then made smaller. */
let pixels = 1;
export const unitIs = (size: number): void => {
  pixels = size;
};
/** How long something is in the picture. */
export const seen = (size: number): number => size * pixels;
/** Is something so small that nobody sees it? */
export const tiny = (size: number): boolean => size * pixels < 0.45;

const copiesFor = (radius: number): number =>
  tiny(radius) ? 1 : Math.min(6, Math.round(3 + radius * pixels * 0.4));

/** Places spread like the weight of a blur: dense in the middle, thin outside. */
const spread = (copies: number, radius: number): string[] =>
  Array.from({ length: copies }, (_, index) => {
    const far = radius * Math.sqrt(-2 * Math.log(1 - (index + 0.5) / copies));
    const way = index * 2.39996;
    return `${(Math.cos(way) * far).toFixed(2)} ${(Math.sin(way) * far).toFixed(2)}`;
  });

/** Shapes with a `fill-opacity`, a few times and fainter, each a little aside. */
export const softened = (shapes: string, radius: number): string => {
  const copies = copiesFor(radius);
  if (copies === 1) return shapes;
  const id = uid('p');
  const faint = shapes.replace(
    /fill-opacity="([^"]+)"/g,
    (_, whole: string) => `fill-opacity="${(1 - (1 - Number(whole)) ** (1 / copies)).toFixed(4)}"`,
  );
  const uses = spread(copies, radius).map(place => `<use href="#${id}" transform="translate(${place})"/>`);
  return `<defs><g id="${id}">${faint}</g></defs>${uses.join('')}`;
};

/** Steps over a soft edge, from its outside: where one lies, and how much it must cover for an even rise. */
export const steps = (radius: number): { at: number; cover: string }[] => {
  const count = tiny(radius) ? 1 : Math.min(5, 1 + Math.round((radius * pixels) / 2));
  return Array.from({ length: count }, (_, index) => {
    const part = (index + 0.5) / count;
    return { at: (Math.log(part / (1 - part)) / 1.7) * radius, cover: (1 / (count - index)).toFixed(3) };
  });
};

/** The same shape from wide to narrow, as one with a soft edge. */
export const nested = (
  opacity: number,
  radius: number,
  draw: (wider: number, cover: string) => string,
): string =>
  `<g opacity="${opacity}">${steps(radius)
    .map(({ at, cover }) => draw(-at, `fill-opacity="${cover}"`))
    .join('')}</g>`;
