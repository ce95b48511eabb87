/** Where the balloons of this chapter point. */
import { spoken } from '#art/catalogue/bubbles';
import type { Catalogue } from '#art/picture';

const right = { tail: 'right' } as const;
const upLeft = { tail: 'up-left' } as const;
const upRight = { tail: 'up-right' } as const;

export const voices: Catalogue = {
  ...spoken('pack/chapter8/bg_1', {
    POP_01: right,
    POP_03: right,
    POP_04: { tail: 'left', size: 36 },
    POP_07: right,
    POP_09: right,
    POP_10: right,
  }),
  ...spoken('pack/chapter8/bg_3', {
    pop02: upLeft,
    pop04: { tail: 'right', line: 5 },
    pop06: upRight,
    pop07: right,
    pop08: { tail: 'right', line: 6 },
    pop09: right,
    pop11: right,
    pop12: upLeft,
    pop13: right,
    pop14: right,
    pop15: { tail: 'up-right', line: 6 },
    pop16: upRight,
    pop17: { tail: 'none' },
    pop18: right,
    pop19: upLeft,
    pop20: { tail: 'none' },
    pop21: right,
    pop22: upLeft,
    pop23: upRight,
    pop24: upLeft,
  }),
};
