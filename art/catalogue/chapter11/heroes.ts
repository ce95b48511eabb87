/** Teoric's route, after Varen has gone home: a hundred and four heroes to choose from, and one of them takes a bow. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { person } from '#art/kit/people/person';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { sofa } from '#art/kit/things/home';
import type { Drawing } from '#art/picture';

const quilt = dyed('#b79ae0');
const stage = { rim: '#ffe2a0', air: '#3a3478', strength: 0.2 };

const COATS = ['#4a8fd0', '#c85a78', '#4fae94', '#d89a48', '#8a6cd0', '#6a84b0', '#b0505a'];
const HAIRS = ['#2a2450', '#e8c078', '#7a3c50', '#c8d4f0', '#3c6a58'];

/** A hero who was painted once, and who never moves. */
const card = (x: number, y: number, number: number): Drawing =>
  at(
    x,
    y,
    stack(
      `<rect width="78" height="92" rx="8" fill="#28306c" ${pen(4, '#5a68b4')}/>`,
      `<path d="M8 88Q10 60 39 58Q68 60 70 88z" fill="${COATS[number % COATS.length]}"/>`,
      `<path d="M20 ${44 + (number % 3) * 6}V32Q22 12 40 12Q58 12 58 34V${50 + (number % 2) * 8}z" fill="${HAIRS[number % HAIRS.length]}"/>`,
      '<ellipse cx="39" cy="40" rx="13" ry="16" fill="#f0c8a8"/>',
    ),
  );

/** Between so many there is room for the one who has been chosen. */
const cards = (): Drawing =>
  Array.from({ length: 13 }, (_, row) =>
    [0, 1, 2, 3, 4, 5, 6, 7]
      .filter(column => row > 5 || column < 2 || column > 5)
      .map(column => card(18 + column * 91, 236 + row * 106, row * 8 + column))
      .join(''),
  ).join('');

const choice = (stance: 'standing' | 'bowing'): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#1c2058', '#141640'),
    cards(),
    words('选择你的英雄', 375, 200, 50, '#ffe2a0'),
    '<path d="M300 212L210 800H540L450 212z" fill="#ffe8b0" fill-opacity=".16"/>',
    glow(375, 520, 230, '#ffd890', 0.5),
    `<ellipse cx="375" cy="806" rx="170" ry="34" fill="#ffd890" ${pen(5, '#8a6cd0')}/>`,
    person('varen', {
      stance,
      eyes: 'ahead',
      at: [stance === 'bowing' ? 425 : 375, 806],
      metre: 292,
      light: stage,
    }),
  );

/** Folded three times, with its edges on each other. */
const blanket = (): Drawing =>
  stack(
    surface(path('-150,-112 -128,-152 0,-156 132,-152 164,-106! 0,-92 -150,-100'), quilt, { depth: 6 }),
    [-34, -68, -102]
      .map((y, i) =>
        surface(
          path(
            `-150,${y} 0,${y + 5} ${164 + (i % 2) * 8},${y - 2} ${170 + (i % 2) * 8},${y + 32} 0,${y + 40} -150,${y + 34} -172,${y + 17}`,
          ),
          quilt,
          { depth: 8 },
        ),
      )
      .join(''),
  );

/** He has folded the blanket before he went home, and left what he owes. */
const foldedBlanket = (): Drawing =>
  stack(
    behind('newTrainingRoom', 7, { time: 'dusk', at: [1353, 780], zoom: 1.3 }),
    at(0, 790, flood(WIDTH, HEIGHT - 790, '#6a70a8', '#3f447c')),
    glow(375, 420, 420, '#ffe0a0', 0.6),
    at(375, 850, sofa('#5f7fb8', '#ffd27a'), 3.5),
    at(375, 690, blanket()),
    surface(path('-30,1130! 780,1130! 780,1700! -30,1700!'), dyed('#b8784e'), { depth: 16 }),
    at(
      430,
      1280,
      stack(
        `<path d="M-170 -90H170V96H-170z" fill="#fffaf0" ${pen(5)}/>`,
        words('利息：先欠着', 0, 20, 50, '#4a3a78'),
      ),
      1,
      -5,
    ),
  );

export const heroes = inFolder('pack/chapter11/bg_8/heroes', {
  folded: whole(foldedBlanket),
  chosen: whole(() => choice('standing')),
  bows: piece([196, 214, 358, 640], () => choice('bowing')),
});
