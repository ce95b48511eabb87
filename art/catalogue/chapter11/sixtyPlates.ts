/** Episode 2, ten days ago: he sings to the plates, and she stands behind the door. */
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { person } from '#art/kit/people/person';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const steam = { rim: '#fff4d0', air: '#ffc890', strength: 0.16 };

const kitchen = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#ffe4b0', '#d89a7a'),
    distant(
      stack(
        '<path d="M-20 300H770V322H-20z M-20 560H770V582H-20z" fill="#a8685a"/>',
        [40, 130, 220, 640, 730].map(x => `<circle cx="${x}" cy="240" r="58" fill="#fffaf0"/>`).join(''),
        [90, 190, 690].map(x => `<path d="M${x - 40} 460h80v100h-80z" fill="#8fc0d0"/>`).join(''),
      ),
      5,
    ),
    glow(420, 220, 420, '#fff6d8', 0.8),
  );

/** Number two has lost a corner. */
const plate = (): Drawing =>
  stack(
    `<path d="M0 -126A126 126 0 1 1 -118 -44L-74 -62L-66 -106A126 126 0 0 1 0 -126z" fill="#fffdf6" ${pen(5, '#8a4a5a')}/>`,
    '<circle r="82" fill="#eef0f8"/><path d="M-62 30Q-50 66 -10 74" fill="none" stroke="#ffffff" stroke-width="10" stroke-linecap="round"/>',
  );

const pile = (x: number, count: number): Drawing =>
  Array.from(
    { length: count },
    (_, i) =>
      `<ellipse cx="${x + ((i * 7) % 3) * 5}" cy="${1270 - i * 24}" rx="128" ry="30" fill="${i % 2 ? '#fffdf6' : '#e8ecf8'}" ${pen(5, '#8a4a5a')}/>`,
  ).join('');

const sink = (): Drawing =>
  stack(
    surface(path('-20,1040! 770,1040! 770,1700! -20,1700!'), dyed('#a8b8cc'), { depth: 14 }),
    '<path d="M20 1070H730V1180H20z" fill="#5f9cc8"/><path d="M60 1110q40 -16 80 0t80 0M420 1140q40 -16 80 0t80 0" fill="none" stroke="#e4f6ff" stroke-width="8" stroke-linecap="round"/>',
    [90, 160, 330, 560, 640]
      .map(
        (x, i) =>
          `<circle cx="${x}" cy="${1080 + (i % 2) * 18}" r="${34 - (i % 3) * 8}" fill="#ffffff" fill-opacity=".85"/>`,
      )
      .join(''),
    pile(170, 9),
    pile(590, 5),
  );

/** The edge of the door that she doesn't open. */
const door = (): Drawing =>
  `<path d="M-10 -10H96L70 ${HEIGHT + 10}H-10z" fill="#4a3048" ${pen(7)}/><path d="M78 760h-34v46h34" fill="none" ${pen(12, '#e8b870')}/>`;

const washing = (mood: Partial<Expression> = {}): Drawing =>
  stack(
    kitchen(),
    lit(
      person('varen', {
        wearing: 'dishes',
        stance: 'standing',
        from: 14,
        at: [430, 2240],
        height: 2060,
        look: { yaw: -16, pitch: -16, tilt: 5 },
        mood: { gape: 0.5, smile: 0.5, lean: 0, open: 0.7, frown: -0.4, ...mood },
        reach: [
          { to: [262, 800], hold: 'take', angle: -40 },
          { to: [520, 800], hold: 'take', angle: -140 },
        ],
      }),
      steam,
      1,
    ),
    at(385, 790, plate(), 1.2),
    sink(),
    door(),
  );

export const sixtyPlates = inFolder('pack/chapter11/bg_2/plates', {
  sings: whole(() => washing()),
  hopes: piece([280, 200, 300, 300], () => washing({ gape: 0, smile: 0.9, open: 0.5, blush: 0.8 })),
});
