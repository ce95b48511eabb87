/**
 * Speech balloons. What they say stands in the chapters' step tables; a chapter's catalogue only adds how a
 * balloon is spoken: where its tail points, how large it is.
 */
import { type Balloon, balloon } from '#art/kit/effects/balloon';
import { type Catalogue, type Picture, picture } from '#art/picture';
import { stories } from '#art/stories';
import type { Bubble } from '#game/common/kit/story';

export type Voice = Omit<Balloon, 'text'> & {
  /** Some balloons are stretched to this size by their scene. */
  fit?: readonly [width: number, height: number];
};

const written: Record<string, Bubble> = Object.fromEntries(
  stories.flatMap(({ folder, episodes }) =>
    Object.values(episodes).flatMap(rows =>
      rows.flatMap(({ bubbles = {} }) =>
        Object.entries(bubbles).map(([name, bubble]) => [
          `${folder}${name}.png`,
          typeof bubble === 'string' ? { text: bubble } : bubble,
        ]),
      ),
    ),
  ),
);

const fitted = (whole: Picture, [width, height]: readonly [number, number]): Picture => {
  const scale = Math.min(width / whole.width, height / whole.height);
  const [x, y] = [(width - whole.width * scale) / 2, (height - whole.height * scale) / 2];
  return picture(
    width,
    height,
    () => `<g transform="translate(${x} ${y}) scale(${scale})">${whole.draw()}</g>`,
  );
};

const draw = ({ text, mood }: Bubble, { fit, ...voice }: Voice = {}): Picture => {
  const whole = balloon({ text, mood, ...voice });
  return fit ? fitted(whole, fit) : whole;
};

/** Every balloon of every chapter, as long as nobody says more about it. */
export const bubbles: Catalogue = Object.fromEntries(
  Object.entries(written).map(([path, bubble]) => [
    path,
    draw(bubble, { tail: bubble.speaker ? 'left' : 'none' }),
  ]),
);

export const spoken = (folder: string, voices: Record<string, Voice>): Catalogue =>
  Object.fromEntries(
    Object.entries(voices).map(([name, voice]) => {
      const path = `${folder}/${name}.png`;
      const bubble = written[path];
      if (!bubble) throw new Error(`Nobody wrote what ${path} says`);
      return [path, draw(bubble, voice)];
    }),
  );
