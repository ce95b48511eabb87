/** Two of them come in one packet: Mirela's hangs on her bags, Lira's lies in a drawer. */
import { pen } from '#art/kit/shapes';
import type { Colour } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

/** Hangs on its thread, its middle on 0, 0. */
export const starCharm = (colour: Colour = '#ffd24a'): Drawing =>
  `<path d="M0 -150V-44" stroke="#fff0d0" stroke-width="7"/><path d="M0 -52L15 -17L53 -15L23 9L33 46L0 26L-33 46L-23 9L-53 -15L-15 -17z" fill="${colour}" ${pen(6)}/><circle cx="-9" cy="-3" r="5" fill="#20142e"/><circle cx="11" cy="-3" r="5" fill="#20142e"/><path d="M-6 12q7 7 14 0" fill="none" ${pen(4)}/>`;

/** Old, and kept all the same. */
export const OLD_STAR = '#e8b84a';
