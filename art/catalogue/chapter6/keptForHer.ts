/** What Teoric has got ready, and does not mention: a cup of water, an open door, a blanket. */
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { person } from '#art/kit/people/person';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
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

/** His black van: the side door is pushed back, behind him. */
const openVan = (): Drawing =>
  stack(
    '<path d="M-20 820H770V900H-20z" fill="#1a1430" fill-opacity=".35"/><circle cx="744" cy="822" r="84" fill="#1a1426"/>',
    surface(path('-60,150! 300,136 810,150! 810,850! -60,850!'), dyed('#2c2944'), { depth: 22 }),
    `<path d="M60 200H440V812H60z" fill="#ecd8b8" ${pen(7)}/><path d="M92 236H408V440H92z" fill="#bfe0f4" ${pen(6)}/>`,
    surface(path('286,720! 296,420 330,380 390,384 412,430 400,720!'), dyed('#7a6a9c'), { depth: 14 }),
    surface(path('120,640 150,622 400,622! 400,750! 126,750!'), dyed('#8f7fb4'), { depth: 14 }),
    '<path d="M64 776H436V808H64z" fill="#b4acc4"/>',
    surface(path('452,182! 880,182! 880,826! 452,826!'), dyed('#3a3658'), { depth: 18 }),
    `<path d="M496 226H880V440H496z" fill="#8fb4d0" ${pen(6)}/>`,
  );

/** He stands beside it, and waits. */
const door = (his: Partial<Expression> = {}): Drawing =>
  stack(
    behind('hospitalTower', 4, { time: 'day', at: [1900, 812] }),
    at(0, 800, flood(WIDTH, HEIGHT - 800, '#b4b0c4', '#8c88a4')),
    openVan(),
    '<ellipse cx="550" cy="1262" rx="170" ry="20" fill="#1a1030" fill-opacity=".3"/>',
    person('teoric', {
      wearing: 'private',
      facing: 'left',
      look: { yaw: 26 },
      mood: his,
      at: [564, 1260],
      height: 970,
      light: 'day',
    }),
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
  door: whole(() => door()),
  caught: piece([440, 270, 230, 220], () => door({ blush: 1, frown: -0.6, gaze: [0.8, 0.2] })),
  blanket: whole(() => blanket()),
  sinceToday: piece([380, 560, 250, 240], () => blanket('今天 08:40')),
});
