/** What a room full of players needs: screens, chairs, keyboards, and the players from behind. Drawn in centimetres. */
import { dice, glow, ramp } from '#art/kit/light';
import { type Colour, darker, lighter, mix } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

/** A battle seen from above: enough to tell a game from across the room. */
export const battle = (width: number, height: number, seed: number): Drawing => {
  const roll = dice(seed);
  const [sky, ground] = ramp(
    [
      [0, '#1d3b6b'],
      [0.55, '#2f6d6e'],
      [1, '#183252'],
    ],
    40,
  );
  const spells = Array.from({ length: 5 }, (_, index) => {
    const x = width * (0.15 + roll() * 0.7);
    const y = height * (0.2 + roll() * 0.55);
    return glow(x, y, width * (0.1 + roll() * 0.12), index % 2 ? '#ff9a4a' : '#7fe9ff', 0.95);
  }).join('');
  return `${sky}<rect width="${width}" height="${height}" fill="${ground}"/>
    <path d="M0 ${height * 0.9}L${width * 0.62} 0h${width * 0.2}L${width * 0.2} ${height}H0z" fill="#4f9a86" opacity=".55"/>
    ${spells}
    <rect x="${width * 0.32}" y="${height * 0.88}" width="${width * 0.36}" height="${height * 0.07}" rx="1" fill="#0e1830" opacity=".8"/>
    <rect x="${width * 0.34}" y="${height * 0.9}" width="${width * 0.22}" height="${height * 0.03}" fill="#ffcf6a"/>
    <rect x="${width * 0.84}" y="${height * 0.05}" width="${width * 0.12}" height="${width * 0.12}" fill="#0e1830" opacity=".7"/>`;
};

/** A screen on its foot, 64 wide; stands at 0, 0. */
export const screen = (picture: Drawing, rim: Colour = '#20203a'): Drawing => `
  <path d="M-11 0h22l-3 -3h-16z" fill="${rim}"/><rect x="-2.5" y="-14" width="5" height="13" fill="${darker(rim)}"/>
  <rect x="-33" y="-50" width="66" height="39" rx="2" fill="${rim}"/>
  <g transform="translate(-31 -48)">${picture}</g>
  <path d="M-31 -48h24l-18 35h-6z" fill="#fff" opacity=".08"/>`;

/** A player's chair from behind; its wheels stand at 0, 0. */
export const playersChair = (colour: Colour, shell: Colour = '#26233d'): Drawing => {
  const [definition, fill] = ramp(
    [
      [0, lighter(shell, 0.14)],
      [1, darker(shell, 0.35)],
    ],
    25,
  );
  return `${definition}
  <ellipse cx="0" cy="0" rx="34" ry="5" fill="#0b0920" opacity=".35"/>
  <path d="M-28 -3l26 -9v-26h4v26l26 9v4l-28 -8l-28 8z" fill="${darker(shell, 0.4)}"/>
  <path d="M-34 -62q-3 -2 -3 3v16q0 4 6 4h8v-24z M34 -62q3 -2 3 3v16q0 4 -6 4h-8v-24z" fill="${darker(shell, 0.3)}"/>
  <path d="M-25 -36q-3 -30 -4 -52q-1 -10 4 -22l4 -17q3 -9 12 -9h18q9 0 12 9l4 17q5 12 4 22q-1 22 -4 52q-25 6 -50 0z" fill="${fill}"/>
  <path d="M-25 -36q-3 -30 -4 -52q-1 -10 4 -22l6 1q-3 12 -2 22q1 22 4 53z M25 -36q3 -30 4 -52q1 -10 -4 -22l-6 1q3 12 2 22q-1 22 -4 53z" fill="${colour}"/>
  <path d="M-11 -119q0 -5 5 -5h12q5 0 5 5l-2 6h-18z" fill="${darker(shell, 0.5)}"/>
  <path d="M-9 -98h18l-3 30h-12z" fill="${mix(shell, colour, 0.25)}" opacity=".6"/>`;
};

/** Head and shoulders of somebody who plays, from behind: shows over the back of a chair. */
export const player = (hair: Colour, headset: Colour, shirt: Colour, long = false): Drawing => `
  <path d="M-33 -92q1 -22 21 -26h24q20 4 21 26v18h-66z" fill="${shirt}"/>
  <path d="M-7 -128h14v14h-14z" fill="#d99d85"/><path d="M-17 -141h34v8h-34z" fill="#e8b09a"/>
  ${long ? `<path d="M-17 -138q-6 20 -2 38q10 6 19 5t19 -5q4 -18 -2 -38z" fill="${darker(hair, 0.15)}"/>` : ''}
  <path d="M-17 -136q-3 -26 17 -28q20 2 17 28l-3 7l-4 -3l-3 8l-5 -4l-4 6l-4 -6l-4 3l-3 -7l-2 4z" fill="${hair}"/>
  <path d="M-13 -148q2 -12 13 -13q-6 5 -7 12q-1 9 -4 16q-3 -8 -2 -15z M4 -160q8 4 9 14l-3 14q0 -18 -6 -28z" fill="${lighter(hair, 0.28)}" opacity=".4"/>
  <path d="M-18 -142q0 -25 18 -25q18 0 18 25" fill="none" stroke="${headset}" stroke-width="2.8"/>
  <rect x="-22" y="-147" width="7" height="16" rx="3" fill="${headset}"/><rect x="15" y="-147" width="7" height="16" rx="3" fill="${darker(headset, 0.25)}"/>`;

/** A keyboard whose light changes from key to key, 44 wide, seen flat from the front. */
export const keyboard = (): Drawing =>
  `<rect x="-22" y="-2.6" width="44" height="2.6" rx="1" fill="#1c1b33"/>${[
    '#ff6fa8',
    '#ffb35c',
    '#7fe9c8',
    '#78b7ff',
    '#c08bff',
  ]
    .map((colour, index) => `<rect x="${-21 + index * 8.5}" y="-3.1" width="8" height="1" fill="${colour}"/>`)
    .join('')}`;
