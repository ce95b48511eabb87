/** Teoric's route, the final: he sits where nobody has ever sat, and says four words that nobody hears. */

import { familySeat, rail } from '#art/catalogue/album/keepsakes';
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { audience } from '#art/kit/people/audience';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { at, dim, flood, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const watches = (his: Partial<Expression> = {}): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#1c1640', '#2a2258'),
    distant(
      audience(
        WIDTH,
        [
          [210, 0.7, 7],
          [380, 0.84, 6],
          [560, 1, 5],
        ],
        'wow',
      ),
      4,
    ),
    dim(WIDTH, HEIGHT, 0.42, '#140e34'),
    glow(260, 460, 460, '#ffe0a0', 0.7),
    at(250, 560, familySeat('Teoric'), 1.75),
    at(584, 620, familySeat('Teoric'), 1.4),
    closeUp('teoric', {
      wearing: 'private',
      at: [250, 440],
      head: 340,
      look: { yaw: -16, pitch: 6, tilt: -3 },
      mood: { open: 1, smile: 0.4, lean: 0, frown: -0.4, brow: 0.3, blush: 0.5, ...his },
      light: 'stage',
      bottom: 1100,
    }),
    rail(WIDTH, 1010),
  );

export const firstRow = inFolder('pack/chapter11/bg_8/seat', {
  watches: whole(() => watches()),
  says: piece([100, 270, 310, 370], () => watches({ smile: 0.7, gape: 0.45, blush: 0.8 })),
});
