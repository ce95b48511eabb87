/** Where the balloons of this chapter point. */
import { spoken } from '#art/catalogue/bubbles';
import type { Catalogue } from '#art/picture';

const left = { tail: 'left' } as const;
const right = { tail: 'right' } as const;
const upLeft = { tail: 'up-left' } as const;
const upRight = { tail: 'up-right' } as const;

export const voices: Catalogue = {
  ...spoken('pack/chapter9/bg_1', {
    pop01: upLeft,
    pop02: right,
    pop04: right,
    pop06: upRight,
    pop08: upRight,
  }),
  ...spoken('pack/chapter9/bg_4', {
    pop02: right,
    pop03: left,
    pop07: upRight,
    pop09: right,
    pop10: upRight,
    pop12: upRight,
    pop13: upLeft,
    pop15: right,
    pop17: upRight,
  }),
};
