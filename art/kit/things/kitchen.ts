/** Things that feed people: hot pot, bowls, chairs, fridge, shelves. Drawn in centimetres, foot at 0, 0. */
import { dice, glow, ramp } from '#art/kit/light';
import { type Colour, darker, lighter } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

/** Steam that curls up from 0, 0. */
export const steam = (width: number, height: number, strength = 0.35): Drawing =>
  Array.from({ length: 5 }, (_, i) => {
    const x = ((i - 2) / 4) * width;
    const s = i % 2 ? 1 : -1;
    const h = height * (0.7 + (i % 3) * 0.15);
    return `<path d="M${x} 0c${s * 14} ${-h * 0.25} ${-s * 16} ${-h * 0.45} ${s * 2} ${-h * 0.7}s${-s * 6} ${-h * 0.25} ${s * 4} ${-h * 0.35}" fill="none" stroke="#ffffff" stroke-width="${7 - (i % 3) * 1.6}" stroke-linecap="round" opacity="${strength * (0.5 + (i % 3) * 0.25)}"/>`;
  }).join('') + glow(0, -height * 0.45, height * 0.6, '#ffffff', strength * 0.7);

/** A pot on its small stove, 56 wide, with red broth and things that swim in it. */
export const hotPot = (broth: Colour = '#d8382c'): Drawing => {
  const roll = dice(6);
  const bits = Array.from({ length: 15 }, (_, i) => {
    const a = roll() * 6.3;
    const r = Math.sqrt(roll());
    const colour = ['#ff9a3c', '#7fc46a', '#f7e3c0', '#a01f22', '#ffcf70'][i % 5];
    return `<ellipse cx="${(Math.cos(a) * r * 21).toFixed(1)}" cy="${(-27 + Math.sin(a) * r * 5).toFixed(1)}" rx="${(2 + roll() * 2).toFixed(1)}" ry="1.3" fill="${colour}"/>`;
  }).join('');
  return `<rect x="-24" y="-7" width="48" height="7" rx="2" fill="#3a344c"/><path d="M-12 -8q4 -5 8 0q4 -6 8 0q4 -5 8 0" fill="none" stroke="#6fc8ff" stroke-width="2"/>
    <path d="M-29 -27q0 18 14 19h30q14 -1 14 -19z" fill="#8d8aa6"/><path d="M10 -27h19q0 18 -14 19h-6q4 -8 1 -19z" fill="#5f5b7c"/>
    <path d="M-38 -26h9v4h-9z M29 -26h9v4h-9z" fill="#4a4568"/>
    <ellipse cx="0" cy="-27" rx="29" ry="8" fill="#c9c6dc"/><ellipse cx="0" cy="-27" rx="26" ry="6.6" fill="${broth}"/>${bits}`;
};

export const bowl = (colour: Colour, full = '#fff6ea'): Drawing => `
  <path d="M-9 -8q1 8 9 8t9 -8z" fill="${colour}"/><path d="M3 -8h6q-1 8 -9 8q4 -3 3 -8z" fill="${darker(colour, 0.2)}"/><ellipse cx="0" cy="-8" rx="9" ry="2.4" fill="${lighter(colour, 0.4)}"/><ellipse cx="0" cy="-8.4" rx="7" ry="1.7" fill="${full}"/>
  <path d="M-4 -11l17 -7M-3 -10l17 -5" stroke="#8a5440" stroke-width="1.1"/>`;

export const platter = (food: readonly Colour[]): Drawing => `
  <ellipse cx="0" cy="-2" rx="17" ry="4" fill="#e8e4f2"/><ellipse cx="0" cy="-3" rx="14" ry="3" fill="#ffffff"/>
  ${Array.from({ length: 9 }, (_, i) => `<ellipse cx="${-9 + (i % 5) * 4.6 + (i > 4 ? 2 : 0)}" cy="${i > 4 ? -7.4 : -4.6}" rx="4.2" ry="2.4" fill="${food[i % food.length]}"/>`).join('')}`;

/** A dining chair from behind. */
export const chair = (colour: Colour): Drawing => `
  <ellipse cx="0" cy="0" rx="26" ry="4" fill="#1a1030" opacity=".3"/>
  <path d="M-22 -92h5v92h-5z M17 -92h5v92h-5z" fill="${darker(colour, 0.12)}"/>
  <path d="M-22 -94q22 -9 44 0v16q-22 -7 -44 0z" fill="${colour}"/><path d="M-22 -70q22 -6 44 0v7q-22 -6 -44 0z" fill="${lighter(colour, 0.1)}"/>
  <path d="M-25 -46h50v7h-50z" fill="${lighter(colour, 0.2)}"/><path d="M-20 -18h40v4h-40z" fill="${darker(colour, 0.25)}"/>`;

/** Tall, with notes and magnets on its door. */
export const fridge = (colour: Colour): Drawing => {
  const [definition, fill] = ramp(
    [
      [0, lighter(colour, 0.4)],
      [0.5, colour],
      [1, darker(colour, 0.16)],
    ],
    90,
  );
  return `${definition}<rect x="-34" y="-184" width="68" height="184" rx="5" fill="${fill}"/><path d="M-34 -118h68" stroke="${darker(colour, 0.4)}" stroke-width="2"/>
    <rect x="-28" y="-150" width="4" height="24" rx="2" fill="#f6f2ff"/><rect x="-28" y="-108" width="4" height="34" rx="2" fill="#f6f2ff"/>
    <rect x="-8" y="-162" width="18" height="14" fill="#ffe08a" transform="rotate(-5)"/><rect x="6" y="-100" width="16" height="20" fill="#ffffff" transform="rotate(4)"/>
    <circle cx="2" cy="-164" r="2.6" fill="#ff5a6a"/><circle cx="20" cy="-100" r="2.6" fill="#4fb8a8"/><path d="M-6 -92q5 -7 10 0q-1 5 -5 8q-4 -3 -5 -8z" fill="#ff7a7a"/>`;
};

/** Jars and bowls for an open shelf, `width` long. */
export const crockery = (width: number, seed: number): Drawing => {
  const roll = dice(seed);
  const colours = ['#f3e2c8', '#e98a74', '#7fb4b0', '#f2c268', '#8a8fc4'];
  let x = 8;
  let row = '';
  while (x < width - 6) {
    const colour = colours[Math.floor(roll() * 5)] as string;
    const high = 10 + roll() * 12;
    row +=
      roll() > 0.5
        ? `<path d="M${x - 8} -9h16q-1 9 -6 9h-4q-5 0 -6 -9z" fill="${colour}"/><path d="M${x - 8} -14h16q-1 6 -6 6h-4q-5 0 -6 -6z" fill="${lighter(colour, 0.2)}"/>`
        : `<rect x="${x - 6}" y="${-high}" width="12" height="${high}" rx="2.4" fill="${colour}"/><rect x="${x - 6.6}" y="${-high - 3}" width="13" height="4.4" rx="1" fill="#8a5440"/>`;
    x += 17 + roll() * 7;
  }
  return row;
};
