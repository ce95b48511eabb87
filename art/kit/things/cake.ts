/** The last slice, with its little flag: it was never for sale. Its plate's middle is at 0, 0. */
import { type Fabric, surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const sponge: Fabric = dyed('#f4c878');

export const keptSlice = (): Drawing =>
  stack(
    '<ellipse cx="4" cy="14" rx="116" ry="20" fill="#3a1428" fill-opacity=".5"/><ellipse rx="112" ry="22" fill="#fffaf4" stroke="#8a4a5a" stroke-width="2.5"/><ellipse cy="-2" rx="84" ry="14" fill="#ecd6d8"/>',
    surface(path('-74,-74! 68,-98! 80,-12! -62,6!'), sponge, { depth: 12 }),
    surface(path('-71,-50! 71,-72! 74,-54! -68,-30!'), dyed('#f0606a'), { depth: 4, edge: [] }),
    surface(
      path(
        '-80,-92 -46,-124 14,-134 68,-116 72,-86 54,-72 40,-90 24,-64 6,-82 -12,-58 -30,-78 -52,-54 -76,-70',
      ),
      fabrics.rubber,
      { depth: 9 },
    ),
    surface(path('-26,-120 -34,-146 -8,-156 18,-148 12,-120 -6,-106'), dyed('#e83a3a'), { depth: 7 }),
    '<g fill="#ffe08a"><circle cx="-18" cy="-136" r="2.5"/><circle cx="-4" cy="-124" r="2.5"/><circle cx="3" cy="-140" r="2.5"/></g><path d="M-24 -152q6 -14 16 -4q10 -12 18 2q-6 10 -18 4q-8 6 -16 -2z" fill="#6aa84a" stroke="#2c4a24" stroke-width="2"/>',
    `<path d="M46 -108V-206" stroke="#6a2c34" stroke-width="5"/><path d="M46 -204H106L94 -182L106 -160H46Z" fill="#ffffff" stroke="#6a2c34" stroke-width="4"/>${words('留', 68, -170, 32, '#c8443c')}`,
  );
