/** In the cake shop: seven napkins, and a slice that somebody has thought about for a week. */
import { dice, glow } from '#art/kit/light';
import { modelled } from '#art/kit/modelled';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack, words } from '#art/kit/shapes';
import { plate as emptyPlate, fork } from '#art/kit/things/table';
import type { Drawing } from '#art/picture';
import { slice } from '../album/keepsakes';

export const shop = (x = 900): Drawing => behind('cakeShop', 7, { time: 'day', at: [x, 760], zoom: 1.3 });
export const warm = { rim: '#fff6d8', air: '#ffb47a', strength: 0.2 };

/** What keeps a chair free. */
export const napkin = (text = words('有人。', 6, 14, 74, '#4a3048', 'transform="rotate(-3)"')): Drawing =>
  stack(
    `<path d="M-120 -104L112 -116L124 100L-112 112z" fill="#fffdf6" ${pen(4, '#8a7480')}/><path d="M4 -110L112 -116L124 100L6 106z" fill="#f2ece8"/>`,
    `<path d="M-100 -86L95 -96L105 82L-94 92z" fill="none" ${pen(3, '#f0b8b8')}/>`,
    text,
  );

/** One plate and one fork, as couples get them. */
export const served = (food = ''): Drawing =>
  stack(emptyPlate(230, at(0, -60, food, 0.9)), at(170, -60, fork(), 1.1, 62));

/** The table, and what lies nearest to us. */
export const board = (y: number, thing = ''): Drawing =>
  surface(path(`-30,${y}! 780,${y}! 780,1700! -30,1700!`), dyed('#e0a070'), { depth: 14 }) +
  glow(300, 1350, 420, '#ffe6b8', 0.5) +
  thing;

const chair = (): Drawing =>
  `<path d="M-78 260V-40q0 -50 78 -50t78 50V260H52V-20q0 -26 -52 -26t-52 26V260z M-56 60H56v30H-56z" fill="#b8684a" ${pen(6)}/>`;

/** Eight chairs at one table. He sits on one of them, as straight as if he had been painted there. */
const table = (seat: number, his: Partial<Expression> = {}, plateAt?: number): Drawing => {
  const x = (i: number) => 166 + i * 146;
  const row = (y: number, free: (i: number) => boolean): Drawing =>
    [0, 1, 2, 3]
      .map(i =>
        at(x(i), y, modelled(chair()) + (free(i) ? at(0, -6, napkin(), 0.56, (i % 3) - 1) : ''), 0.84),
      )
      .join('');
  return stack(
    shop(),
    row(390, i => i !== seat),
    closeUp('varen', {
      wearing: 'modern',
      at: [x(seat), 310],
      head: 200,
      look: { yaw: -24, pitch: 4 },
      mood: his,
      light: warm,
      bottom: 700,
    }),
    surface(path('-30,560! 780,560! 780,780! -30,780!'), dyed('#f0b480'), { depth: 14 }),
    surface(path('-30,780! 780,780! 780,830! -30,830!'), dyed('#c07a50'), { depth: 6 }),
    surface(path('-30,830! 780,830! 780,1700! -30,1700!'), dyed('#7a4640'), { depth: 6 }),
    plateAt === undefined ? '' : at(x(plateAt), 620, modelled(slice(), 0.6), 0.42),
    row(760, () => true),
  );
};

/** On one chair the napkin says a little more, and on its back the same. */
const named = (isTurned = false): Drawing =>
  stack(
    shop(),
    at(375, 360, modelled(chair()), 3),
    at(
      375,
      480,
      napkin(
        isTurned
          ? words('Lira', 4, 24, 92, '#c8403a', 'transform="rotate(-3)"')
          : words('有人。', 4, -14, 66, '#4a3048', 'transform="rotate(-3)"') +
              words('Lira', 4, 62, 66, '#c8403a', 'transform="rotate(-3)"'),
      ),
      1.75,
      isTurned ? 3 : 0,
    ),
    board(880),
  );

const strawberry = (x: number, y: number, size: number, turn = 0): Drawing =>
  at(
    x,
    y,
    surface(path('-40,-20 -18,-40 20,-40 42,-16 26,26 0,46 -26,24'), dyed('#e83a3a'), { depth: 9 }) +
      '<path d="M-18 -12v7M6 -22v7M22 -2v7M-4 8v7M-14 22v6M14 24v6" stroke="#ffe08a" stroke-width="5" stroke-linecap="round"/><path d="M-24 -38q10 -20 24 -6q16 -16 26 4q-12 14 -26 6q-14 8 -24 -4z" fill="#6aa84a" stroke="#2c4a24" stroke-width="3"/>',
    size,
    turn,
  );

/** What belongs into a hot pot: every cook knows it by its small bumps. */
const tripe = (): Drawing => {
  const roll = dice(5);
  return surface(
    path(
      '-206,-4 -120,6 -60,-8 60,-4 170,-8 194,20 172,70 182,130 160,186 136,170 118,196 92,176 70,200 50,168 56,110 40,50 -20,34 -90,42 -150,28 -204,34',
    ),
    dyed('#75645e'),
    {
      depth: 12,
      folds: [
        [path('150,0 140,80 150,170'), 20],
        [path('90,10 86,90 96,170'), 18],
      ],
      more: stack(
        Array.from({ length: 190 }, () => {
          const [x, y, size] = [roll() * 400 - 206, roll() * 210 - 10, 3 + roll() * 4];
          return `<path d="M${(x - size).toFixed(0)} ${y.toFixed(0)}q${size.toFixed(1)} ${(-size * 2).toFixed(1)} ${(size * 2).toFixed(1)} 0" fill="#a89488" stroke="#3a2c30" stroke-width="2"/>`;
        }).join(''),
        // what it has been boiled in
        '<g fill="#d8382c" fill-opacity=".75"><ellipse cx="104" cy="70" rx="13" ry="8"/><ellipse cx="150" cy="118" rx="10" ry="14"/><ellipse cx="-60" cy="14" rx="16" ry="6"/><ellipse cx="80" cy="140" rx="8" ry="11"/></g>',
      ),
    },
  );
};

const plate = (): Drawing =>
  `<ellipse cx="10" cy="134" rx="300" ry="56" fill="#3a1428" fill-opacity=".35"/><ellipse cy="116" rx="290" ry="56" fill="#fffaf4" ${pen(4, '#8a4a5a')}/><ellipse cy="110" rx="222" ry="36" fill="#ecd6d8"/>`;

/** Cream, strawberries, and below them what nobody has ever baked. */
const week = (): Drawing =>
  stack(
    plate(),
    surface(path('-200,-10! 204,-14! 196,116! -188,122!'), dyed('#f4c878'), { depth: 14 }),
    surface(path('-200,-52! 200,-56! 206,10! -200,14!'), dyed('#fff0e8'), { depth: 6 }),
    [-166, -100, -34, 32, 98, 162].map((x, i) => strawberry(x, -20 + (i % 2) * 4, 0.74, i * 50)).join(''),
    at(0, 18, tripe()),
    // where she has bitten
    surface(path('-200,-128! 26,-132! 20,-104 46,-92 34,-66 64,-46! -200,-44!'), dyed('#f4c878'), {
      depth: 14,
    }),
    surface(
      path(
        '-208,-136 -150,-178 -40,-182 30,-156 32,-128 10,-112 -14,-130 -44,-102 -76,-126 -112,-94 -146,-124 -190,-100',
      ),
      dyed('#fffaf2'),
      { depth: 9 },
    ),
    strawberry(-90, -196, 1.05, -8),
  );

/** From behind it is a cake like any other, and does not see who is talking about it. */
const turned = (): Drawing =>
  stack(
    plate(),
    surface(path('-190,-120! 190,-120! 184,112 0,130 -184,112'), dyed('#fff4ec'), { depth: 30 }),
    '<path d="M-186 -20Q0 6 186 -20M-184 60Q0 84 184 60" fill="none" stroke="#ffb0bc" stroke-width="14"/>',
    surface(
      path(
        '-206,-124 -120,-168 0,-178 120,-168 206,-124 190,-92 150,-116 110,-84 70,-112 24,-80 -24,-112 -70,-82 -112,-114 -152,-86 -190,-96',
      ),
      fabrics.rubber,
      { depth: 12 },
    ),
    strawberry(20, -186, 1.05, 8),
  );

const tasting = (cake: Drawing, his: Partial<Expression> = {}): Drawing =>
  stack(
    shop(),
    closeUp('varen', {
      wearing: 'modern',
      at: [375, 236],
      head: 380,
      look: { pitch: -6, tilt: 3 },
      mood: { open: 1.08, brow: 0.5, smile: 0.2, frown: -0.2, gaze: [0, 0.1], ...his },
      light: warm,
      bottom: 900,
    }),
    board(730),
    at(375, 668, cake, 1.05),
  );

/** “劳驾，再来一份。” */
const again = (): Drawing =>
  stack(
    shop(1300),
    closeUp('varen', {
      wearing: 'modern',
      at: [330, 400],
      head: 400,
      look: { yaw: -34, pitch: 10, tilt: -4 },
      eyes: 'ahead',
      mood: { open: 0.95, brow: 0.3, smile: 0.3, lean: 0, frown: 0.1 },
      light: warm,
      bottom: 950,
    }),
    closeHand('varen', {
      wearing: 'modern',
      hold: 'wave',
      wrist: [590, 650],
      angle: -88,
      arm: 96,
      long: 240,
      light: warm,
    }),
    board(880, at(330, 1380, served())),
  );

/** Whoever has made something answers for it to the end. */
const tears = (): Drawing =>
  stack(
    shop(1300),
    closeUp('varen', {
      wearing: 'modern',
      at: [360, 350],
      head: 470,
      look: { yaw: 4, pitch: 4 },
      mood: {
        open: 0.74,
        squint: 0.3,
        brow: 0.2,
        frown: -0.9,
        smile: -0.3,
        lean: 0,
        wide: 0.8,
        blush: 1,
        tears: 1,
      },
      light: warm,
      bottom: 950,
    }),
    board(880, at(330, 1380, emptyPlate(230, ''))),
    at(566, 560, fork(), 1.1, -24),
    closeHand('varen', {
      wearing: 'modern',
      hold: 'pinch',
      wrist: [700, 820],
      angle: -124,
      long: 230,
      light: warm,
    }),
  );

export const inTheCakeShop = inFolder('pack/chapter12/shop', {
  table: whole(() => table(0)),
  hops: piece([0, 150, 750, 540], () => table(1, {}, 2)),
  hopsOn: piece([0, 150, 750, 540], () => table(2, { smile: 0.6 }, 3)),
  named: whole(() => named()),
  overleaf: piece([150, 250, 450, 500], () => named(true)),
  bitten: whole(() => tasting(week())),
  turned: piece([0, 80, 750, 830], () => tasting(turned(), { frown: -0.8, smile: -0.1, gaze: [0.2, 0.9] })),
  again: whole(again),
  tears: whole(tears),
});
