/** What players sit at: a desk with keyboard and mouse, seen from the screen or over the player's hands. */
import { glow } from '#art/kit/light';
import { drawn, line, shade, shape } from '#art/kit/outline';
import { surface } from '#art/kit/people/draw/fabric';
import { fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { stack } from '#art/kit/shapes';
import { mix } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

const lights = ['#ff6fa8', '#ffb35c', '#ffe08a', '#7fe9c8', '#78b7ff', '#c08bff'];

/** Keys that light up in all colours; `near` and `far` are half its widths, the space bar lies at the player's side. */
export const keyboard = (
  near: number,
  far: number,
  deep: number,
  playerIsNear: boolean,
  readable = 'QWER',
): Drawing => {
  const rows = 5;
  const wide = (v: number) => far + (near - far) * v;
  const spot = (u: number, v: number) => `${(u * wide(v)).toFixed(1)} ${(v * deep).toFixed(1)}`;
  const quad = (u0: number, v0: number, u1: number, v1: number) =>
    `M ${spot(u0, v0)} L ${spot(u1, v0)} L ${spot(u1, v1)} L ${spot(u0, v1)} Z`;
  const keys = Array.from({ length: rows }, (_, row) => {
    const isSpaceRow = row === (playerIsNear ? rows - 1 : 0);
    const edges = isSpaceRow
      ? [0, 0.1, 0.2, 0.3, 0.66, 0.78, 0.89, 1]
      : Array.from({ length: 14 }, (_, i) => Math.min(1, (i + (i ? (row % 3) * 0.16 : 0)) / 13));
    const [v0, v1] = [0.07 + (row / rows) * 0.88, 0.07 + ((row + 0.82) / rows) * 0.88];
    return edges.slice(1).map((end, i) => {
      const from = (edges[i] ?? 0) * 1.92 - 0.96;
      const to = end * 1.92 - 0.976;
      const colour =
        lights[Math.floor(((edges[i] ?? 0) * 0.8 + row * 0.06) * lights.length) % lights.length] ?? '';
      const lip = (v1 - v0) * 0.2;
      return (
        shape(quad(from, v0, to, v1), mix('#2a2745', colour, 0.3)) +
        shape(quad(from + 0.008, v0, to - 0.008, v1 - lip), mix('#ece8f6', colour, 0.22))
      );
    });
  }).flat();
  /** Her combination, for whoever is near enough, as far as nobody has worn it away. */
  const letters = playerIsNear
    ? [...'QWER']
        .map((letter, i) => {
          if (!readable.includes(letter)) return '';
          const [u, v] = [((i + 1.66) / 13) * 1.92 - 0.96, 0.07 + (1.5 / rows) * 0.88];
          return `<text x="${u * wide(v)}" y="${v * deep}" font-size="${near * 0.07}" fill="#4a3a68" text-anchor="middle">${letter}</text>`;
        })
        .join('')
    : '';
  const lift = deep * 0.09;
  const [l, r] = [-near * 1.02, near * 1.02];
  return (
    shape(
      `M ${l - 12} ${deep + lift + 8} L ${r + 12} ${deep + lift + 8} L ${r} ${deep} L ${l} ${deep} Z`,
      '#7fd6ff',
      'fill-opacity="0.5"',
    ) +
    drawn(
      `M ${-far * 1.02} -4 L ${far * 1.02} -4 L ${r} ${deep} L ${r} ${deep + lift} L ${l} ${deep + lift} L ${l} ${deep} Z`,
      '#2a2745',
    ) +
    keys.join('') +
    letters
  );
};

/** 70 wide, its wheel towards the screen. */
export const mouse = (): Drawing =>
  drawn('M -34 20 C -38 -30 -22 -52 0 -52 C 22 -52 38 -30 34 20 C 32 44 -32 44 -34 20 Z', '#3c3860') +
  line('M 0 -50 L 0 -14', '#7fe0ff', 7);

/** The back of a player's chair behind head and shoulders. */
export const chairBack = (colour: string, shell = '#2c2848'): Drawing =>
  drawn(
    'M -96 -150 C -60 -176 60 -176 96 -150 C 120 -100 128 -20 150 60 C 210 110 236 180 236 300 L 226 900 L -226 900 L -236 300 C -236 180 -210 110 -150 60 C -128 -20 -120 -100 -96 -150 Z',
    shell,
  ) +
  shape(
    'M 96 -150 C 120 -100 128 -20 150 60 C 210 110 236 180 236 300 L 226 900 L 176 900 L 184 320 C 184 220 160 150 110 96 C 90 0 90 -90 66 -164 Z',
    colour,
  ) +
  shape(
    'M -96 -150 C -120 -100 -128 -20 -150 60 C -210 110 -236 180 -236 300 L -226 900 L -176 900 L -184 320 C -184 220 -160 150 -110 96 C -90 0 -90 -90 -66 -164 Z',
    shade(colour, 0.12),
  );

/** A screen on a dark desk; `picture` fills `width` × `height`. */
export const monitor = (width: number, height: number, picture: Drawing, rim = '#1c1834'): Drawing =>
  `<path d="M${width * 0.42} ${height}h${width * 0.16}l${width * 0.03} 70h${width * -0.22}z" fill="${mix(rim, '#000000', 0.3)}"/>
  <rect x="-16" y="-16" width="${width + 32}" height="${height + 40}" rx="14" fill="${rim}"/>
  <svg width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${picture}<path d="M0 0H${width * 0.4}L${width * 0.12} ${height}H0z" fill="#ffffff" fill-opacity=".06"/></svg>`;

/** From above, under whatever is read or signed. It fills the screen. */
export const tabletop = (): Drawing =>
  stack(
    surface(path('-20,-20! 770,-20! 770,1700! -20,1700!'), fabrics.wood, { depth: 8 }),
    glow(360, 380, 560, '#fff0c8', 0.6),
  );
