/** Light that falls on a whole figure: a bright rim and the colour of the place. */
import { type Drawing, uid } from '#art/picture';
import { silhouette } from './silhouette';

export interface Light {
  /** The light behind the figure, from the right. */
  rim: string;
  /** The colour of the room, and how much of it lies on everybody. */
  air: string;
  strength: number;
  /** The rim lies on the left edge instead. */
  left?: boolean;
}

/** Light by the place it belongs to; another one is written out in the picture that needs it. */
const lights = {
  day: { rim: '#fff4d0', air: '#9fc8ff', strength: 0.22 },
  dusk: { rim: '#ffc27a', air: '#ff8a5a', strength: 0.36 },
  night: { rim: '#a9c8ff', air: '#2c3a9c', strength: 0.5 },
  room: { rim: '#ffe0a0', air: '#ffb47a', strength: 0.3 },
  lamp: { rim: '#ffe0a0', air: '#ff9a5a', strength: 0.25 },
  screen: { rim: '#a8fff4', air: '#6a90ff', strength: 0.35 },
  stage: { rim: '#fff0c0', air: '#8090ff', strength: 0.3 },
} satisfies Record<string, Light>;
export type LightName = keyof typeof lights;

/** Soft light of one colour on another, channel by channel. */
const shone = (under: number, light: number): number => {
  if (light <= 0.5) return under - (1 - 2 * light) * under * (1 - under);
  const lifted = under <= 0.25 ? ((16 * under - 12) * under + 4) * under : Math.sqrt(under);
  return under + (2 * light - 1) * (lifted - under);
};

const channels = (colour: string): number[] => {
  const long = colour.length < 6 ? colour.replace(/./g, '$&$&') : colour;
  return [0, 2, 4].map(at => Number.parseInt(long.slice(at, at + 2), 16) / 255);
};

/** Every colour of a drawing as it looks in this air: the same as a filter over the whole, and costs nothing. */
const aired = (drawing: string, air: string, strength: number): string => {
  const light = channels(air.slice(1));
  const known = new Map<string, string>();
  const seen = (colour: string): string =>
    channels(colour)
      .map((value, index) => value + (shone(value, light[index] as number) - value) * strength)
      .map(value =>
        Math.round(value * 255)
          .toString(16)
          .padStart(2, '0'),
      )
      .join('');
  return drawing.replace(/="#([0-9a-f]{6}|[0-9a-f]{3})"/gi, (_, colour: string) => {
    const result = known.get(colour) ?? seen(colour);
    known.set(colour, result);
    return `="#${result}"`;
  });
};

/** `size` is how large the figure is: 1 for somebody 1100 high. */
export const lit = (figure: Drawing, light: LightName | Light | undefined, size = 1): Drawing => {
  if (!light) return figure;
  const { rim, air, strength, left }: Light = typeof light === 'string' ? lights[light] : light;
  const shape = uid('p');
  const moved = (far: number): Drawing =>
    `<use href="#${shape}" transform="translate(${((left ? 7 : -7) * size * far).toFixed(2)} ${(5 * size * far).toFixed(2)})"/>`;
  /** The silhouette is taken away from itself, moved away from the light. */
  const without = (far: number, share = 1): Drawing =>
    `<g style="mix-blend-mode:destination-out" fill-opacity="${share}">${moved(far)}</g>`;
  // a half-lit step makes the rim as soft as a blur, unless it is too thin
  const inner = size < 0.4 ? without(1) : without(0.85, 0.42) + without(1.15);
  return [
    aired(figure, air, strength),
    `<defs><g id="${shape}">${silhouette(figure)}</g></defs>`,
    `<g fill="${rim}" opacity=".86" style="mix-blend-mode:screen">${moved(0)}${inner}</g>`,
  ].join('');
};
