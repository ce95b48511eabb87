/** Where the balloons of Varen's route point. */
import { spoken } from '#art/catalogue/bubbles';
import type { Catalogue } from '#art/picture';

const none = { tail: 'none' } as const;
const right = { tail: 'right' } as const;
const upLeft = { tail: 'up-left' } as const;
const upRight = { tail: 'up-right' } as const;

export const voices: Catalogue = spoken('pack/chapter11/bg_6', {
  POP01: right,
  POP03: right,
  POP04: upLeft,
  POP05: right,
  POP06: right,
  POP08: upRight,
  POP09: right,
  POP14: right,
  POP17: upLeft,
  POP19: upRight,
  POP20: upLeft,
  POP21: right,
  POP22: upLeft,
  POP24: right,
  POP25: upLeft,
  POP26: upLeft,
  // He tells what the pictures show.
  POP29: none,
  POP30: right,
  POP31: none,
  POP33: right,
  POP34: none,
  POP35: upRight,
  POP36: upLeft,
  POP37: right,
  POP38: right,
  POP39: none,
  POP41: none,
  POP42: right,
  POP43: right,
  POP44: right,
});
