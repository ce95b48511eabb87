/** Who fights in the match, as the game shows them: with a name and a bar over each head. */
import { flame } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { type Ask, heightOf, person } from '#art/kit/people/person';
import { scenery } from '#art/kit/places/place';
import { at, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

export const street = scenery('gameCity', 'night');

/** Blue is ours, red is theirs. The middle of the bar is at 0, 0. */
export const tag = (name: string, health: number, colour = '#ff5a4a'): Drawing =>
  `<rect x="-92" y="-12" width="184" height="24" rx="8" fill="#0d0c26" stroke="#ffffff" stroke-width="3"/><rect x="-86" y="-6" width="${172 * health}" height="12" rx="4" fill="${colour}"/>${words(name, 0, -24, 34, '#ffffff', 'stroke="#0d0c26" stroke-width="8" paint-order="stroke"')}`;

/** With whose name each of their heroes goes into the fight. */
const players = {
  boulder: '牙签一号',
  archer: '牙签二号',
  thunder: '牙签三号',
  lightning: '牙签四号',
  fairy: '大爷',
} as const;
export type Foe = keyof typeof players;

export const foe = (name: Foe, { metre = 260, ...ask }: Ask, health = 1): Drawing => {
  const [x, y] = ask.at;
  const above = y - heightOf(name, metre) - metre * 0.1;
  return (
    person(name, { light: 'night', metre, ...ask }) + at(x, above, tag(players[name], health), metre / 330)
  );
};

export const varen = (ask: Ask): Drawing => person('varen', { wearing: 'game', light: 'night', ...ask });

/** W: a light that waits for him. It stands on 0, 0 and is 150 high. Without a flame it is out. */
export const lamp = (height = 62): Drawing => {
  const glass = height > 0 ? '#ffe9a8' : '#5a5478';
  return `${height > 0 ? glow(0, -70, 70 + height * 3, '#ffcf70', 0.9) : ''}<path d="M-44 0h88l-10 -14h-68z" fill="#5a3a2c"/><path d="M-36 -14h72l8 -84h-88z" fill="${glass}" stroke="#5a3a2c" stroke-width="7" stroke-linejoin="round"/><path d="M-50 -98L-22 -130H22L50 -98z" fill="#c8452c" stroke="#5a3a2c" stroke-width="7" stroke-linejoin="round"/><path d="M-12 -130q12 -26 24 0" fill="none" stroke="#5a3a2c" stroke-width="7"/>${height > 0 ? at(0, -18, flame(height)) : ''}`;
};
