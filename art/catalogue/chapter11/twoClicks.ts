/** Halden's route: forty minutes of nothing in particular, and far away a lamp that he says is broken. */

import { lamp } from '#art/catalogue/album/keepsakes';
import { FOOT, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { cat } from '#art/kit/people/cat';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import type { Light } from '#art/kit/people/light';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { mix, regrade } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

const night = { rim: '#a8c8ff', air: '#3c3c8c', strength: 0.34 };
const lamplight = { rim: '#ffd890', air: '#7a4a70', strength: 0.3 };

/** More lights than at home, and none of them blinks. */
const offices = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#1c2258', '#2c2c6c'),
    distant(
      stack(
        '<path d="M60 -20H720V900H60z" fill="#232a68"/>',
        Array.from({ length: 11 }, (_, row) =>
          Array.from({ length: 7 }, (_, i) =>
            (row * 5 + i * 3) % 4 === 0
              ? ''
              : `<path d="M${86 + i * 90} ${10 + row * 84}h62v50h-62z" fill="${(row + i) % 3 ? '#8fc0f0' : '#c8e4ff'}" fill-opacity=".75"/>`,
          ).join(''),
        ).join(''),
      ),
      4,
    ),
  );

/** Two thousand kilometres from there. */
const hisLamp = (isLit: boolean): Drawing =>
  stack(
    at(0, 1100, flood(WIDTH, HEIGHT - 1100, isLit ? '#8a5a60' : '#20204c', isLit ? '#5a3858' : '#14143a')),
    '<path d="M-20 1094H770V1108H-20z" fill="#0e0e2c"/>',
    surface(path('-20,1500! 770,1500! 770,1624! -20,1624!'), dyed(isLit ? '#c88a64' : '#3a3460'), {
      depth: 12,
    }),
    isLit
      ? at(380, 1350, lamp(), 0.95)
      : regrade(at(380, 1350, lamp(false), 0.95), colour => mix(colour, '#1c1c50', 0.72)),
    `<path d="M450 1500Q540 1540 556 1450" fill="none" ${pen(8, '#2c1c3c')}/>`,
    at(
      552,
      1414,
      `<rect x="-15" y="-42" width="30" height="84" rx="13" fill="#f4e6d4" ${pen(5, '#2c1c3c')}/>`,
      1,
      8,
    ),
    closeHand('halden', {
      wearing: 'private',
      hold: 'pinch',
      wrist: [690, 1430],
      angle: 160,
      arm: -20,
      long: 190,
      light: isLit ? lamplight : night,
      left: true,
    }),
  );

export const listening = (light: Light, hers: Partial<Expression> = {}, hasRung = true): Drawing =>
  closeUp('lira', {
    from: 24,
    reach: hasRung ? [undefined, { to: [528, 560], hold: 'phone', angle: -112 }] : [],
    at: [330, 420],
    head: 420,
    look: { yaw: 14, pitch: -2, tilt: 9 },
    mood: {
      open: 0.85,
      smile: 0.4,
      lean: 0,
      frown: -0.5,
      brow: 0.3,
      blush: 0.5,
      gaze: [0.5, 0.4],
      ...hers,
    },
    light,
    bottom: 1100,
  });

interface Call {
  hers?: Partial<Expression>;
  isLit?: boolean;
  hasRung?: boolean;
}

const calls = ({ hers, isLit = true, hasRung = true }: Call = {}): Drawing =>
  stack(
    offices(),
    listening(night, hers, hasRung),
    regrade(at(110, 900, cat(), 0.9), colour => mix(colour, '#2c2c78', 0.3)),
    hisLamp(isLit),
  );

export const twoClicks = inFolder('pack/chapter11/bg_7/call', {
  calls: whole(() => calls()),
  off: piece(FOOT, () => calls({ isLit: false })),
  lit: piece(FOOT, () => calls()),
  quiet: piece([0, 170, 750, 970], () => calls({ hasRung: false })),
  listens: piece([150, 300, 360, 350], () => calls({ hers: { open: 0, smile: 0.6 } })),
});
