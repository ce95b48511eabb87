/** Halden's route, the morning of the final: he borrows a shoulder, first with half of his weight. */

import { thermos } from '#art/catalogue/album/keepsakes';
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

export const sunrise = { rim: '#fff0c0', air: '#ffc890', strength: 0.18, left: true };

/** Only old people are up, and they move as if there were no final tonight. */
export const park = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#cfe8d8', '#8fc09a'),
    distant(
      stack(
        '<path d="M-20 430Q180 380 400 430T770 410V900H-20z" fill="#9fcf98"/>',
        [60, 300, 660]
          .map(
            (x, i) =>
              `<path d="M${x - 14} 440V${180 + i * 20}h28V440z" fill="#8a6a5a"/><ellipse cx="${x}" cy="${130 + i * 20}" rx="${130 + i * 14}" ry="110" fill="${i % 2 ? '#74b07c' : '#84bc84'}"/>`,
          )
          .join(''),
        person('grandpa', { stance: 'waving', at: [470, 520], height: 210 }),
      ),
      4,
    ),
    glow(110, 120, 340, '#fff4c8', 0.8),
  );

export const bench = (): Drawing =>
  stack(
    surface(path('-30,720! 780,720! 780,800! -30,800!'), dyed('#b87a50'), { depth: 12 }),
    surface(path('-30,850! 780,850! 780,930! -30,930!'), dyed('#b87a50'), { depth: 12 }),
  );

interface Faces {
  his?: Partial<Expression>;
  hers?: Partial<Expression>;
  /** Both halves of his weight. */
  rests?: boolean;
}

export const both = ({ his, hers, rests = false }: Faces = {}): Drawing =>
  stack(
    closeUp('lira', {
      at: [196, 380],
      head: 400,
      facing: 'right',
      look: { yaw: -16, pitch: -6, tilt: 9 },
      mood: {
        open: 0.85,
        smile: 0.3,
        lean: 0,
        frown: -0.7,
        brow: 0.3,
        blush: 0.7,
        gaze: [0.6, 0.6],
        ...hers,
      },
      light: sunrise,
    }),
    at(
      530,
      rests ? 592 : 520,
      closeUp('halden', {
        wearing: 'private',
        at: [0, 0],
        head: 400,
        look: { yaw: 10, pitch: -6, tilt: rests ? -12 : -4 },
        mood: { open: 0.5, smile: 0.2, lean: 0, frown: -0.5, brow: 0.2, blush: 0.7, ...his },
        light: sunrise,
      }),
      1,
      rests ? -30 : -12,
    ),
  );

const lean = (faces: Faces = {}): Drawing =>
  stack(
    park(),
    bench(),
    both(faces),
    at(400, 1330, thermos(), 0.9, -4),
    closeHand('halden', {
      wearing: 'private',
      hold: 'take',
      wrist: [560, 1430],
      angle: -150,
      arm: 40,
      long: 200,
      light: sunrise,
    }),
  );

export const onHerShoulder = inFolder('pack/chapter11/bg_7/shoulder', {
  half: whole(() => lean()),
  // Once his card has been closed, no words cover the seam: it has to fit him asleep.
  whole: piece([200, 200, 550, 1424], () => lean({ rests: true, his: { open: 0.3 } })),
  sleeps: piece([340, 400, 400, 400], () => lean({ rests: true, his: { open: 0, smile: 0.3 } })),
});
