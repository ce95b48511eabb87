/** Colours under a light: mixing, shading, and what dusk and night do to a local colour. */

export type Time = 'day' | 'dusk' | 'night';
/** '#rrggbb' */
export type Colour = string;

type Channels = readonly [number, number, number];

const read = (colour: Colour): Channels => {
  const value = Number.parseInt(colour.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};

const write = (channels: Channels): Colour =>
  `#${channels
    .map(channel =>
      Math.round(Math.min(255, Math.max(0, channel)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

export const mix = (from: Colour, to: Colour, share: number): Colour => {
  const a = read(from);
  const b = read(to);
  return write([a[0] + (b[0] - a[0]) * share, a[1] + (b[1] - a[1]) * share, a[2] + (b[2] - a[2]) * share]);
};

/** Light gets warmer, shadow gets cooler: this is what keeps flat colours alive. */
export const lighter = (colour: Colour, share = 0.2): Colour => mix(colour, '#fff3dc', share);
export const darker = (colour: Colour, share = 0.2): Colour => mix(colour, '#2a1c4a', share);

/** The colour that falls on everything (filter) and the air between us and it (haze). */
interface Light {
  filter: Colour;
  haze: Colour;
  thickness: number;
}

const outside: Record<Time, Light> = {
  day: { filter: '#ffffff', haze: '#ffffff', thickness: 0 },
  dusk: { filter: '#ffc6a4', haze: '#8a4a86', thickness: 0.14 },
  night: { filter: '#6f7fc4', haze: '#1b1f55', thickness: 0.3 },
};

const inside: Record<Time, Light> = {
  day: { filter: '#ffffff', haze: '#ffffff', thickness: 0 },
  dusk: { filter: '#ffd3b4', haze: '#9a5a86', thickness: 0.08 },
  night: { filter: '#bf9aa6', haze: '#2c1648', thickness: 0.22 },
};

/** Turns the daylight colour of a thing into the colour that it has at this hour. */
export type Grade = (colour: Colour) => Colour;

/** The same for everything in a drawing. */
export const regrade = (drawing: string, colour: Grade): string => drawing.replace(/#[0-9a-f]{6}\b/g, colour);

export const grade = (time: Time, where: 'inside' | 'outside'): Grade => {
  const light = (where === 'inside' ? inside : outside)[time];
  const filter = read(light.filter);
  return colour => {
    const c = read(colour);
    const filtered = write([(c[0] * filter[0]) / 255, (c[1] * filter[1]) / 255, (c[2] * filter[2]) / 255]);
    return mix(filtered, light.haze, light.thickness);
  };
};
