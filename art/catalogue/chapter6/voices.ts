/** Where the balloons of this chapter point. */
import { spoken } from '#art/catalogue/bubbles';
import type { Catalogue } from '#art/picture';

const right = { tail: 'right' } as const;
const upRight = { tail: 'up-right' } as const;
const upLeft = { tail: 'up-left' } as const;

export const voices: Catalogue = {
  ...spoken('pack/chapter6/bg_1', {
    POP01: upLeft,
    POP04: right,
    POP05: upLeft,
    POP06: right,
    POP07: upRight,
    POP08: right,
    POP09: right,
    POP17: right,
    POP24: upRight,
    POP25: right,
    POP26: upLeft,
    POP27: right,
    POP28: upRight,
    POP30: upLeft,
  }),
  ...spoken('pack/chapter6/bg_2', {
    POP02: upRight,
    POP03: right,
    POP06: right,
    POP07: right,
    POP11: right,
    POP14: { tail: 'left' },
    POP15: right,
  }),
  ...spoken('pack/chapter6/bg_3', {
    pop01: right,
    pop02: upLeft,
    pop03: upRight,
    pop04: right,
    pop05: right,
    pop06: upRight,
    pop07: right,
    pop08: upLeft,
  }),
};
