/** What lies behind a town: mountains, mist, water, old roofs, clouds. */
import type { Drawing } from '#art/picture';
import { dice, ramp } from './light';
import { type Colour, darker, lighter } from './tone';

/** A ridge of hills, standing on the bottom edge of its field. */
export const ridge = (width: number, height: number, colour: Colour, seed: number, mist: Colour): Drawing => {
  const roll = dice(seed);
  // Heights lie between 0.1 and 0.6 of the field, measured from its upper edge: 10 to 60 in a
  // field 100 high.
  const points: string[] = [];
  for (let x = 0; x <= width; x += width / 14)
    points.push(`${x.toFixed(0)} ${(height * (0.1 + roll() * 0.5)).toFixed(0)}`);
  // Both control points sit halfway between two neighbours, one at the height of each, so the line
  // is level at each point and the hills join without a kink. From 0 10 to 100 50 it gives C50 10
  // 50 50 100 50.
  const curve = points.map((point, i) => {
    if (i === 0) return `M${point}`;
    const [x, y] = point.split(' ').map(Number) as [number, number];
    const [px, py] = (points[i - 1] as string).split(' ').map(Number) as [number, number];
    return `C${(px + x) / 2} ${py} ${(px + x) / 2} ${y} ${x} ${y}`;
  });
  // The mist colour lies at the foot, so the hills fade where they meet what stands before them.
  const [definition, fill] = ramp([
    [0, colour],
    [1, mist],
  ]);
  return `${definition}<path d="${curve.join('')}V${height}H0z" fill="${fill}"/>`;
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
    // The sine makes the heaps large in the middle and small at the ends. At a width of 900 the
    // middle one has a radius between about 102 and 150, the outer ones about 55 to 63.
    const r = width * (0.05 + 0.09 * Math.sin(t * Math.PI) * (0.7 + roll() * 0.6));
    // Two half circles make the round, since a single arc that returns to its start draws nothing.
    return `M${(t * width - r).toFixed(0)} ${(-r * 0.5).toFixed(0)}a${r.toFixed(0)} ${r.toFixed(0)} 0 1 1 ${(2 * r).toFixed(0)} 0a${r.toFixed(0)} ${r.toFixed(0)} 0 1 1 ${(-2 * r).toFixed(0)} 0z`;
  }).join('');
  // Heaps and slab are one path, so a single ramp runs over the whole cloud. They turn the same
  // way round, which keeps overlaps filled instead of cutting holes.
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
  // The third number is the opacity: nearly solid halfway down, gone at the lower edge.
  const [definition, fill] = ramp([
    [0, top],
    [0.5, bottom, 0.9],
    [1, bottom, 0],
  ]);
  // One heap for about 90 of width but at least 6: 900 gives 10, and 300 still gives 6.
  const count = Math.max(6, Math.round(width / 90));
  const heaps = Array.from({ length: count }, (_, i) => {
    const t = (i + 0.5) / count;
    // Radii follow the height here, not the width, and these factors just fit the field. The
    // largest is 0.445 of the height; its centre lies 0.3 of a radius above 0.58, so its top comes
    // to about 0.58 - 0.58 = 0. Larger factors would push heaps over the upper edge.
    const r = height * (0.1 + 0.3 * Math.sin(t * Math.PI) ** 0.8 * (0.35 + roll() * 0.8));
    const x = width * (0.1 + t * 0.8 + (roll() - 0.5) * 0.05);
    return `M${(x - r).toFixed(0)} ${(height * 0.58 - r * 0.3).toFixed(0)}a${r.toFixed(0)} ${r.toFixed(0)} 0 1 1 ${(r * 2).toFixed(0)} 0a${r.toFixed(0)} ${r.toFixed(0)} 0 1 1 ${(r * -2).toFixed(0)} 0z`;
  }).join('');
  // A flat ellipse from 0.06 to 0.94 of the width that ties the heaps together.
  const base = `M${width * 0.06} ${height * 0.6}a${width * 0.44} ${height * 0.13} 0 1 1 ${width * 0.88} 0a${width * 0.44} ${height * 0.13} 0 1 1 ${width * -0.88} 0z`;
  return `${definition}<path d="${heaps}${base}" fill="${fill}"/>`;
};

/** A roof with upturned corners, `width` at the eaves, standing on 0. */
export const oldRoof = (width: number, height: number, colour: Colour, rim: Colour): Drawing => {
  // Half the width, as the roof is drawn to both sides of 0. The corners reach 1.12 of it, so a
  // roof of 100 spans -56 to 56.
  const w = width / 2;
  // t runs from -1 to 1, with the straight rib at 0 in the middle. Outer ribs end higher, by up to
  // 0.14 of the height, to follow the upturned eaves.
  const ribs = Array.from({ length: 13 }, (_, i) => {
    const t = (i - 6) / 6;
    return `<path d="M${(t * w * 0.5).toFixed(0)} ${-height}Q${(t * w * 0.62).toFixed(0)} ${(-height * 0.3).toFixed(0)} ${(t * w * 0.94).toFixed(0)} ${(-Math.abs(t) * height * 0.14).toFixed(0)}"/>`;
  }).join('');
  // The body comes first, then ribs, ridge and rim on it. The rim repeats the lower curve of the
  // body, so a change to one needs the same in the other.
  return `<path d="M${-w * 0.52} ${-height}h${w * 1.04}Q${w * 0.68} ${-height * 0.22} ${w * 1.12} ${-height * 0.3}Q${w * 0.9} ${height * 0.04} ${w * 0.5} ${height * 0.04}H${-w * 0.5}Q${-w * 0.9} ${height * 0.04} ${-w * 1.12} ${-height * 0.3}Q${-w * 0.68} ${-height * 0.22} ${-w * 0.52} ${-height}z" fill="${colour}"/>
    <g fill="none" stroke="${darker(colour, 0.3)}" stroke-width="${Math.max(3, width / 120)}">${ribs}</g>
    <path d="M${-w * 0.56} ${-height}h${w * 1.12}v${-height * 0.1}h${-w * 1.12}z" fill="${lighter(colour, 0.18)}"/>
    <path d="M${-w * 1.12} ${-height * 0.3}Q${-w * 0.9} ${height * 0.04} ${-w * 0.5} ${height * 0.04}H${w * 0.5}Q${w * 0.9} ${height * 0.04} ${w * 1.12} ${-height * 0.3}" fill="none" stroke="${rim}" stroke-width="${Math.max(3, width / 70)}" stroke-linecap="round"/>`;
};

/** A storey under such a roof: red pillars, lit paper windows. */
export const storey = (width: number, height: number, pillar: Colour, light: Colour, bays = 5): Drawing => {
  const step = width / bays;
  // There is one pillar more than there are bays, so both ends have one. With a step of 100 a
  // window fills 14 to 90 of its bay and the pillars -6 to 7 and 94 to 107, so they do not touch.
  // The beam comes last, across the feet of the pillars.
  return `<rect x="${-width / 2}" y="${-height}" width="${width}" height="${height}" fill="${darker(pillar, 0.45)}"/>${Array.from(
    { length: bays },
    (_, i) => {
      const x = -width / 2 + i * step;
      return `<rect x="${(x + step * 0.14).toFixed(1)}" y="${(-height * 0.9).toFixed(1)}" width="${(step * 0.76).toFixed(1)}" height="${(height * 0.66).toFixed(1)}" fill="${light}"/><path d="M${(x + step * 0.52).toFixed(1)} ${(-height * 0.9).toFixed(1)}v${(height * 0.66).toFixed(1)}M${(x + step * 0.14).toFixed(1)} ${(-height * 0.56).toFixed(1)}h${(step * 0.76).toFixed(1)}" stroke="${darker(pillar, 0.3)}" stroke-width="${Math.max(3, step * 0.05).toFixed(1)}"/>`;
    },
  ).join(
    '',
  )}${Array.from({ length: bays + 1 }, (_, i) => `<rect x="${(-width / 2 + i * step - step * 0.06).toFixed(1)}" y="${-height}" width="${(step * 0.13).toFixed(1)}" height="${height}" fill="${pillar}"/>`).join('')}
    <rect x="${-width / 2 - step * 0.1}" y="${-height * 0.14}" width="${width + step * 0.2}" height="${height * 0.1}" fill="${lighter(pillar, 0.2)}"/>`;
};
