/** Where the balloons of this chapter point. */
import { spoken } from '#art/catalogue/bubbles';
import type { Catalogue } from '#art/picture';

const right = { tail: 'right' } as const;
const upRight = { tail: 'up-right' } as const;

export const voices: Catalogue = spoken('pack/chapter10/bg_3', {
  POP02: right,
  POP03: right,
  POP04: right,
  POP06: right,
  POP08: upRight,
  POP09: right,
  POP10: right,
  POP11: upRight,
  POP12: upRight,
  POP14: upRight,
  POP15: right,
  // Two speak, one after the other.
  POP16: { tail: 'none' },
  POP17: right,
  POP18: right,
  POP19: right,
});
