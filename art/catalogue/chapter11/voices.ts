/** Where the balloons of the common episodes point. */
import { spoken } from '#art/catalogue/bubbles';
import type { Catalogue } from '#art/picture';

const left = { tail: 'left' } as const;
const right = { tail: 'right' } as const;
const upRight = { tail: 'up-right' } as const;

export const voices: Catalogue = {
  ...spoken('pack/chapter11/bg_1', { pop01: left, pop02: right, pop04: left, pop05: { tail: 'none' } }),
  ...spoken('pack/chapter11/bg_3', { pop01: right, pop02: upRight }),
  ...spoken('pack/chapter11/bg_3/xuan1', {
    pop00: right,
    pop01: right,
    pop02: right,
    pop03: upRight,
    pop04: right,
    pop05: right,
    pop06: right,
    pop08: upRight,
    pop09: upRight,
  }),
  ...spoken('pack/chapter11/bg_3/xuan2', {
    pop01: right,
    pop02: right,
    pop03: right,
    pop04: right,
    pop05: right,
    pop06: upRight,
    pop07: left,
    pop08: right,
    pop09: upRight,
  }),
};
