/** The town outside: skies, clouds, houses, wet streets, seen through a window or standing behind a place. */
import { type Drawing, uid } from '#art/picture';
import { dice, ramp } from './light';
import { type Colour, grade, lighter, mix, type Time } from './tone';

/**
 * Each list runs from the top of the sky down to the horizon and needs three entries: `sky`
 * unpacks three, and its cast would hide a shorter list from the type checker.
 */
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
  // Drops lean left by a fifth of their length, so starting points reach a tenth beyond the right
  // edge; otherwise the lower right corner would stay thin. With `long` at 60 a drop is 30 to 90
  // units tall.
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

/** A row of houses with lit windows, standing on the bottom edge: no two have the same roof. */
export const houses = (
  width: number,
  height: number,
  colour: Colour,
  lights: Colour,
  seed: number,
  share = 0.3,
): Drawing => {
  const roll = dice(seed);
  const box = (x: number, y: number, w: number, h: number): string =>
    `M${x.toFixed(1)} ${y.toFixed(1)}h${w.toFixed(1)}v${h.toFixed(1)}h${(-w).toFixed(1)}z`;
  let x = -10;
  let row = '';
  while (x < width) {
    // Roofs and windows are all measured from this width. An area of 200 by 100 gives houses 12 to
    // 30 wide; the limit by height keeps them slim in a very long strip.
    const w = Math.min(width, height * 2.4) * (0.06 + roll() * 0.09);
    const h = height * (0.45 + roll() * 0.55);
    const tint = mix(colour, '#000022', roll() * 0.2);
    const top = height - h;
    const step = w / 5;
    const kind = Math.floor(roll() * 4);
    const upper = kind === 1 ? step * 2.6 : 0;
    // All four roofs are built and `kind` picks one. None of them rolls, so the choice does not
    // shift the numbers that follow for windows and gaps.
    const roof = [
      box(x - step * 0.15, top, w + step * 0.3, step * 0.4),
      box(x + step * 0.8, top - upper, w - step * 1.6, upper) +
        box(x + w / 2 - 1, top - upper - step * 2, 2, step * 2),
      `M${x.toFixed(1)} ${(top + 1).toFixed(1)}l${w.toFixed(1)} ${(-step * 1.6).toFixed(1)}v${(step * 1.6).toFixed(1)}z`,
      box(x + step * 0.8, top - step * 1.1, step * 1.3, step * 0.9) +
        box(x + step * 3.4, top - step * 2.4, 2, step * 2.4),
    ][kind];
    // Some burn in pairs, some as bands from wall to wall.
    const wide = roll() > 0.7 ? 1 : 0.6;
    let [bright, dull] = ['', ''];
    for (let y = top + step; y < height - step; y += step * 1.25)
      for (let i = 0; i < 4; i += 1) {
        const pane = box(x + step * (0.65 + i), y, step * wide, step * (wide === 1 ? 0.5 : 0.75));
        // One roll serves both tests: with `share` at 0.5 a pane is bright below 0.3, dull from
        // 0.3 up to 0.5, and otherwise stays dark.
        const luck = roll();
        if (luck < share * 0.6) bright += pane;
        else if (luck < share) dull += pane;
      }
    // The panes come last so that the light and dark side strips cannot cover them; an empty
    // `bright` or `dull` adds no path at all.
    row += `<path d="${box(x, top, w, h)}${roof}" fill="${tint}"/><path d="${box(x, top, w * 0.2, h)}" fill="${lighter(tint, 0.12)}"/><path d="${box(x + w * 0.86, top, w * 0.14, h)}" fill="${mix(tint, '#0c0a30', 0.22)}"/>${bright && `<path d="${bright}" fill="${lights}"/>`}${dull && `<path d="${dull}" fill="${lights}" fill-opacity=".5"/>`}`;
    x += w + roll() * 4;
  }
  return row;
};

/** What a window shows on a wet day. */
export const rainyTown = (width: number, height: number, seed: number, time: Time): Drawing => {
  const colour = grade(time, 'outside');
  const id = uid('pane');
  // The last house may run past the right edge and raindrops start beyond it, hence the clip. At
  // height 200 the houses stand on 200 and begin no higher than 60 before their roofs, and the
  // street hides their feet from 172 down.
  return `<clipPath id="${id}"><rect width="${width}" height="${height}"/></clipPath><g clip-path="url(#${id})">
    ${sky(width, height, time)}<g transform="translate(0 ${height * 0.3})">${houses(width, height * 0.7, colour('#8fa3c0'), '#ffe2a0', seed, time === 'day' ? 0.12 : 0.5)}</g>
    <rect y="${height * 0.86}" width="${width}" height="${height * 0.14}" fill="${colour('#6f86a6')}"/>
    ${rain(width, height, 40, seed, height * 0.12, height * 0.007)}</g>`;
};
