/** Shop fronts and what stands on a pavement. Drawn in centimetres, foot at 0, 0, centred. */
import { dice, glow, ramp } from '#art/kit/light';
import { neon } from '#art/kit/things/decoration';
import { type Colour, darker, lighter, mix } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

export interface Shop {
  name: string;
  width: number;
  wall: Colour;
  accent: Colour;
  /** What shines out of the window. */
  inside: Colour;
  goods?: 'cups' | 'books' | 'flowers' | 'bowls' | 'clothes' | 'cakes' | 'screens';
}

const goods: Record<NonNullable<Shop['goods']>, (x: number, roll: () => number) => Drawing> = {
  cups: (x, roll) =>
    `<path d="M${x - 6} -19h12l-2 19h-8z" fill="${['#f2b08a', '#c98a60', '#f0d0a0'][Math.floor(roll() * 3)]}"/><path d="M${x - 7} -22h14v4h-14z" fill="#fff"/>`,
  books: (x, roll) =>
    `<rect x="${x - 7}" y="${-18 - roll() * 6}" width="13" height="24" fill="${['#d9736a', '#5d8f9c', '#e8b06a', '#7a6aa8'][Math.floor(roll() * 4)]}"/>`,
  flowers: (x, roll) =>
    `<path d="M${x - 5} -10h10l-1 10h-8z" fill="#8fb8c8"/><circle cx="${x - 5}" cy="-17" r="6" fill="#ff8fa0"/><circle cx="${x + 4}" cy="-20" r="7" fill="${roll() > 0.5 ? '#ffd27a' : '#fff0f4'}"/>`,
  bowls: x =>
    `<path d="M${x - 9} -10h18q-2 10 -9 10t-9 -10z" fill="#f6efe4"/><path d="M${x - 4} -14q3 -5 0 -9M${x + 4} -14q3 -5 0 -9" stroke="#fff" stroke-width="1.6" fill="none" opacity=".7"/>`,
  clothes: (x, roll) =>
    `<path d="M${x - 10} -52l6 -4h8l6 4l3 16l-5 1v32h-16v-32l-5 -1z" fill="${['#e8605a', '#4f6fa8', '#f0c060', '#8fb8a0'][Math.floor(roll() * 4)]}"/>`,
  cakes: (x, roll) =>
    `<path d="M${x - 9} -12h18v12h-18z" fill="#fff0dc"/><path d="M${x - 9} -12h18v5q-4 4 -6 0q-3 4 -6 0q-3 4 -6 0z" fill="${roll() > 0.5 ? '#ff9aa8' : '#a8603f'}"/><circle cx="${x}" cy="-14" r="3" fill="#e0404a"/>`,
  screens: x =>
    `<rect x="${x - 11}" y="-22" width="22" height="15" fill="#7fd8ff"/><path d="M${x - 3} -7h6v7h-6z" fill="#2a2440"/>`,
};

/** Ground floor of a house: window, door, awning and a sign that shines. 300 high. */
export const shopFront = (
  { name, width, wall, accent, inside, goods: kind = 'cups' }: Shop,
  seed: number,
): Drawing => {
  const roll = dice(seed);
  const half = width / 2;
  const pane = width - 112;
  const left = -half + 14;
  const [definition, fill] = ramp([
    [0, lighter(inside, 0.3)],
    [0.7, inside],
    [1, darker(inside, 0.25)],
  ]);
  const shelf = (y: number) =>
    `<g transform="translate(0 ${y})"><path d="M${left + 6} 0h${pane - 12}v3h${-pane + 12}z" fill="${darker(wall, 0.4)}"/>${Array.from({ length: Math.floor(pane / 26) }, (_, i) => goods[kind](left + 22 + i * 26, roll)).join('')}</g>`;
  const stripes = Math.round(width / 22);
  return `${definition}<rect x="${-half}" y="-300" width="${width}" height="300" fill="${wall}"/><rect x="${-half}" y="-14" width="${width}" height="14" fill="${darker(wall, 0.4)}"/>
    <rect x="${left - 4}" y="-206" width="${pane + 8}" height="176" fill="${darker(wall, 0.5)}"/><rect x="${left}" y="-202" width="${pane}" height="168" fill="${fill}"/>
    ${shelf(-46)}${shelf(-104)}
    <path d="M${left} -202h${pane * 0.35}l-${pane * 0.25} 168h-${pane * 0.1}z" fill="#ffffff" opacity=".16"/>
    <rect x="${half - 92}" y="-214" width="80" height="214" fill="${darker(wall, 0.5)}"/><rect x="${half - 86}" y="-208" width="68" height="206" fill="${fill}"/><rect x="${half - 84}" y="-112" width="5" height="34" rx="2" fill="#ffe7b8"/>
    ${Array.from({ length: stripes }, (_, i) => `<path d="M${-half + (i * width) / stripes} -236h${width / stripes}v34q${-width / stripes / 2} 12 ${-width / stripes} 0z" fill="${i % 2 ? '#fff4e2' : accent}"/>`).join('')}
    <path d="M${-half} -236h${width}v8h${-width}z" fill="#1a1030" opacity=".2"/>
    <rect x="${-half + 8}" y="-292" width="${width - 16}" height="52" rx="4" fill="${darker(mix(wall, accent, 0.3), 0.6)}"/><g transform="translate(0 -253)">${neon(name, Math.min(34, (width - 40) / name.length), lighter(accent, 0.2))}</g>`;
};

/** Windows, air conditioners, washing and plants of the floors above, `height` high, standing at 0. */
export const floorsAbove = (
  width: number,
  height: number,
  wall: Colour,
  seed: number,
  lit: number,
): Drawing => {
  const roll = dice(seed);
  const half = width / 2;
  let out = `<rect x="${-half}" y="${-height}" width="${width}" height="${height}" fill="${wall}"/><rect x="${-half}" y="${-height}" width="${width * 0.12}" height="${height}" fill="${lighter(wall, 0.12)}"/>`;
  const count = Math.max(2, Math.round(width / 96));
  for (let y = 24; y < height - 70; y += 128)
    for (let i = 0; i < count; i += 1) {
      const x = -half + ((i + 0.5) * width) / count;
      const warm = roll() < lit;
      out += `<rect x="${x - 30}" y="${-y - 84}" width="60" height="78" fill="${lighter(wall, 0.35)}"/><rect x="${x - 26}" y="${-y - 80}" width="52" height="70" fill="${warm ? '#ffd88a' : '#6f86a8'}"/><path d="M${x - 26} ${-y - 80}h20l-14 70h-6z" fill="#ffffff" opacity=".18"/><path d="M${x - 1.5} ${-y - 80}h3v70h-3z M${x - 26} ${-y - 34}h52v3h-52z" fill="${lighter(wall, 0.35)}"/>`;
      if (roll() > 0.6)
        out += `<rect x="${x - 22}" y="${-y - 4}" width="40" height="22" rx="2" fill="#d8dce4"/><circle cx="${x - 8}" cy="${-y + 7}" r="8" fill="#9aa4b8"/>`;
      else if (roll() > 0.5)
        out += `<path d="M${x - 30} ${-y - 8}h60v8h-60z" fill="#a8604a"/><g fill="#5fa872"><circle cx="${x - 16}" cy="${-y - 12}" r="8"/><circle cx="${x}" cy="${-y - 14}" r="9"/><circle cx="${x + 16}" cy="${-y - 11}" r="8"/></g><circle cx="${x + 2}" cy="${-y - 18}" r="3" fill="#ff8fa0"/>`;
    }
  return out;
};

export const streetLamp = (light: Colour = '#ffdf9e', on = true): Drawing => `
  <path d="M-3 -330h6v330h-6z M-9 -14h18v14h-18z" fill="#3f3a5c"/><path d="M-2 -330q0 -16 26 -16h10" fill="none" stroke="#3f3a5c" stroke-width="5"/>
  <path d="M26 -350h34l8 16h-46z" fill="#2f2a4a"/><path d="M26 -334h38l-4 8h-30z" fill="${light}"/>${on ? glow(44, -322, 150, light, 0.6) : ''}`;

/** Leaves in clumps: dark below, light on top, gaps between. `width` by `height` round 0, 0. */
export const foliage = (width: number, height: number, leaf: Colour, seed: number): Drawing => {
  const roll = dice(seed);
  const clumps = Array.from({ length: 9 }, (_, i) => {
    const a = i * 2.4;
    const r = Math.sqrt((i + 0.3) / 9);
    return [
      Math.cos(a) * r * width * 0.38,
      Math.sin(a) * r * height * 0.36,
      width * (0.13 + roll() * 0.06),
    ] as const;
  });
  const layers = [
    [0.14, 0.34, '#12324a', 1.12],
    [0, 0.1, '#12324a', 1],
    [-0.16, 0.2, '#ffe89a', 0.72],
    [-0.3, 0.42, '#ffe89a', 0.4],
  ] as const;
  // all circles of a colour in one path: a park has thousands
  const round = (x: number, y: number, r: number): string =>
    `M${(x - r).toFixed(1)} ${y.toFixed(1)}a${r.toFixed(1)} ${r.toFixed(1)} 0 1 0 ${(r * 2).toFixed(1)} 0a${r.toFixed(1)} ${r.toFixed(1)} 0 1 0 ${(r * -2).toFixed(1)} 0`;
  return layers
    .map(([shift, share, towards, size]) => {
      const circles = clumps.map(([x, y, r]) => {
        const bumps = Array.from({ length: 8 }, (_, i) => {
          const a = (i / 8) * 6.28 + roll();
          const d = r * size * 0.72;
          const [left, top] = [Math.cos(a) * d + shift * r * 0.7, Math.sin(a) * d * 0.8 + shift * r * 1.6];
          return round(x + left, y + top, r * size * (0.3 + roll() * 0.16));
        });
        return round(x + shift * r * 0.7, y + shift * r * 1.6, r * size * 0.8) + bumps.join('');
      });
      return `<g fill="${mix(leaf, towards, share)}"><path d="${circles.join('')}"/></g>`;
    })
    .join('');
};

/** A tree on the pavement. */
export const streetTree = (leaf: Colour, seed: number, height = 320): Drawing => `
  <path d="M-7 0q5 ${-height * 0.3} 0 ${-height * 0.55}l-24 ${-height * 0.14}l4 -5l24 ${height * 0.08}l3 ${-height * 0.1}h6l0 ${height * 0.12}l22 ${-height * 0.1}l4 4l-22 ${height * 0.16}q-3 ${height * 0.3} 4 ${height * 0.54}z" fill="#6a4a48"/>
  <g transform="translate(0 ${-height * 0.72})">${foliage(height * 0.78, height * 0.56, leaf, seed)}</g>`;

/** Red lanterns on a line, `width` long, hanging from 0, 0. */
export const lanterns = (width: number, count: number, on: boolean): Drawing =>
  `<path d="M0 0Q${width / 2} 40 ${width} 0" fill="none" stroke="#3a2a44" stroke-width="1.6"/>${Array.from(
    { length: count },
    (_, i) => {
      const t = (i + 0.5) / count;
      return `<g transform="translate(${t * width} ${80 * t * (1 - t)})">${on ? glow(0, 18, 46, '#ff8a4a', 0.55) : ''}<path d="M-3 3h6v4h-6z M-5 28h10v3h-10z" fill="#f2c060"/><ellipse cx="0" cy="17.500" rx="13" ry="11" fill="#e8483f"/><ellipse cx="0" cy="17.500" rx="5" ry="11" fill="#ff7f5a"/><path d="M0 31v11" stroke="#f2c060" stroke-width="2"/></g>`;
    },
  ).join('')}`;

export const scooter = (colour: Colour): Drawing => `
  <ellipse cx="0" cy="0" rx="52" ry="4" fill="#0d0a24" opacity=".35"/><circle cx="-34" cy="-13" r="13" fill="#2a2440"/><circle cx="34" cy="-13" r="13" fill="#2a2440"/><circle cx="-34" cy="-13" r="6" fill="#b8bccc"/><circle cx="34" cy="-13" r="6" fill="#b8bccc"/>
  <path d="M-46 -30q4 -16 22 -15l16 4l10 16h16l10 -52l10 2l-4 40q10 10 2 20h-12q-4 -10 -10 -8h-34q-12 -4 -26 -7z" fill="${colour}"/><path d="M-48 -50q20 -8 44 2l-4 8h-36z" fill="#3a2f4a"/><path d="M24 -80l20 -4" stroke="#3a2f4a" stroke-width="4" stroke-linecap="round"/>`;
