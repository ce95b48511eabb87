/** What Teoric has got ready, and does not mention: a cup of water, a blanket. */
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import { at, pen, stack, words } from '#art/kit/shapes';
import { bench } from '#art/kit/things/clinic';
import type { Drawing } from '#art/picture';
import { scenes } from './scenes';

/** Of paper, 190 high. */
const cup = (isFull: boolean): Drawing =>
  stack(
    '<ellipse cx="16" cy="4" rx="86" ry="17" fill="#1a1030" fill-opacity=".3"/>',
    `<path d="M-76 -180H76L56 0Q0 16 -56 0z" fill="#fffdf6" ${pen(7)}/><path d="M-70 -122H70L61 -46H-61z" fill="#7fc4b4"/><path d="M36 -176H70L52 0Q44 6 30 8z" fill="#3c2460" fill-opacity=".13"/>`,
    isFull
      ? `<path d="M-86 -196H86V-172H-86z M-68 -216H68L78 -196H-78z" fill="#4a5a78" ${pen(6)}/>`
      : `<ellipse cy="-180" rx="76" ry="19" fill="#d4dce4" ${pen(6)}/><path d="M-46 -178Q0 -164 46 -178" stroke="#a4b4c4" stroke-width="6" fill="none"/>`,
  );

const water = (): Drawing =>
  stack(
    behind('corridor', 6, { time: 'day', rains: true, at: [1400, 1050], zoom: 1.5 }),
    '<path d="M-20 640H770V1640H-20z" fill="#b4c8d0"/><path d="M-20 640H770V656H-20z" fill="#8fa8b4"/>',
    at(375, 800, bench('#5fa89c'), 7),
    at(250, 850, cup(false), 0.9),
    at(490, 850, cup(true), 0.9),
  );

/** New, and folded by somebody who has read how. */
const blanket = (day = ''): Drawing =>
  stack(
    distant(scenes['pack/chapter6/bg_1/screen13.png']?.draw() ?? '', 8),
    surface(path('90,180! 200,130 550,130 660,180! 690,760! 60,760!'), dyed('#a88a78'), { depth: 24 }),
    surface(path('20,740! 200,700 550,700 730,740! 780,1640! -30,1640!'), dyed('#b89a86'), { depth: 24 }),
    [0, 1, 2]
      .map(layer =>
        at(
          375,
          740 - layer * 84,
          surface(
            path('-236,-84! 0,-92 222,-84! 252,-42 230,4! 0,12 -240,6!'),
            dyed(layer % 2 ? '#7fb8e4' : '#6aa8d8'),
            {
              depth: 16,
              more: '<path d="M-240 -58Q0 -66 240 -58M-240 -20Q0 -12 240 -20" fill="none" stroke="#e4f2fc" stroke-width="8"/>',
            },
          ),
        ),
      )
      .join(''),
    '<path d="M470 520Q520 500 506 590" fill="none" stroke="#5a4a50" stroke-width="5"/>',
    at(
      500,
      670,
      stack(
        `<path d="M-96 -74L-64 -96H96V96H-96z" fill="#fffdf4" ${pen(6)}/><circle cx="-64" cy="-62" r="10" fill="#5a4a50"/>`,
        words('毛毯', 8, -22, 52, '#3a3a5c'),
        words(day, 0, 48, 36, '#c8403a'),
      ),
      1,
      8,
    ),
  );

export const keptForHer = inFolder('pack/chapter6/bg_1/kept', {
  water: whole(water),
  blanket: whole(() => blanket()),
  sinceToday: piece([380, 560, 250, 240], () => blanket('今天 08:40')),
});
