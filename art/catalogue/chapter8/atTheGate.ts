/** Episode 3: he stands before the gate of the camp, with a trainee's badge the wrong way round. */
import { backdrop } from '#art/catalogue/album/story/backdrop';
import { glow } from '#art/kit/light';
import { inFolder, piece, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import type { Pose as Look } from '#art/kit/people/head/space';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const sun = { rim: '#fff0c0', air: '#ffc890', strength: 0.16 };

/** The side that should be in front, upside down; on the other one somebody has written when he has to be home. */
const badge = (isTurned: boolean): Drawing =>
  stack(
    `<path d="M-104 -66H104V66H-104z" fill="${isTurned ? '#fffaf0' : '#5fb0d8'}" ${pen(6)}/><path d="M-24 -58h48v14h-48z" fill="#3a4a68"/>`,
    isTurned
      ? stack(words('白天外出', 0, 8, 40, '#1d5548'), words('零点前归位', 0, 50, 36, '#1d5548'))
      : at(
          0,
          16,
          stack('<path d="M-92 -34H92V34H-92z" fill="#ffffff"/>', words('学员 Varen', 0, 13, 36, '#34508c')),
          1,
          180,
        ),
  );

const bars = (): Drawing =>
  [-14, 150, 600, 764]
    .map(
      x =>
        `<path d="M${x - 15} -10h30V1640h-30z" fill="#3f5a6c" ${pen(5)}/><path d="M${x - 8} -10V1640" stroke="#a8d0dc" stroke-width="6"/>`,
    )
    .join('') +
  `<path d="M-10 1010H760V1050H-10z" fill="#3f5a6c" ${pen(5)}/><path d="M-10 1018H760" stroke="#a8d0dc" stroke-width="6"/>`;

interface State {
  mood?: Partial<Expression>;
  look?: Partial<Look>;
  /** She has turned the badge round, and holds it. */
  reads?: boolean;
}

const gate = ({ mood, look, reads = false }: State = {}): Drawing =>
  stack(
    backdrop('homeStreet', 'day', { soft: 6 }),
    glow(375, 360, 520, '#fff6d8', 0.8),
    closeUp('varen', {
      wearing: 'modern',
      at: [372, 370],
      head: 380,
      look: { yaw: -6, pitch: -4, tilt: 5, ...look },
      mood: { open: 0.85, brow: 0.3, smile: 0.7, wry: 0.5, lean: 0, ...mood },
      reach: [undefined, { to: [582, 838], hold: 'clasp', angle: -112 }],
      held: bars(),
      light: sun,
    }),
    '<path d="M300 588Q330 620 372 644Q420 620 448 588" fill="none" stroke="#e4504a" stroke-width="13"/>',
    at(372, 700, badge(reads), 1, reads ? -3 : 5),
    reads
      ? closeHand('lira', { hold: 'pinch', wrist: [580, 834], angle: -136, arm: 40, long: 190, light: sun })
      : '',
  );

const face = [190, 150, 370, 420] as const;

export const atTheGate = inFolder('pack/chapter8/bg_3/gate', {
  stands: whole(() => gate()),
  caught: piece(face, () =>
    gate({
      look: { yaw: 22, pitch: -8 },
      mood: { smile: 0, wry: 0, brow: 0.2, gaze: [0.8, 0.2], blush: 0.5 },
    }),
  ),
  soft: piece(face, () => gate({ mood: { smile: 0.5, wry: 0, open: 0.75, frown: -0.7, blush: 0.6 } })),
  worried: piece(face, () =>
    gate({ look: { pitch: -14 }, mood: { smile: -0.3, wry: 0, brow: 0.5, frown: -0.9, gaze: [0, 0.4] } }),
  ),
  back: piece([230, 610, 520, 660], () => gate({ reads: true })),
});
