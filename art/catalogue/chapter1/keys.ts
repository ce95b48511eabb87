/** The hands that everybody in this story is looking for. */
import { glow } from '#art/kit/light';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, stack } from '#art/kit/shapes';
import { keyboard, mouse } from '#art/kit/things/desk';
import type { Drawing } from '#art/picture';

/** Her own view of the keyboard; 708 wide, 640 high. */
export const atTheKeys = (): Drawing =>
  stack(
    flood(708, 640, '#5f57a0', '#322c5c'),
    '<rect x="520" y="70" width="330" height="470" rx="22" fill="#2a2550"/>',
    at(216, 60, keyboard(312, 270, 320, true)),
    at(622, 262, mouse(), 1.6),
    closeHand('lira', { hold: 'typing', wrist: [170, 440], angle: -84, long: 270, light: 'screen' }),
    closeHand('lira', { hold: 'mouse', wrist: [636, 470], angle: -98, long: 250, light: 'screen' }),
    glow(354, -40, 560, '#7fd8ff', 0.5),
  );
