/** Things that make a room somebody's: lamps, plants, cups, books, posters, neon. Drawn in centimetres, foot at 0, 0. */
import { dice, glow, ramp } from '#art/kit/light';
import { type Colour, darker, lighter, mix } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

/** A lamp on its cord: 0, 0 is the ceiling. */
export const pendant = (cord: number, colour: Colour, light: Colour = '#ffdf9e', size = 1): Drawing => {
  const [definition, fill] = ramp(
    [
      [0, lighter(colour, 0.15)],
      [1, darker(colour, 0.3)],
    ],
    60,
  );
  return `${definition}<rect x="-.8" width="1.6" height="${cord}" fill="#1a1330"/>
    <g transform="translate(0 ${cord}) scale(${size})">
      ${glow(0, 22, 95, light, 0.55)}
      <path d="M-5 0h10l3 7q16 4 19 19h-54q3 -15 19 -19z" fill="${fill}"/>
      <ellipse cx="0" cy="26" rx="27" ry="4.4" fill="${light}"/><ellipse cx="0" cy="27" rx="13" ry="4" fill="#fffdf0"/>
    </g>`;
};

/** What falls from a lamp: a soft cone of light, `height` long. */
export const cone = (height: number, spread: number, light: Colour, strength = 0.2): Drawing => {
  const [definition, fill] = ramp([
    [0, light, strength],
    [1, light, 0],
  ]);
  return `${definition}<path d="M-24 0h48L${spread} ${height}H${-spread}z" fill="${fill}"/>`;
};

export const plant = (height: number, pot: Colour, leaf: Colour, seed = 3): Drawing => {
  const roll = dice(seed);
  const foot = height * 0.24;
  const leaves = Array.from({ length: 15 }, (_, i) => {
    const lean = (i / 14 - 0.5) * 150 + (roll() - 0.5) * 22;
    const long = height * (0.48 + roll() * 0.32) * (1 - Math.abs(lean) / 260);
    const wide = long * 0.15;
    const tint = mix(leaf, i % 3 ? '#123c3c' : '#d9e68a', 0.08 + roll() * 0.3);
    return `<path transform="translate(0 ${-foot}) rotate(${lean.toFixed(0)})" d="M0 0C${-wide} ${-long * 0.4} ${-wide * 1.3} ${-long * 0.8} 0 ${-long}C${wide * 1.3} ${-long * 0.8} ${wide} ${-long * 0.4} 0 0z" fill="${tint}"/>`;
  }).join('');
  const w = height * 0.15;
  return `<ellipse cx="0" cy="0" rx="${w * 1.3}" ry="${w * 0.25}" fill="#140c2c" opacity=".35"/>${leaves}
    <path d="M${-w} ${-foot}h${w * 2}l${-w * 0.25} ${foot}h${-w * 1.5}z" fill="${pot}"/>
    <path d="M${w * 0.3} ${-foot}h${w * 0.7}l${-w * 0.25} ${foot}h${-w * 0.5}z" fill="${darker(pot, 0.25)}"/>`;
};

export const cup = (colour: Colour, steam = false): Drawing => `
  <path d="M-4 -10h8l-.8 10h-6.4z" fill="${colour}"/><path d="M1.5 -10h2.5l-.8 10h-2z" fill="${darker(colour, 0.25)}"/>
  <path d="M4 -8q4 0 3 4q-1 3 -4 2.6" fill="none" stroke="${colour}" stroke-width="1.2"/>
  ${steam ? '<path d="M-1 -12q-3 -4 0 -7t0 -7M2 -12q-2 -4 1 -7" fill="none" stroke="#fff" stroke-width="1" opacity=".5"/>' : ''}`;

/** Milk tea to go, with its pearls and a straw. */
export const milkTea = (label: Colour = '#ff8f9c'): Drawing => `
  <path d="M3 -19l5 -12" stroke="${label}" stroke-width="1.8"/><path d="M-6 -19h12l-1.6 19h-8.8z" fill="#e9b68c"/>
  <path d="M-5.4 -12h10.8l-.4 6h-10z" fill="${label}"/><rect x="-7" y="-21" width="14" height="2.6" rx="1" fill="#fff5e6"/>
  <g fill="#4a2a30"><circle cx="-2.6" cy="-2" r="1.3"/><circle cx=".4" cy="-1.8" r="1.3"/><circle cx="2.8" cy="-2.6" r="1.2"/></g>`;

/** Books in a row, `width` long. */
export const books = (width: number, seed: number, tall = 24): Drawing => {
  const roll = dice(seed);
  const colours = ['#d9736a', '#e8b06a', '#5d8f9c', '#7a6aa8', '#f0dcc0', '#4f6a8f', '#a85a7a'];
  let x = 0;
  let row = '';
  while (x < width - 6) {
    const thick = 2.4 + roll() * 3;
    const high = tall * (0.7 + roll() * 0.3);
    const colour = colours[Math.floor(roll() * colours.length)] as string;
    row += `<rect x="${x.toFixed(1)}" y="${-high.toFixed(1)}" width="${thick.toFixed(1)}" height="${high.toFixed(1)}" fill="${colour}"/><rect x="${x.toFixed(1)}" y="${(-high * 0.8).toFixed(1)}" width="${thick.toFixed(1)}" height="1.4" fill="#fff" opacity=".45"/>`;
    x += thick + 0.3;
  }
  return row;
};

/** Words in light. `size` is the height of a character. */
export const neon = (
  text: string,
  size: number,
  colour: Colour,
  anchor: 'start' | 'middle' = 'middle',
): Drawing => {
  const letters = (more: string) =>
    `<text text-anchor="${anchor}" font-size="${size}" font-family="ZCOOL KuaiLe" ${more}>${text}</text>`;
  return `<g stroke-linejoin="round">
    ${letters(`fill="${colour}" stroke="${colour}" stroke-width="${size * 0.42}" opacity=".12"`)}
    ${letters(`fill="${colour}" stroke="${colour}" stroke-width="${size * 0.22}" opacity=".22"`)}
    ${letters(`fill="${colour}" stroke="${colour}" stroke-width="${size * 0.08}"`)}
    ${letters(`fill="${lighter(colour, 0.85)}"`)}</g>`;
};

/** A hero poster without words: a figure of light before a moon. 60 × 84. */
export const poster = (dark: Colour, light: Colour): Drawing => {
  const [definition, fill] = ramp([
    [0, dark],
    [1, mix(dark, light, 0.5)],
  ]);
  return `${definition}<rect width="60" height="84" fill="${fill}"/><circle cx="34" cy="28" r="17" fill="${lighter(light, 0.4)}"/>
    <path d="M28 22q5 -8 10 0q2 6 -2 9l10 8l6 30q-8 12 -24 15q-14 -2 -20 -12l8 -30l12 -10q-3 -4 0 -10z" fill="${darker(dark, 0.5)}"/>
    <path d="M8 74q14 -26 20 -38q-2 26 6 44z M52 66q-10 -16 -14 -30q0 20 -4 38z" fill="${light}" opacity=".75"/>
    <rect x="8" y="6" width="20" height="3" fill="#fff" opacity=".8"/><rect x="8" y="11" width="12" height="2" fill="#fff" opacity=".5"/>`;
};

/** A board with notes, photos and a ticket, 90 × 60, hanging from 0, 0. */
export const corkboard = (frame: Colour, seed: number): Drawing => {
  const roll = dice(seed);
  const colours = ['#fff6e4', '#ffd46a', '#ff9c8a', '#9fd8d0', '#c9b8f0'];
  const notes = Array.from({ length: 11 }, (_, i) => {
    const x = 10 + (i % 4) * 20 + roll() * 5;
    const y = 8 + Math.floor(i / 4) * 17 + roll() * 3;
    const size = 9 + roll() * 5;
    return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${(roll() * 16 - 8).toFixed(0)})"><rect x="${-size / 2}" width="${size}" height="${size}" fill="${colours[i % 5]}"/><path d="M${-size / 3} ${size * 0.4}h${size * 0.6}M${-size / 3} ${size * 0.65}h${size * 0.4}" stroke="#6a4a5a" stroke-width="1" opacity=".6"/><circle r="1.3" fill="#e0485a"/></g>`;
  }).join('');
  return `<rect x="2" y="3" width="90" height="60" fill="#1a1030" opacity=".25"/><rect width="90" height="60" fill="${frame}"/><rect x="3" y="3" width="84" height="54" fill="#d9a878"/>${notes}`;
};

/** A parcel box with its flaps open and keyboards looking out. */
export const parcel = (colour: Colour): Drawing => `
  <ellipse cx="0" cy="0" rx="30" ry="4" fill="#1a1030" opacity=".3"/>
  <rect x="-16" y="-42" width="30" height="12" rx="1.5" transform="rotate(-14 0 -34)" fill="#4a4f7c"/><rect x="-13" y="-40" width="24" height="3" transform="rotate(-14 0 -34)" fill="#e4e0f0"/>
  <path d="M-26 -30h52l-3 30h-46z" fill="${colour}"/><path d="M6 -30h20l-3 30h-14z" fill="${darker(colour, 0.16)}"/><path d="M-26 -30l-12 8l4 4l10 -6z M26 -30l12 6l-4 5l-9 -5z" fill="${lighter(colour, 0.3)}"/>
  <path d="M-8 -30h7v30h-7z" fill="#fff0d0" opacity=".5"/>`;

export const slippers = (colour: Colour): Drawing => `
  <ellipse cx="-9" cy="-2" rx="8" ry="4" transform="rotate(-14 -9 -2)" fill="${colour}"/><ellipse cx="10" cy="1" rx="8" ry="4" transform="rotate(24 10 1)" fill="${colour}"/>
  <ellipse cx="-12" cy="-3.6" rx="5" ry="3" fill="${lighter(colour, 0.4)}"/><ellipse cx="6" cy="-1.4" rx="5" ry="3" fill="${lighter(colour, 0.4)}"/>`;

/** A wall clock, 26 across, centred. */
export const clock = (hour: number, minute: number, rim: Colour = '#5a4468'): Drawing => `
  <circle cx="1" cy="1.6" r="14" fill="#1a1030" opacity=".25"/><circle r="13.4" fill="${rim}"/><circle r="11" fill="#fffaf0"/>
  <path d="M0 0V-4.6" transform="rotate(${(hour % 12) * 30 + minute / 2})" stroke="#3a2a4a" stroke-width="2.4" stroke-linecap="round"/>
  <path d="M0 0V-9.4" transform="rotate(${minute * 6})" stroke="#3a2a4a" stroke-width="1.3" stroke-linecap="round"/>`;
