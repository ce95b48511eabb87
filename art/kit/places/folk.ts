/** People from the cast who belong to a place, in its centimetres. */
import { type Acting, heightOf, type PersonName, person } from '#art/kit/people/person';
import { type Colour, lighter } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

const METRE = 236;

/** The feet at 0, 0. */
export const folk = (name: PersonName, acting: Acting = {}): Drawing =>
  // places are shown up to three times as large
  `<g transform="scale(.4)">${person(name, { ...acting, at: [0, 0], metre: METRE, furniture: false })}</g>`;

/** Somebody who walks away in the rain. */
export const underUmbrella = (name: PersonName, cloth: Colour): Drawing => `
  <ellipse cx="0" cy="0" rx="30" ry="4" fill="#0d0a24" fill-opacity=".35"/>
  ${folk(name, { seen: 'back', reach: [undefined, { to: [24, -300], hold: 'fist', angle: -80 }] })}
  <g transform="translate(8 ${(150 - heightOf(name, METRE * 0.4)).toFixed(0)})"><path d="M-1.2 -148h2.4v26h-2.4z" fill="#2a2040"/><path d="M-62 -146q6 -42 62 -46q56 4 62 46q-12 -9 -21 0q-10 -9 -20 0q-11 -9 -21 0q-10 -9 -21 0q-10 -9 -20 0q-9 -9 -21 0z" fill="${cloth}"/>
  <path d="M0 -192q-20 12 -21 46q10 -9 21 0z M0 -192q40 8 41 46q9 -9 21 0q-6 -42 -62 -46z" fill="${lighter(cloth, 0.25)}" fill-opacity=".8"/><path d="M-1.4 -202h2.8v12h-2.8z" fill="#2a2040"/></g>`;
