/** Episode 3: forty-two pages in his own hand. Somebody has to lie down for a moment. */

import { inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { wornKeys } from './wornKeys';

const grid = Array.from({ length: 12 }, (_, i) => -600 + i * 240);

/** The canteen's floor from above, and what she lies on. */
const below = (): Drawing =>
  stack(
    at(-700, -700, flood(2200, 3000, '#f0d8b8', '#d8b498')),
    `<path d="${grid.map(along => `M${along} -700V2300M-700 ${along}H1500`).join('')}" stroke="#b88a78" stroke-width="5" stroke-opacity=".5"/>`,
    distant('<path d="M150 -700H700V2300H150z" fill="#5a3048" fill-opacity=".5"/>', 14),
    [92, 276, 460]
      .map(
        x =>
          `<path d="M${x} -700h178v3000h-178z" fill="#d89058" ${pen(6)}/><path d="M${x + 18} -700v3000" stroke="#f0b880" stroke-width="10"/>`,
      )
      .join(''),
  );

/** All forty-two pages of it, and the first keyboard. */
const gifts = (): Drawing =>
  stack(
    surface(path('-150,-100! 150,-100! 150,100! -150,100!'), dyed('#f4e8d0'), { depth: 12 }),
    '<path d="M-124 -100V100" stroke="#c8403a" stroke-width="7" stroke-dasharray="18 12"/>',
    words('训练计划', 14, -10, 56, '#4a5a9c'),
    words('42页', 14, 60, 44, '#c8403a'),
  );

const bench = (mood?: Partial<Expression>): Drawing =>
  stack(
    `<g transform="rotate(-32 375 560)">${stack(
      below(),
      closeUp('dorin', {
        at: [330, 290],
        head: 330,
        look: { yaw: 4, pitch: 6, tilt: -7 },
        mood: { open: 0, smile: 1, brow: 0.4, blush: 1, lean: 0, ...mood },
        reach: [
          { to: [262, 880], hold: 'rest', angle: -20 },
          { to: [420, 850], hold: 'rest', angle: 205 },
        ],
        light: 'day',
        bottom: 1900,
      }),
    )}</g>`,
    at(190, 1320, gifts(), 1, -12),
  );

export const onTheBench = inFolder('pack/chapter8/bg_3/bench', {
  lies: whole(() => bench()),
  happy: piece([60, 120, 400, 440], () => bench({ open: 0.9, gape: 0.8, teeth: 1, wide: 1 })),
  worn: whole(() => wornKeys()),
  taped: piece([380, 590, 370, 150], () => wornKeys(true)),
});
