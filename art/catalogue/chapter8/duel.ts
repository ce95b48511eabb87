/** Episode 3, the duel: a finger that waits for a moment, and then somebody steps back under the table. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { layered } from '#art/kit/people/body/stack';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { type Ask, closeUp, layersOf, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { type Half, varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Catalogue, Drawing } from '#art/picture';

/** What the screens throw on their faces. */
const hers = { rim: '#ffe0a0', air: '#ff9a4a', strength: 0.24 };

const hall = (): Drawing => behind('campHall', 9, { time: 'day', at: [1300, 760], zoom: 1.35 });

/** Her side is warm, and his is cold. */
const sides = (): Drawing => `<g opacity=".56">${flood(WIDTH, HEIGHT, '#a04a3a', '#20307c', 90)}</g>`;

const TABLE = 866;
/** Two screens, back to back, and what stands before them. */
const table = (): Drawing =>
  stack(
    glow(330, 690, 150, '#ffd890', 0.5),
    glow(420, 690, 150, '#a8e8ff', 0.5),
    `<path d="M336 ${TABLE - 290}h24v264h-24zM390 ${TABLE - 290}h24v264h-24z" fill="#20203a" ${pen(4, '#0c0c20')}/><path d="M326 ${TABLE - 26}h46v14h-46zM378 ${TABLE - 26}h46v14h-46z" fill="#14142c"/>`,
    `<path d="M335 ${TABLE - 284}v252" stroke="#ffe8b0" stroke-width="8"/><path d="M415 ${TABLE - 284}v252" stroke="#c8f4ff" stroke-width="8"/>`,
    `<path d="M96 ${TABLE + 30}h22V1446h-22zM634 ${TABLE + 30}h22V1446h-22z" fill="#3a2c60"/>`,
    `<path d="M70 ${TABLE - 10}H680V${TABLE + 30}H70z" fill="#8a6a98" ${pen(5, '#2a1c48')}/><path d="M72 ${TABLE - 7}H678" stroke="#d8b8e0" stroke-width="5"/>`,
    `<path d="M176 ${TABLE - 24}h142v12H170z" fill="#c8c0d8" ${pen(3, '#2a1c48')}/><path d="M432 ${TABLE - 24}h142l6 12H432z" fill="#2a2c58" ${pen(3, '#14142c')}/>`,
  );

interface Two {
  hers?: Partial<Expression>;
  his?: Partial<Expression>;
  /** How far they lean towards each other, in degrees. */
  leans?: readonly [hers: number, his: number];
  /** Where his feet are: nobody has seen them go back before. */
  foot?: number;
}
const fights: Partial<Expression> = { frown: 0.8, open: 0.95, smile: -0.1, brow: 0, lean: 0 };

const sits = (lean: number, foot: number): Half['act'] => ({
  hips: '0,2.4,0',
  lean: [lean * 0.2, lean * 0.7, lean],
  look: [0, -2, 0],
  right: ['1.3,3.3,-0.4', 'typing', '-0.6,-0.8,-0.5', '1,-0.1,0.2'],
  left: ['1.2,3.32,0.4', 'typing', '-0.6,-0.8,0.5', '1,-0.1,-0.2'],
  feet: [
    [`${foot},0.3,-0.3`, '1,0,-0.1'],
    [`${foot - 0.5},0.3,0.3`, '1,0,0.1'],
  ],
});

const opposite = ({ hers: she, his: he, leans = [24, 22], foot = 1.2 }: Two = {}): Drawing =>
  stack(
    hall(),
    sides(),
    `<path d="M0 1400H750V1624H0z" fill="#2a2458" fill-opacity=".6"/>`,
    together(
      varied('tooLate', {
        from: 88,
        his: {
          feels: undefined,
          act: sits(leans[1], foot),
          cloth: { seated: true },
          mood: { ...fights, frown: 0.3, ...he },
        },
        hers: {
          at: '3.5,0,0',
          heading: 180,
          feels: undefined,
          act: sits(leans[0], 1.1),
          cloth: { seated: true },
          mood: { ...fights, ...she },
        },
      }),
      { who: ['ivo', 'lira'], at: [712, 1440], height: 1480, light: hers },
    ),
    table(),
  );

/** A key as we see it from behind, with its letter upside down. */
const key = (x: number, y: number, size: number, letter = '', top = '#5a5090'): Drawing =>
  at(
    x,
    y,
    stack(
      `<path d="M-60 -38L60 -38L74 52L-74 52z" fill="#2a2450" ${pen(4, '#0e0a28')}/><path d="M-48 -44Q0 -50 48 -44L60 30Q0 40 -60 30z" fill="${top}"/><path d="M-46 -42Q0 -48 46 -42" stroke="#c8c0f0" stroke-width="4" fill="none"/>`,
      letter && at(0, -8, words(letter, 0, 17, 48, top === '#f0dca8' ? '#5a3a48' : '#f4f0ff'), 1, 180),
    ),
    size,
  );

/** Forty-two pages, sewn by hand; she has not read the seventeenth yet. */
const plan = (): Drawing =>
  stack(
    surface(path('-190,-120! 176,-136! 206,128! -206,146!'), dyed('#f4e8d0'), { depth: 12 }),
    '<path d="M158 -116L184 112" stroke="#c8403a" stroke-width="7" stroke-dasharray="18 12"/>',
    at(12, 0, words('训练计划', 0, 18, 68, '#4a5a9c'), 1, 178),
  );

/** The old keyboard: three letters that he wore off, and one key that he left to her. */
const keys = (press = 0): Drawing =>
  stack(
    `<path d="M-20 740H770V1624H-20z" fill="#8a6a98"/><path d="M-20 740H770V1090H-20z" fill="#1a1438"/><path d="M-20 1090H770" stroke="#0e0a28" stroke-width="10"/>`,
    key(60, 830, 1.12, 'Y'),
    key(220, 830, 1.12, 'T'),
    key(380, 830 + press, 1.12, 'R', '#f0dca8'),
    key(540, 830, 1.12, '', '#8078b0'),
    key(700, 830, 1.12, '', '#8078b0'),
    [0, 182, 364, 546, 728].map((x, i) => key(x, 990, 1.26, ['7', '6', '5', '4', '3'][i])).join(''),
    at(400, 1320, plan(), 1, 5),
  );

const waits = (isLate = false): Drawing => {
  const light = isLate ? { rim: '#ff9a9a', air: '#d02848', strength: 0.5 } : hers;
  const her: Ask = {
    at: [390, 2520],
    height: 2350,
    furniture: false,
    look: { yaw: -10, pitch: -18, tilt: 6 },
    mood: isLate
      ? { open: 1.2, gaze: [0.1, 0.3], frown: -0.9, brow: 0.9, smile: -0.5, gape: 0.3, wide: 0.7, lean: 0 }
      : { open: 1.05, gaze: [0.1, 0.5], frown: 0.5, brow: 0.2, smile: -0.2, lean: 0 },
    reach: [undefined, { to: [490, 766], hold: 'point', angle: isLate ? 156 : 174 }],
  };
  return stack(
    hall(),
    sides(),
    lit(person('lira', her), light),
    keys(isLate ? 14 : 0),
    // Her arm comes over the table's edge; above the lowered hand her shoulder stays behind it.
    inside(
      `M0 740${isLate ? 'H518L524 750L556 757L588 740' : ''}H${WIDTH}V${HEIGHT}H0z`,
      lit(layered(layersOf('lira', her).layers, ['arm1']), light),
    ),
  );
};

/** She has run round the table: we are his screen, and both look for the same tower. */
const screenLight = { rim: '#ffe0a0', air: '#6a90ff', strength: 0.18 };
const hisKeys = (): Drawing => {
  const rows = [0, 1, 2].map(row =>
    Array.from({ length: 9 }, (_, i) => {
      const [y, wide] = [1316 + row * 78, 70 + row * 3];
      return `M${375 + (i - 4.5) * wide + 4} ${y}h${wide - 10}v62h${10 - wide}z`;
    }).join(''),
  );
  return stack(
    '<path d="M0 1230H750V1624H0z" fill="#2a2458"/>',
    distant(
      `<path d="M40 1300H710L740 1560H10z" fill="#14142c"/><path d="${rows.join('')}" fill="#3a4684"/>`,
      4,
    ),
  );
};

const whose = (she: Partial<Expression> = {}, he: Partial<Expression> = {}): Drawing =>
  stack(
    hall(),
    sides(),
    closeUp('lira', {
      at: [196, 380],
      bottom: 1250,
      head: 390,
      look: { yaw: -10, pitch: -12, tilt: 16 },
      mood: { open: 1.2, brow: 0.8, frown: -0.5, smile: -0.1, lean: 0, gape: 0.7, ...she },
      light: screenLight,
    }),
    closeUp('ivo', {
      at: [500, 570],
      bottom: 1250,
      head: 410,
      look: { yaw: 8, pitch: 2, tilt: 4 },
      mood: { open: 1.1, brow: 0.5, frown: 0.1, smile: -0.2, lean: 0, gape: 0.1, ...he },
      light: screenLight,
    }),
    closeHand('lira', {
      hold: 'shoulder',
      wrist: [236, 806],
      angle: 10,
      arm: 158,
      long: 190,
      light: screenLight,
    }),
    hisKeys(),
  );

const retreats: Two = {
  leans: [38, 9],
  foot: 0.5,
  his: { open: 1.2, brow: 0.9, frown: -0.2, gape: 0.2 },
};
const shouts: Partial<Expression> = { gape: 1, open: 1.1, wide: 1.1 };
const beams: Partial<Expression> = {
  smile: 1,
  gape: 0.9,
  teeth: 1,
  wide: 1.1,
  frown: -0.3,
  open: 1,
  blush: 0.8,
};
const theirFaces = [60, 250, 590, 510] as const;

export const duel: Catalogue = inFolder('pack/chapter8/bg_3/duel', {
  waits: whole(() => waits(false)),
  late: whole(() => waits(true)),
  opposite: whole(() => opposite()),
  crazy: piece([440, 280, 230, 290], () => opposite({ his: { ...shouts, frown: 0.9, brow: 0.3 } })),
  first: piece([190, 380, 130, 210], () =>
    opposite({ hers: { ...shouts, smile: 0.9, teeth: 1, frown: 0.5 } }),
  ),
  retreats: whole(() => opposite(retreats)),
  whose: whole(() => whose()),
  lost: piece(theirFaces, () => whose(beams, { open: 1.25, brow: 0.8, frown: -0.9, smile: -0.5, gape: 0.3 })),
  proud: piece(theirFaces, () =>
    whose(beams, { open: 0.62, gaze: [1.1, 0.2], brow: 0.2, frown: 0.4, smile: -0.4, gape: 0, blush: 1 }),
  ),
});
