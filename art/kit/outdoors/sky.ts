/** What lies behind everything outdoors: skies by day and night, moon, stars, clouds, rain, hills. */
import { blend, dice, glow, lamplight, ramp } from '#art/kit/light';
import type { Colour, Time } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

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

export const nightSky = (width: number, height: number, low = '#8a5aa8'): Drawing => {
  const [definition, fill] = ramp([
    [0, '#0c1038'],
    [0.45, '#262a6e'],
    [0.8, '#57408e'],
    [1, low],
  ]);
  return `${definition}<rect width="${width}" height="${height}" fill="${fill}"/>`;
};

export const moon = (radius: number): Drawing => {
  const [definition, fill] = ramp(
    [
      [0, '#fffbe6'],
      [1, '#f2c98a'],
    ],
    40,
  );
  return `${definition}<circle r="${radius}" fill="${fill}"/><g fill="#d9a878" fill-opacity=".35"><circle cx="${-radius * 0.3}" cy="${-radius * 0.2}" r="${radius * 0.2}"/><circle cx="${radius * 0.34}" cy="${radius * 0.28}" r="${radius * 0.26}"/><circle cx="${radius * 0.2}" cy="${-radius * 0.5}" r="${radius * 0.11}"/><circle cx="${-radius * 0.42}" cy="${radius * 0.42}" r="${radius * 0.13}"/></g>`;
};

/** Stars over a field; a few of them with rays. */
export const stars = (width: number, height: number, count: number, seed: number, size = 3): Drawing => {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) => {
    const x = (roll() * width).toFixed(0);
    const y = (roll() * height).toFixed(0);
    const r = size * (0.5 + roll());
    return i % 7 === 0
      ? `<path transform="translate(${x} ${y}) scale(${(r * 1.5).toFixed(1)})" d="M0 -3.4Q.25 -.25 3.4 0Q.25 .25 0 3.4Q-.25 .25 -3.4 0Q-.25 -.25 0 -3.4z" fill="#fff6d8"/>`
      : `<circle cx="${x}" cy="${y}" r="${r.toFixed(1)}" fill="#e6ecff" fill-opacity="${(0.5 + roll() * 0.5).toFixed(2)}"/>`;
  }).join('');
};

/** A cloud of round heaps, `width` long, its flat side at 0. */
export const cloud = (width: number, top: Colour, bottom: Colour, seed: number): Drawing => {
  const roll = dice(seed);
  const [definition, fill] = ramp([
    [0, top],
    [1, bottom],
  ]);
  const heaps = Array.from({ length: 9 }, (_, i) => {
    const t = (i + 0.5) / 9;
    const r = width * (0.05 + 0.09 * Math.sin(t * Math.PI) * (0.7 + roll() * 0.6));
    return `M${(t * width - r).toFixed(0)} ${(-r * 0.5).toFixed(0)}a${r.toFixed(0)} ${r.toFixed(0)} 0 1 1 ${(2 * r).toFixed(0)} 0a${r.toFixed(0)} ${r.toFixed(0)} 0 1 1 ${(-2 * r).toFixed(0)} 0z`;
  }).join('');
  return `${definition}<path d="${heaps}M${width * 0.04} ${-width * 0.06}h${width * 0.92}q${width * 0.04} ${width * 0.05} 0 ${width * 0.06}h${-width * 0.92}q${-width * 0.04} ${-width * 0.01} 0 ${-width * 0.06}z" fill="${fill}"/>`;
};

/** A cloud that drifts by itself: it fills its field, and its underside melts into the sky. */
export const driftingCloud = (
  width: number,
  height: number,
  top: Colour,
  bottom: Colour,
  seed: number,
): Drawing => {
  const roll = dice(seed);
  const [definition, fill] = ramp([
    [0, top],
    [0.5, bottom, 0.9],
    [1, bottom, 0],
  ]);
  const count = Math.max(6, Math.round(width / 90));
  const heaps = Array.from({ length: count }, (_, i) => {
    const t = (i + 0.5) / count;
    const r = height * (0.1 + 0.3 * Math.sin(t * Math.PI) ** 0.8 * (0.35 + roll() * 0.8));
    const x = width * (0.1 + t * 0.8 + (roll() - 0.5) * 0.05);
    return `M${(x - r).toFixed(0)} ${(height * 0.58 - r * 0.3).toFixed(0)}a${r.toFixed(0)} ${r.toFixed(0)} 0 1 1 ${(r * 2).toFixed(0)} 0a${r.toFixed(0)} ${r.toFixed(0)} 0 1 1 ${(r * -2).toFixed(0)} 0z`;
  }).join('');
  const base = `M${width * 0.06} ${height * 0.6}a${width * 0.44} ${height * 0.13} 0 1 1 ${width * 0.88} 0a${width * 0.44} ${height * 0.13} 0 1 1 ${width * -0.88} 0z`;
  return `${definition}<path d="${heaps}${base}" fill="${fill}"/>`;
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

/** A ridge of hills, standing on the bottom edge of its field. */
export const ridge = (width: number, height: number, colour: Colour, seed: number, mist: Colour): Drawing => {
  const roll = dice(seed);
  const points: string[] = [];
  for (let x = 0; x <= width; x += width / 14)
    points.push(`${x.toFixed(0)} ${(height * (0.1 + roll() * 0.5)).toFixed(0)}`);
  const curve = points.map((point, i) => {
    if (i === 0) return `M${point}`;
    const [x, y] = point.split(' ').map(Number) as [number, number];
    const [px, py] = (points[i - 1] as string).split(' ').map(Number) as [number, number];
    return `C${(px + x) / 2} ${py} ${(px + x) / 2} ${y} ${x} ${y}`;
  });
  const [definition, fill] = ramp([
    [0, colour],
    [1, mist],
  ]);
  return `${definition}<path d="${curve.join('')}V${height}H0z" fill="${fill}"/>`;
};

/** Over a place outdoors: the sun by day, the lamps later. */
export const sunlight = (time: Time): Drawing =>
  time === 'day'
    ? blend('soft-light', glow(1400, 420, 1500, '#fff0c0', 0.85))
    : lamplight(1353, 900, 1000, 0.5);
