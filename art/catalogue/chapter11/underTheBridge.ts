/** Teoric's best ending, on the way to a verdict: a sentence fell into the river in summer, and lies there still. */

import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { at, flood, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

/** It is going to rain. */
const october = { rim: '#ffe8cc', air: '#8a94c8', strength: 0.2 };

const town = (): Drawing =>
  stack(
    flood(WIDTH, 900, '#8f9cc8', '#f0c8b0'),
    distant(
      '<path d="M-20 470h90v-130h70v70h80v-160h60v220h110v-90h90v-60h80v150h90v-210h60v210h120V900H-20z" fill="#8a86b4"/><path d="M-20 640h140v-70h160v70h480V900H-20z" fill="#74709c"/>',
      6,
    ),
    glow(560, 220, 320, '#ffe8c8', 0.6),
  );

/** Twelve signs that nobody can read yet. */
const sunk = (): Drawing =>
  stack(
    '<path d="M-270 -104Q-270 -150 -220 -150H230Q276 -150 276 -100V50Q276 98 226 98H-90L-176 176L-160 98H-220Q-270 98 -270 50z" fill="#d8ecff" fill-opacity=".3" stroke="#d8ecff" stroke-width="9"/>',
    Array.from({ length: 12 }, (_, i) => {
      const [x, y] = [-196 + (i % 6) * 78, -52 + Math.floor(i / 6) * 96];
      return `<path d="M${x - 24} ${y}q12 -22 24 0t24 0" fill="none" stroke="#d8ecff" stroke-width="11" stroke-linecap="round"/>`;
    }).join(''),
  );

const water = (): Drawing =>
  stack(
    at(0, 1140, flood(WIDTH, HEIGHT - 1140, '#5a76a8', '#2c4478')),
    Array.from({ length: 13 }, (_, i) => {
      const [x, y, long] = [((i * 211) % 640) - 30, 1180 + i * 34, 120 + ((i * 57) % 130)];
      return `<path d="M${x} ${y}q${long / 4} -12 ${long / 2} 0t${long / 2} 0" fill="none" stroke="#a8c8ec" stroke-width="5" stroke-linecap="round" stroke-opacity=".6"/>`;
    }).join(''),
    `<g opacity=".6">${at(372, 1370, sunk(), 1, -4)}</g>`,
    '<path d="M40 1270q90 -16 180 0t180 0t180 0t160 0M-10 1366q100 -14 200 0t200 0t200 0t180 0" fill="none" stroke="#4a669c" stroke-width="15"/>',
  );

const rail = (): Drawing =>
  stack(
    [60, 230, 400, 570, 740].map(x => `<path d="M${x - 16} 820h32V1150h-32z" fill="#9a6a58"/>`).join(''),
    surface(path('-30,770! 780,770! 780,846! -30,846!'), dyed('#c88a68'), { depth: 14 }),
    surface(path('-30,1120! 780,1120! 780,1160! -30,1160!'), dyed('#b07860'), { depth: 10 }),
  );

interface Faces {
  hers?: Partial<Expression>;
  his?: Partial<Expression>;
  /** She looks at him instead of at the river. */
  asks?: boolean;
}

const onTheBridge = ({ hers, his, asks = false }: Faces = {}): Drawing =>
  stack(
    town(),
    closeUp('teoric', {
      wearing: 'private',
      at: [546, 390],
      head: 380,
      look: { yaw: 12, pitch: -12, tilt: -4 },
      mood: { open: 0.7, smile: 0, lean: 0, frown: -0.7, brow: 0.2, blush: 0.5, gaze: [-0.1, 1], ...his },
      light: october,
      bottom: 1150,
    }),
    closeUp('lira', {
      at: [196, 470],
      head: 370,
      facing: 'right',
      look: asks ? { yaw: -36, pitch: 4, tilt: 4 } : { yaw: -10, pitch: -12, tilt: 5 },
      eyes: asks ? 'ahead' : 'reader',
      mood: {
        open: 0.8,
        smile: 0.2,
        lean: 0,
        frown: -0.4,
        brow: 0.3,
        blush: 0.5,
        gaze: asks ? [0, 0] : [0.1, 1],
        ...hers,
      },
      light: october,
      bottom: 1150,
    }),
    water(),
    rail(),
  );

const her = [10, 250, 356, 410] as const;

export const underTheBridge = inFolder('pack/chapter11/bg_5/trq/bridge', {
  stops: whole(() => onTheBridge()),
  asks: piece(her, () => onTheBridge({ asks: true })),
  never: piece(her, () =>
    onTheBridge({ asks: true, hers: { open: 1.25, gape: 0.4, smile: -0.3, brow: 0.8 } }),
  ),
  aside: piece([390, 280, 330, 300], () => onTheBridge({ his: { gaze: [1, 0.3], open: 0.85, blush: 0.9 } })),
});
