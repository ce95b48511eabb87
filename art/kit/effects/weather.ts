/** What rain leaves on the ground: puddles that splash, and everything once more upside down. */
import { dice } from '#art/kit/light';
import { stroke } from '#art/kit/people/draw/geometry';
import { distant, linear } from '#art/kit/people/draw/paint';
import { type Drawing, uid } from '#art/picture';

/** Water that a foot throws up. */
export const splash = (x: number, y: number, size: number, seed: number): string => {
  const roll = dice(seed);
  const drops = Array.from({ length: 15 }, (_, index) => {
    const way = -Math.PI * (0.1 + (index / 14) * 0.8);
    const far = size * (0.6 + roll() * 0.7);
    const [dx, dy] = [Math.cos(way) * far * 1.5, Math.sin(way) * far * 0.7];
    return [
      stroke(
        [
          [x + dx * 0.55, y + dy * 0.35],
          [x + dx * 0.84, y + dy * 0.8],
          [x + dx, y + dy],
        ],
        size * (0.03 + roll() * 0.035),
        '#dfeaff',
        0.75,
        0,
        'fill-opacity=".8"',
      ),
      `<circle cx="${(x + dx * 1.14).toFixed(1)}" cy="${(y + dy * 1.2).toFixed(1)}" r="${(size * (0.015 + roll() * 0.03)).toFixed(1)}" fill="#fff" fill-opacity=".85"/>`,
    ].join('');
  }).join('');
  const ring = (wide: number, strength: number): string =>
    `<ellipse cx="${x}" cy="${y}" rx="${size * wide}" ry="${size * wide * 0.17}" fill="none" stroke="#cfe0ff" stroke-width="2" stroke-opacity="${strength}"/>`;
  return `<ellipse cx="${x}" cy="${y}" rx="${size * 1.1}" ry="${size * 0.2}" fill="#0e1434" fill-opacity=".5"/>${ring(0.8, 0.7)}${ring(1.2, 0.4)}${drops}`;
};

/** Something that stands at `floor`, and below it again in the wet road, `deep` pixels far. */
export const mirrored = (
  drawing: Drawing,
  width: number,
  floor: number,
  { deep = 330, strength = 0.5 } = {},
): Drawing => {
  const id = uid('above');
  const fade = linear(
    [0, floor],
    [0, floor + deep],
    [
      [0, '#ffffff', strength],
      [1, '#ffffff', 0],
    ],
  );
  const area = `x="0" y="${floor}" width="${width}" height="${deep}"`;
  return `<mask id="${id}m" maskUnits="userSpaceOnUse" ${area}>${fade.defs}<rect ${area} fill="${fade.fill}"/></mask><g mask="url(#${id}m)">${distant(`<use href="#${id}" transform="translate(0 ${floor * 2}) scale(1 -1)"/>`, 3)}</g><g id="${id}">${drawing}</g>`;
};

/** On whoever comes out of the rain or the water: where, and how large. */
export const drops = (list: readonly (readonly [number, number, number])[]): Drawing =>
  list
    .map(
      ([x, y, size]) =>
        `<path d="M${x} ${y - size * 2}q${size * 1.5} ${size * 2.4} 0 ${size * 3}q${-size * 1.5} ${-size * 0.6} 0 ${-size * 3}z" fill="#e8f2ff" stroke="#5a78c8" stroke-width="1.6"/>`,
    )
    .join('');
