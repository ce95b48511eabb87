/** Where the balloons of this chapter point. */
import { spoken } from '#art/catalogue/bubbles';
import type { Catalogue } from '#art/picture';

const right = { tail: 'right' } as const;
const upRight = { tail: 'up-right' } as const;
const upLeft = { tail: 'up-left' } as const;

export const voices: Catalogue = spoken('pack/chapter7/bg_2', {
  POP01: right,
  POP05: upLeft,
  POP06: upRight,
  POP08: right,
  POP12: right,
  POP11: upRight,
});
