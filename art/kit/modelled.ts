/** For things drawn with flat colours: each gets a light side and a dark one, and a line as thin as a place has. */
import { type Drawing, type Picture, picture } from '#art/picture';
import { ramp } from './light';
import { darker, lighter } from './tone';

export const thinner = (drawing: Drawing, by = 0.62): Drawing =>
  drawing.replace(/stroke-width="([\d.]+)"/g, (_, wide) => `stroke-width="${(wide * by).toFixed(1)}"`);

export const modelled = (drawing: Drawing, by?: number): Drawing => {
  const ramps = new Map<string, readonly [definition: Drawing, fill: string]>();
  const rounded = drawing.replace(
    /(<(?:path|rect|circle|ellipse)[^>]*? fill=")(#[\da-f]{6})"/g,
    (_, before: string, colour: string) => {
      const known =
        ramps.get(colour) ??
        ramp(
          [
            [0, lighter(colour, 0.22)],
            [0.4, colour],
            [1, darker(colour, 0.2)],
          ],
          32,
        );
      ramps.set(colour, known);
      return `${before}${known[1]}"`;
    },
  );
  return [...ramps.values()].map(([definition]) => definition).join('') + thinner(rounded, by);
};

/** A picture of a thing without anybody. */
export const thing = (width: number, height: number, draw: () => Drawing): Picture =>
  picture(width, height, () => modelled(draw(), 0.75));
