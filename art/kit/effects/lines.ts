/** Lines of speed, force and light: what a comic draws where a film would move. */
import { dice, glow } from '#art/kit/light';
import { mix } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

/** Wedges from the border towards a point: everybody looks there. `free` is the empty middle, from 0 to 1. */
export const focusLines = (
  width: number,
  height: number,
  [x, y]: readonly [number, number] = [width / 2, height / 2],
  colour = '#ffffff',
  free = 0.5,
  seed = 3,
): Drawing => {
  const roll = dice(seed);
  // The diagonal is at least as long as the way from a point inside the panel to its farthest
  // corner, so the wide ends don't stop short of the border.
  const reach = Math.hypot(width, height);
  const wedges = Array.from({ length: 70 }, (_, i) => {
    // Each wedge keeps to its own seventieth of the circle and moves within nine tenths of it,
    // provided `roll()` stays between 0 and 1. They look uneven but leave no large hole.
    const a = ((i + roll() * 0.9) / 70) * Math.PI * 2;
    // Half the wedge's angle in radians, from 0.006 to 0.03; squaring the roll makes thin wedges
    // the usual ones.
    const wide = 0.006 + roll() ** 2 * 0.024;
    const from = free * (0.85 + roll() * 0.5);
    // Tips lie near an ellipse with the panel's proportions. At `free` 0.5 they start between
    // 0.425 and 0.675 of the half width or half height from the point.
    const tip = [x + Math.cos(a) * from * width * 0.5, y + Math.sin(a) * from * height * 0.5];
    const end = (angle: number) =>
      `${(x + Math.cos(angle) * reach).toFixed(0)} ${(y + Math.sin(angle) * reach).toFixed(0)}`;
    return `M${tip.map(value => value.toFixed(0)).join(' ')}L${end(a - wide)}L${end(a + wide)}z`;
  }).join('');
  return `<path d="${wedges}" fill="${colour}"/>`;
};

/** Streaks that fly past, `angle` degrees from the horizontal. */
export const streaks = (
  width: number,
  height: number,
  colour = '#ffffff',
  angle = 0,
  count = 46,
  seed = 5,
): Drawing => {
  const roll = dice(seed);
  // Lengths and positions are measured by the diagonal because the field is turned about the
  // middle; measured by width and height, a turned field would leave corners bare.
  const reach = Math.hypot(width, height);
  // Each streak is a long triangle: its blunt end, twice `thick` high, is on the left and its
  // point on the right. Cubing the roll keeps most of them thin.
  return `<g fill="${colour}" transform="translate(${width / 2} ${height / 2}) rotate(${angle})">${Array.from(
    { length: count },
    () => {
      const long = reach * (0.2 + roll() * 0.7);
      const x = (roll() - 0.5) * reach * 1.3 - long / 2;
      const y = (roll() - 0.5) * reach;
      const thick = 1.5 + roll() ** 3 * 9;
      return `<path d="M${x.toFixed(0)} ${y.toFixed(0)}l${long.toFixed(0)} ${thick.toFixed(1)}l${(-long).toFixed(0)} ${thick.toFixed(1)}z" fill-opacity="${(0.25 + roll() * 0.7).toFixed(2)}"/>`;
    },
  ).join('')}</g>`;
};

/** A star of uneven points: something hits. */
export const burst = (radius: number, fill: string, rim: string, points = 14, seed = 4): Drawing => {
  const roll = dice(seed);
  const path = Array.from({ length: points * 2 }, (_, i) => {
    const a = (i / points) * Math.PI;
    // Odd corners are the notches, at 0.62 to 0.70 of the radius, and even ones the tips, at 0.86
    // to 1.02, so a tip may pass `radius` slightly.
    const r = radius * (i % 2 ? 0.62 + roll() * 0.08 : 0.86 + roll() * 0.16);
    return `${(Math.cos(a) * r).toFixed(1)} ${(Math.sin(a) * r).toFixed(1)}`;
  }).join('L');
  // The rim grows with the star only above a radius of 130; below that it stays at 5.
  return `<path d="M${path}z" fill="${fill}" stroke="${rim}" stroke-width="${Math.max(5, radius / 26)}" stroke-linejoin="round"/>`;
};

/** A bolt from 0, 0 downwards, with its light. */
export const lightning = (height: number, colour = '#fffbe0', seed = 6): Drawing => {
  const roll = dice(seed);
  const steps = 8;
  // The first point is fixed at 0, 0 so that the bolt starts where it is placed; the others stray
  // up to 0.15 of the height to either side.
  const points = Array.from({ length: steps + 1 }, (_, i) => [
    i === 0 ? 0 : (roll() - 0.5) * height * 0.3,
    (i / steps) * height,
  ]) as [number, number][];
  const path = (list: readonly (readonly [number, number])[]) =>
    `M${list.map(([x, y]) => `${x.toFixed(0)} ${y.toFixed(0)}`).join('L')}`;
  // A side branch from the bolt's corner `index`, which must be 0 to 8; the sign of `lean` picks
  // the side. The one from corner 6 starts at 0.75 of the height and ends at 0.95, above the
  // bolt's foot.
  const twig = (index: number, lean: number) => {
    const [x, y] = points[index] as [number, number];
    return path([
      [x, y],
      [x + lean * 0.6, y + height * 0.07],
      [x + lean * 0.5, y + height * 0.11],
      [x + lean * 1.3, y + height * 0.2],
    ]);
  };
  const bolt = path(points);
  const twigs = twig(2, height * 0.17) + twig(4, -height * 0.19) + twig(6, height * 0.12);
  const layer = (stroke: string, wide: number, more = '') =>
    `<path d="${bolt}" stroke="${stroke}" stroke-width="${wide}" ${more}/><path d="${twigs}" stroke="${stroke}" stroke-width="${wide * 0.5}" ${more}/>`;
  const w = height * 0.03;
  // Widest and faintest first, so that the narrow bright core stays on top. At a height of 400 the
  // strokes are 31.2, 19.2 and 12 wide.
  return `${glow(0, height * 0.4, height * 0.6, '#9fb8ff', 0.7)}<g fill="none" stroke-linejoin="miter" stroke-linecap="round">${layer('#8fa8ff', w * 2.6, 'stroke-opacity=".4"')}${layer('#a9c0ff', w * 1.6)}${layer(colour, w)}</g>`;
};

/**
 * Drawn around 0, 0, where it also turns, and 88 units tall at size 100. The gloss repeats the
 * transform to stay on the heart.
 */
export const heart = (size: number, colour: string, tilt = 0): Drawing =>
  `<path transform="rotate(${tilt}) scale(${size / 100})" d="M0 42C-64 0 -54 -46 -24 -46Q-6 -46 0 -26Q6 -46 24 -46C54 -46 64 0 0 42z" fill="${colour}"/><path transform="rotate(${tilt}) scale(${size / 100})" d="M-36 -18q2 -14 14 -17" fill="none" stroke="#ffffff" stroke-width="7" stroke-linecap="round"/>`;

/** Sparks that fly out of a point. */
export const sparks = (radius: number, colour: string, count = 22, seed = 8): Drawing => {
  const roll = dice(seed);
  // Stars lie between 0.3 and 0.95 of the radius, and every third one, from the first on, is
  // white.
  return `${glow(0, 0, radius, colour, 0.8)}${Array.from({ length: count }, (_, i) => {
    const a = (i / count) * 6.28 + roll() * 0.4;
    const r = radius * (0.3 + roll() * 0.65);
    const s = radius * (0.02 + roll() * 0.05);
    return `<path transform="translate(${(Math.cos(a) * r).toFixed(0)} ${(Math.sin(a) * r).toFixed(0)}) scale(${s.toFixed(1)})" d="M0 -3Q.3 -.3 3 0Q.3 .3 0 3Q-.3 .3 -3 0Q-.3 -.3 0 -3z" fill="${i % 3 ? colour : '#ffffff'}"/>`;
  }).join('')}`;
};

/** A flame that stands on 0, 0. */
export const flame = (height: number, outer = '#f0512e', inner = '#ffc04a'): Drawing => {
  const tongue = (h: number, fill: string) =>
    `<path d="M0 0C${-h * 0.5} ${-h * 0.06} ${-h * 0.44} ${-h * 0.42} ${-h * 0.24} ${-h * 0.6}Q${-h * 0.2} ${-h * 0.42} ${-h * 0.1} ${-h * 0.46}Q${-h * 0.12} ${-h * 0.8} ${h * 0.1} ${-h}Q${h * 0.06} ${-h * 0.72} ${h * 0.24} ${-h * 0.56}Q${h * 0.3} ${-h * 0.62} ${h * 0.28} ${-h * 0.74}C${h * 0.52} ${-h * 0.4} ${h * 0.46} ${-h * 0.04} 0 0z" fill="${fill}"/>`;
  const middle = mix(outer, inner, 0.5);
  // All tongues stand on the same point, so the largest must come first or it would cover the
  // rest. At height 100 their tips are at 100, 72, 48 and 24.
  return `${glow(0, -height * 0.45, height * 0.95, middle, 0.6)}${tongue(height, outer)}${tongue(height * 0.72, middle)}${tongue(height * 0.48, inner)}${tongue(height * 0.24, '#fff6d0')}`;
};
