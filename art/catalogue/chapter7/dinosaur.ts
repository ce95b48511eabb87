/** The cake for children's day: cream, green sugar and a flag. Its foot is at 0, 0; it looks to the right, or to the left. */
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path, stroke } from '#art/kit/people/draw/geometry';
import { at, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const green = dyed('#5fbf6c');
const belly = dyed('#d4f0a8');
const orange = dyed('#ff9a3c');
const cream = dyed('#fff6ec');

/** The words are never mirrored. */
export const dinosaur = (way: 1 | -1 = 1): Drawing =>
  stack(
    `<g transform="scale(${way} 1)">`,
    '<ellipse cx="10" cy="2" rx="230" ry="24" fill="#3a1a38" fill-opacity=".3"/>',
    surface(path('-206,-8 -190,-34 0,-44 196,-34 214,-8 190,10 0,18 -184,10'), cream, { depth: 10 }),
    [
      [-92, -318, -24],
      [-112, -250, -10],
      [-118, -178, 0],
      [-124, -108, 6],
    ]
      .map(([x = 0, y = 0, turn = 0]) =>
        at(x, y, surface(path('-44,10! 10,-32 16,32'), orange, { depth: 7 }), 1, turn),
      )
      .join(''),
    surface(path('-70,-30 -150,-36 -206,-80 -226,-138 -196,-120 -160,-96 -96,-110'), green, { depth: 12 }),
    surface(
      path(
        '-74,-20 -108,-120 -92,-230 -88,-330 -40,-388 40,-392 108,-356 122,-312 96,-284 52,-274 74,-180 84,-90 64,-20',
      ),
      green,
      { depth: 24, folds: [[path('-40,-250 -20,-244 6,-250'), 6]] },
    ),
    surface(path('6,-246 52,-232 66,-150 58,-50 10,-28 -34,-60 -40,-150 -24,-220'), belly, {
      depth: 12,
      edge: [],
    }),
    surface(path('-70,-26 -64,-52 -10,-56 10,-30 0,-10 -60,-8'), green, { depth: 8 }),
    surface(path('26,-26 32,-50 80,-52 98,-28 88,-10 34,-8'), green, { depth: 8 }),
    surface(path('50,-190 92,-180 124,-196 130,-176 96,-152 52,-158'), green, { depth: 7 }),
    '<circle cx="42" cy="-338" r="20" fill="#ffffff"/><circle cx="48" cy="-336" r="12" fill="#2a1836"/><circle cx="52" cy="-342" r="4.5" fill="#ffffff"/><ellipse cx="8" cy="-300" rx="17" ry="11" fill="#ff9aa0" fill-opacity=".8"/><circle cx="102" cy="-340" r="4" fill="#2c5a38"/>',
    stroke(path('50,-302 84,-296 112,-308'), 6, '#2c5a38', 0.5, 0.8),
    '</g>',
    `<path d="M${way * 122} -160V-330" stroke="#a8643a" stroke-width="10" stroke-linecap="round"/>`,
    at(
      way * 222,
      -286,
      `<path d="M-104 -44H104L80 0L104 44H-104z" fill="#fffaf0" stroke="#5a2c40" stroke-width="5" stroke-linejoin="round"${way < 0 ? ' transform="scale(-1 1)"' : ''}/>${words('儿童节快乐', way * -8, 15, 36, '#e4503a')}`,
      1,
      way * 6,
    ),
  );
