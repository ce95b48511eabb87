/** The town outside: skies, clouds, houses, wet streets, seen through a window or standing behind a place. */
import { type Drawing, uid } from '#art/picture';
import { dice, ramp } from './light';
import { type Colour, grade, lighter, mix, type Time } from './tone';

export const skies: Record<Time, readonly Colour[]> = {
  day: ['#8fb8dc', '#c8dcec', '#f6ead8'],
  dusk: ['#5a4a94', '#d9748a', '#ffc58a'],
  night: ['#141a4a', '#2f3478', '#6a5a9c'],
};

export const sky = (width: number, height: number, time: Time): Drawing => {
  const [top, middle, low] = skies[time] as [Colour, Colour, Colour];
  const [definition, fill] = ramp([
    [0, top],
    [0.6, middle],
    [1, low],
  ]);
  return `${definition}<rect width="${width}" height="${height}" fill="${fill}"/>`;
};

/** Slanting rain over an area; steady lines, a few of them bright. */
export const rain = (
  width: number,
  height: number,
  count: number,
  seed = 2,
  long = 60,
  thick = 3,
): Drawing => {
  const roll = dice(seed);
  return `<g stroke="#e4f0ff" stroke-linecap="round" stroke-width="${thick}">${Array.from(
    { length: count },
    () => {
      const x = roll() * width * 1.1;
      const y = roll() * height;
      const l = long * (0.5 + roll());
      return `<path d="M${x.toFixed(1)} ${y.toFixed(1)}l${(-l * 0.2).toFixed(1)} ${l.toFixed(1)}" stroke-opacity="${(0.15 + roll() * 0.4).toFixed(2)}"/>`;
    },
  ).join('')}</g>`;
};

/** A row of houses with lit windows, standing on the bottom edge. */
export const houses = (
  width: number,
  height: number,
  colour: Colour,
  lights: Colour,
  seed: number,
  share = 0.3,
): Drawing => {
  const roll = dice(seed);
  let x = -10;
  let row = '';
  while (x < width) {
    const w = width * (0.06 + roll() * 0.09);
    const h = height * (0.45 + roll() * 0.55);
    const tint = mix(colour, '#000022', roll() * 0.14);
    const top = height - h;
    row += `<rect x="${x.toFixed(1)}" y="${top.toFixed(1)}" width="${w.toFixed(1)}" height="${h.toFixed(1)}" fill="${tint}"/><rect x="${x.toFixed(1)}" y="${top.toFixed(1)}" width="${(w * 0.24).toFixed(1)}" height="${h.toFixed(1)}" fill="${lighter(tint, 0.1)}"/>`;
    const step = w / 5;
    for (let wy = top + step; wy < height - step; wy += step * 1.25)
      for (let i = 0; i < 4; i += 1)
        if (roll() < share)
          row += `<rect x="${(x + step * (0.65 + i)).toFixed(1)}" y="${wy.toFixed(1)}" width="${(step * 0.6).toFixed(1)}" height="${(step * 0.75).toFixed(1)}" fill="${lights}" fill-opacity="${(0.5 + roll() * 0.5).toFixed(2)}"/>`;
    x += w + roll() * 4;
  }
  return row;
};

/** What a window shows on a wet day. */
export const rainyTown = (width: number, height: number, seed: number, time: Time): Drawing => {
  const colour = grade(time, 'outside');
  const id = uid('pane');
  return `<clipPath id="${id}"><rect width="${width}" height="${height}"/></clipPath><g clip-path="url(#${id})">
    ${sky(width, height, time)}<g transform="translate(0 ${height * 0.3})">${houses(width, height * 0.7, colour('#8fa3c0'), '#ffe2a0', seed, time === 'day' ? 0.12 : 0.5)}</g>
    <rect y="${height * 0.86}" width="${width}" height="${height * 0.14}" fill="${colour('#6f86a6')}"/>
    ${rain(width, height, 40, seed, height * 0.12, height * 0.007)}</g>`;
};
