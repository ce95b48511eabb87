/** The manager's office has one chair for visitors, and she has been quicker. */
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { at, pen, stack } from '#art/kit/shapes';
import { chairBack } from '#art/kit/things/desk';
import { mug } from '#art/kit/things/table';
import type { Drawing } from '#art/picture';

interface Moment {
  hers?: Partial<Expression>;
  /** Her hand says something else than her face. */
  trembles?: boolean;
}

const drops = (): Drawing =>
  [
    [-104, -70, -24],
    [-92, 10, -8],
    [128, -40, 16],
  ]
    .map(([x = 0, y = 0, turn]) =>
      at(x, y, `<path d="M0 -20Q16 6 0 14Q-16 6 0 -20z" fill="#8a5a3c" ${pen(4)}/>`, 1, turn),
    )
    .join('');

const sits = ({ hers, trembles = false }: Moment = {}): Drawing =>
  stack(
    behind('office', 6, { time: 'day', at: [1275, 812] }),
    at(400, 520, chairBack('#c8a888', '#5a4a5c'), 1.25),
    closeUp('mirela', {
      stance: 'armchair',
      at: [400, 380],
      head: 390,
      look: { yaw: 14, pitch: 2, tilt: 6 },
      mood: { open: 0.7, squint: 0.5, smile: 0.9, lean: 0.4, brow: 0.3, wry: 0.4, ...hers },
      reach: [
        { to: [344, 810], hold: 'cup', angle: -20 },
        { to: [470, 1130], hold: 'rest', angle: 150 },
      ],
      held: at(330, 800, mug(62, '#f2c14e'), 1, trembles ? -9 : 0),
      light: 'day',
    }),
    trembles ? at(330, 800, drops()) : '',
    trembles
      ? '<path d="M226 700q-22 22 0 44M200 690q-30 34 0 70M434 690q22 22 0 44M460 680q30 34 0 70" fill="none" stroke="#ffffff" stroke-width="8" stroke-linecap="round"/>'
      : '',
  );

const face = [230, 290, 330, 290] as const;

export const oneChair = inFolder('pack/chapter6/bg_1/chair', {
  sits: whole(() => sits()),
  sweet: piece(face, () =>
    sits({ hers: { open: 0.3, smile: 1, lean: 0, squint: 0.8, gape: 0.2, teeth: 1 } }),
  ),
  trembles: piece([150, 560, 400, 330], () => sits({ trembles: true })),
  worried: piece(face, () =>
    sits({ hers: { open: 1.1, smile: -0.3, lean: 0, squint: 0, brow: 0.8, frown: -0.7 } }),
  ),
});
