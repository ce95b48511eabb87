/** Balloons by path: the words come from the story, here stands how each one is spoken. */
import { type Balloon, balloon } from '#art/kit/effects/balloon';
import { type Catalogue, type Picture, picture } from '#art/picture';
import { bubbles } from './words';

export type Voice = Omit<Balloon, 'text'> & {
  /** Some balloons are stretched to this size by their scene. */
  fit?: readonly [width: number, height: number];
};

const fitted = (whole: Picture, [width, height]: readonly [number, number]): Picture => {
  const scale = Math.min(width / whole.width, height / whole.height);
  const [x, y] = [(width - whole.width * scale) / 2, (height - whole.height * scale) / 2];
  return picture(
    width,
    height,
    () => `<g transform="translate(${x} ${y}) scale(${scale})">${whole.draw()}</g>`,
  );
};

export const spoken = (folder: string, voices: Record<string, Voice>): Catalogue =>
  Object.fromEntries(
    Object.entries(voices).map(([name, { fit, ...voice }]) => {
      const path = `${folder}/${name}.png`;
      const text = bubbles[path];
      if (!text) throw new Error(`Nobody wrote what ${path} says`);
      const whole = balloon({ text, ...voice });
      return [path, fit ? fitted(whole, fit) : whole];
    }),
  );
