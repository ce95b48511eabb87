/** Teoric's sad ending, at the gate: each takes a breath, and each leaves the first word to the other. */

import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

export const afternoon = { rim: '#ffe8c0', air: '#9aa8d8', strength: 0.2 };

/** Where one says goodbye. */
export const hall = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#b8cce8', '#f0dcd0'),
    distant(
      stack(
        '<path d="M-20 560H770V1640H-20z" fill="#98a4c0"/>',
        '<path d="M90 400Q120 350 260 352H640Q700 356 740 420Q660 450 560 448H200Q110 446 90 400z" fill="#fffaf6"/><path d="M320 440L430 560H500L450 440z M600 360L680 210H740L710 370z" fill="#e8788c"/>',
        '<path d="M240 -20H262V640H240z M500 -20H522V640H500z M-20 96H770V112H-20z" fill="#6a78a4"/>',
      ),
      6,
    ),
    glow(380, 200, 340, '#fff4d8', 0.6),
    '<path d="M-20 1090H770V1640H-20z" fill="#c8bcd0"/><path d="M-20 1230H770M-20 1430H770M200 1090L140 1624M560 1090L620 1624" stroke="#a89cb8" stroke-width="6"/>',
  );

/** He holds it, and doesn't queue. */
const boardingPass = (): Drawing =>
  stack(
    at(
      370,
      1310,
      stack(
        surface(path('-210,-90! 210,-90! 210,90! -210,90!'), dyed('#fffaf4'), { depth: 8 }),
        '<path d="M-210 -90H210V-42H-210z" fill="#4f86c8"/><path d="M110 -42V90" stroke="#a8b0c8" stroke-width="5" stroke-dasharray="10 12"/>',
        words('登机牌', -84, -52, 40, '#fffaf4'),
        words('Teoric', -56, 30, 52, '#2a3566'),
        '<path d="M134 -20V70M146 -20V70M162 -20V70M170 -20V70M186 -20V70" stroke="#2a3566" stroke-width="7"/>',
      ),
      1,
      -5,
    ),
    closeHand('teoric', {
      wearing: 'private',
      hold: 'take',
      wrist: [690, 1440],
      angle: -150,
      arm: 40,
      long: 220,
      light: afternoon,
    }),
  );

interface Faces {
  hers?: Partial<Expression>;
  his?: Partial<Expression>;
}
const breath: Partial<Expression> = { gape: 0.3, teeth: 1, open: 1.05, frown: -0.9, brow: 0.5 };

const two = ({ hers, his }: Faces = {}): Drawing =>
  stack(
    hall(),
    closeUp('teoric', {
      wearing: 'private',
      at: [566, 376],
      head: 380,
      look: { yaw: 42, pitch: -2, tilt: -3 },
      eyes: 'ahead',
      mood: { open: 0.9, smile: -0.1, lean: 0, frown: -0.8, brow: 0.2, blush: 0.4, ...his },
      light: afternoon,
    }),
    closeUp('lira', {
      at: [180, 480],
      head: 366,
      facing: 'right',
      look: { yaw: -40, pitch: 6, tilt: 2 },
      eyes: 'ahead',
      mood: { open: 1, smile: -0.1, lean: 0, frown: -0.8, brow: 0.3, blush: 0.5, ...hers },
      light: afternoon,
    }),
    boardingPass(),
  );

const her = [20, 330, 330, 320] as const;

export const atTheGate = inFolder('pack/chapter11/bg_5/trq/gate', {
  wait: whole(() => two()),
  herBreath: piece(her, () => two({ hers: breath })),
  hisBreath: piece([390, 230, 350, 330], () => two({ his: breath })),
  smiles: piece(her, () => two({ hers: { smile: 0.6, open: 0.8, tears: 1, frown: -1 } })),
});
