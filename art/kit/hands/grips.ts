/** Hands that fill a panel, seen by their owner: the wrist at 0, 0, fingers up, the sleeve from below. */
import type { HoldName } from '#art/kit/people/body/hand';
import { dyed } from '#art/kit/people/draw/fabrics';
import { closeHand } from '#art/kit/people/shots';
import type { Drawing } from '#art/picture';

const grips = {
  keys: 'typing',
  mouse: 'mouse',
  pinch: 'pinch',
  open: 'open',
  fist: 'fist',
  rest: 'rest',
} satisfies Record<string, HoldName>;

export const handInSleeve = (grip: keyof typeof grips, sleeve: string): Drawing =>
  closeHand('lira', { hold: grips[grip], wrist: [0, 20], angle: -90, long: 265, cloth: dyed(sleeve) });
