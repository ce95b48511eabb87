/** A drink that nobody likes and everybody holds. */
import { pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

/** Round 0, 0, 130 high. */
export const zinpa = (): Drawing =>
  stack(
    `<path d="M-30 -62H30V54Q0 66 -30 54z" fill="#38b8a8" ${pen(4)}/><path d="M-30 -62H30L24 -78H-24z" fill="#e8f0f4" ${pen(4)}/><path d="M-30 -24H30V22H-30z" fill="#fff4c8"/>`,
    words('Zinpa', 0, 7, 20, '#c8304c'),
  );
