/** After dinner: what she sees through a wiped pane, and who asks with his mouth full. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { houses } from '#art/kit/outdoors/houses';
import { nightSky, rain } from '#art/kit/outdoors/sky';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { plate, slices, soup } from '#art/kit/things/table';
import { type Drawing, through } from '#art/picture';
import { tripe } from './things';

/** The house opposite, its one light, and a street with a red umbrella far below. */
const outside = (): Drawing =>
  stack(
    nightSky(WIDTH, HEIGHT, '#3a3a78'),
    at(0, 240, houses(750, 600, '#26265a', '#ffd88a', 12, 0.12)),
    '<path d="M190 170h390v600H190z" fill="#3a3a6c"/><path d="M170 150h430v26H170z" fill="#2a2a54"/>',
    [0, 1, 2, 3]
      .map(row =>
        [0, 1, 2]
          .map(
            i =>
              `<rect x="${222 + i * 118}" y="${214 + row * 136}" width="86" height="92" fill="${row === 1 && i === 1 ? '#ffe09a' : '#1e1e48'}" stroke="#15153a" stroke-width="6"/>`,
          )
          .join(''),
      )
      .join(''),
    glow(383, 396, 190, '#ffd07a', 0.9),
    '<path d="M-20 770H770V1640H-20z" fill="#2c2c60"/><path d="M-20 790H770" stroke="#5a5a98" stroke-width="8"/>',
    glow(470, 850, 150, '#ffc87a', 0.5),
    at(
      470,
      850,
      '<ellipse cy="10" rx="54" ry="12" fill="#14143a" fill-opacity=".6"/><circle r="46" fill="#d83a34" stroke="#5a1424" stroke-width="5"/><path d="M0 0L-46 0M0 0L46 0M0 0L0 -46M0 0L0 46M0 0L32 -32M0 0L-32 -32M0 0L32 32M0 0L-32 32" stroke="#8a2430" stroke-width="4"/>',
      0.9,
    ),
    rain(WIDTH, 1300, 90, 8, 70, 4),
  );

const WIPED = 'M90 470Q120 210 380 190Q640 170 680 420Q690 640 610 800Q520 960 330 930Q110 880 90 470z';

const pane = (): Drawing =>
  stack(
    distant(outside(), 9),
    dim(WIDTH, HEIGHT, 0.5, '#c8c4e0'),
    through(WIDTH, HEIGHT, outside(), fill => `<path d="${WIPED}" fill="${fill}"/>`),
    `<path d="${WIPED}" fill="none" stroke="#ffffff" stroke-width="7" stroke-opacity=".45"/>`,
    '<path d="M200 930v150M420 950v230M560 900v120" stroke="#ffffff" stroke-width="7" stroke-linecap="round" stroke-opacity=".5"/>',
    `<path d="M0 0h36v1624H0z M714 0h36v1624h-36z" fill="#8a5448" ${pen()}/>`,
  );

/** From the pot, with its holes. */
const lotus = (): Drawing =>
  `<circle r="62" fill="#fff0d4" ${pen()}/>${[0, 60, 120, 180, 240, 300].map(turn => `<ellipse transform="rotate(${turn})" cy="-34" rx="11" ry="16" fill="#c8703c"/>`).join('')}<circle r="9" fill="#c8703c"/>`;

const asks = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#ffc07a', '#a8503c'),
    behind('diningRoom', 5, { time: 'night', rains: true, at: [1000, 800], zoom: 1.5 }),
    glow(380, 330, 480, '#ffe0a8', 0.6),
    closeUp('varen', {
      wearing: 'game',
      at: [345, 440],
      head: 420,
      look: { yaw: 10, pitch: 2, tilt: 5 },
      mood: { open: 1.1, brow: 0.6, frown: -0.4, smile: 0, lean: 0, wide: 0.55, blush: 0.6 },
      reach: [undefined, { to: [650, 790], hold: 'chopsticks', angle: -92 }],
      light: 'lamp',
    }),
  );

/** Once nobody asks whom he can beat, something is in his eyes. It is the pepper, he says. */
const pepper = (): Drawing =>
  stack(
    behind('diningRoom', 5, { time: 'night', rains: true, at: [1000, 800], zoom: 1.5 }),
    glow(380, 330, 480, '#ffe0a8', 0.5),
    closeUp('varen', {
      wearing: 'game',
      at: [390, 430],
      head: 420,
      look: { yaw: 16, pitch: -10, tilt: -6 },
      mood: { open: 0, squint: 0.6, brow: 0.2, frown: -0.8, smile: -0.3, lean: 0, tears: 1, blush: 1 },
      light: 'lamp',
    }),
    closeHand('varen', {
      wearing: 'game',
      hold: 'fist',
      wrist: [540, 590],
      angle: 232,
      arm: 66,
      long: 180,
      light: 'lamp',
    }),
    `<path d="M-20 890H770V1640H-20z" fill="#c87a4c" ${pen()}/>`,
    at(236, 990, soup(236, '#c4281f', ['#ff6a2c', '#7a1418', '#ffb04a', '#e8382c'], '#8a86ac')),
    at(236, 790, lotus(), 1, -24),
    '<path d="M106 820q-40 -40 -30 -84M370 830q50 -30 46 -80M150 780q-20 -30 -8 -58" fill="none" stroke="#ff7a4a" stroke-width="13" stroke-linecap="round"/>',
  );

/** He stands before it for a while, and it stays shut. */
const beforeTheFridge = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#c88a5c', '#6a3448'),
    glow(375, 360, 620, '#ffd9a0', 0.6),
    `<path d="M120 40H690V1640H120z" fill="#8fc4be" ${pen(8)}/><path d="M150 70H660V1640H150z" fill="#a8d8d0"/><path d="M120 560H690" ${pen(9)}/><path d="M186 300V480M186 620V800" ${pen(30)}/><path d="M186 300V480M186 620V800" stroke="#f4fafa" stroke-width="17" stroke-linecap="round"/>`,
    '<path d="M560 90L640 90L420 540H340z" fill="#ffffff" fill-opacity=".3"/>',
    closeUp('varen', {
      wearing: 'game',
      seen: 'back',
      at: [400, 420],
      head: 360,
      look: { pitch: -16, tilt: 5 },
      light: 'lamp',
    }),
  );

/** Her guest has moved in, with a whole plate. */
const onTheSofa = (his: Partial<Expression> = {}): Drawing =>
  stack(
    behind('livingRoom', 5, { time: 'night', rains: true, at: [900, 760], zoom: 1.5 }),
    surface(
      path('-60,560! -20,470 120,440 375,430 630,440 770,470 810,560! 810,1700! -60,1700!'),
      dyed('#6f82cc'),
      {
        depth: 30,
        folds: [
          [path('250,440 244,700 250,1000'), 20],
          [path('560,440 566,700 560,1000'), 20],
        ],
      },
    ),
    closeUp('varen', {
      wearing: 'game',
      at: [360, 375],
      head: 320,
      look: { yaw: 18, pitch: -4, tilt: 6 },
      mood: { open: 0.95, brow: 0.4, frown: -0.4, smile: 0.1, lean: 0, ...his },
      reach: [
        { to: [206, 775], hold: 'grip', angle: 10 },
        { to: [536, 775], hold: 'grip', angle: 170 },
      ],
      held: at(370, 757, plate(186, at(0, -14, slices('#9a7a86'), 1.5))),
      light: 'lamp',
    }),
  );

/** Halden is far too polite to notice. */
const midair = (): Drawing =>
  stack(
    behind('diningRoom', 5, { time: 'night', rains: true, at: [1000, 800], zoom: 1.5 }),
    `<g opacity=".2">${closeUp('varen', { wearing: 'game', at: [560, 400], head: 330, look: { yaw: 30, pitch: -14 }, mood: { open: 1.1, brow: 0.6, gape: 0.4 } })}</g>`,
    closeUp('halden', {
      wearing: 'private',
      at: [190, 420],
      head: 370,
      look: { yaw: -46, pitch: -8 },
      eyes: 'ahead',
      mood: { open: 0.75, brow: 0.3, smile: 0.2, lean: 0.4 },
      light: 'lamp',
    }),
    glow(540, 690, 170, '#fff0c8', 0.7),
    at(430, 620, tripe(), 1.4, -8),
    '<path d="M420 610l-30 -24M470 580l-14 -36M680 600l30 -26" stroke="#fffaf0" stroke-width="10" stroke-linecap="round"/>',
  );

export const afterDinner = inFolder('pack/chapter2/bg_1', {
  midair: whole(midair),
  pepper: whole(pepper),
  beforeTheFridge: whole(beforeTheFridge),
  onTheSofa: whole(() => onTheSofa()),
  staysLonger: piece([180, 215, 400, 400], () => onTheSofa({ open: 0.6, squint: 0.5, smile: 1, blush: 0.6 })),
  pane: whole(pane),
  asks: whole(asks),
});
