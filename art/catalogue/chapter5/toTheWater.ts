/** He introduces himself, to the wrong side of her. */
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { closeUp } from '#art/kit/people/person';
import { at, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

/**
 * Drawn around its own origin, from 470 above to 900 below. Placed at 590, 640 it therefore
 * reaches from 170 down to 1540 on the page.
 */
const dispenser = (): Drawing =>
  stack(
    `<path d="M-120 -120H120V900H-120z" fill="#eef4fa" ${pen(8)}/><path d="M70 -116H116V896H70z" fill="#c0cede"/>`,
    `<path d="M-84 -120Q-110 -150 -104 -220V-420Q-100 -470 -60 -470H60Q100 -470 104 -420V-220Q110 -150 84 -120z" fill="#8fd0f0" ${pen(8)}/><path d="M-104 -330H104V-220Q110 -150 84 -124H-84Q-110 -150 -104 -220z" fill="#5fb0e0"/><path d="M-74 -430V-180" stroke="#ffffff" stroke-width="15" stroke-linecap="round" stroke-opacity=".8"/>`,
    '<circle cx="-30" cy="-270" r="13" fill="#d4f0fc"/><circle cx="20" cy="-210" r="9" fill="#d4f0fc"/><circle cx="36" cy="-296" r="8" fill="#d4f0fc"/>',
    `<path d="M-84 -50H60V140H-84z" fill="#3a4468" ${pen(6)}/><path d="M-64 -50h34v52h-34z" fill="#e0503a" ${pen(5)}/><path d="M6 -50h34v52h-34z" fill="#4a8ad8" ${pen(5)}/>`,
  );

/**
 * Only look and mood depend on hasTurned. Place, head size and background are the same in both
 * states, which lets the second picture lie exactly over the first.
 */
const introduces = (hasTurned = false): Drawing =>
  stack(
    behind('trainingRoom', 7, { time: 'day', at: [900, 812] }),
    at(590, 640, dispenser()),
    closeUp('teoric', {
      wearing: 'club',
      at: [230, 400],
      head: 400,
      facing: 'right',
      look: hasTurned ? { yaw: -34, pitch: -4 } : { yaw: -64, pitch: 0 },
      eyes: 'ahead',
      mood: hasTurned
        ? { open: 0.9, smile: -0.1, brow: 0.5, frown: -0.6, blush: 1, gaze: [-0.5, 0.2] }
        : { open: 0.9, smile: 0.1, frown: 0.1, lean: 0, blush: 0.3 },
      light: 'day',
    }),
  );

/**
 * The cut for turns begins at 0, 160 and is 470 by 560, around the head at 230, 400. If he is
 * moved in introduces, this frame must move too.
 */
export const toTheWater = inFolder('pack/chapter5/bg_2/water', {
  introduces: whole(() => introduces()),
  turns: piece([0, 160, 470, 560], () => introduces(true)),
});
