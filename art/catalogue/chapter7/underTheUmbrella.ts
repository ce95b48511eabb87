/** Episode 1: it rains, she has no hand left, and he has a cake and a fork. */
import { glow } from '#art/kit/light';
import { inFolder, piece, whole } from '#art/kit/moment';
import { cake } from '#art/kit/people/cast/things/food';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, view } from '#art/picture';

/** A shop window lights them from the right, and the umbrella's red lies on everybody. */
const evening = { rim: '#ffd08a', air: '#7a3c8c', strength: 0.4 };

/** We stand under it, too. */
const canopy = (): Drawing => {
  const hub = [120, -150] as const;
  const tips = [
    [-160, 250],
    [30, 300],
    [270, 318],
    [520, 300],
    [740, 250],
    [930, 160],
  ] as const;
  const rim = tips
    .slice(1)
    .map(([x, y], i) => {
      const [px, py] = tips[i] as (typeof tips)[number];
      return `Q${(px + x) / 2} ${(py + y) / 2 - 62} ${x} ${y}`;
    })
    .join('');
  const shape = `M-160 -20V250${rim}V-20z`;
  return stack(
    `<path d="${shape}" fill="#c22c46" stroke="#4a1030" stroke-width="7" stroke-linejoin="round"/>`,
    ...tips.slice(1).map(([x, y], i) => {
      const [px, py] = tips[i] as (typeof tips)[number];
      return i % 2
        ? ''
        : `<path d="M${hub[0]} ${hub[1]}L${px} ${py}Q${(px + x) / 2} ${(py + y) / 2 - 62} ${x} ${y}z" fill="#e04a50" fill-opacity=".75"/>`;
    }),
    `<path d="${tips.map(([x, y]) => `M${hub[0]} ${hub[1]}L${x} ${y}`).join('')}" stroke="#5a1434" stroke-width="7"/>`,
    inside(shape, glow(560, 120, 360, '#ffb060', 0.5)),
    ...tips.map(
      ([x, y]) =>
        `<path d="M${x} ${y}v14" stroke="#e8e0f0" stroke-width="9" stroke-linecap="round"/><path d="M${x} ${y + 26}q11 20 0 27q-11 -7 0 -27z" fill="#e6f4ff"/>`,
    ),
  );
};

/** The dinosaur sits in it, or looks out of it. */
export const cakeBox = (isOpen = false): Drawing =>
  stack(
    surface(path('-190,0! 190,-14! 196,210! -184,226!'), dyed('#fff0e6'), { depth: 10 }),
    isOpen ? '' : surface(path('-206,-40! 206,-56! 200,4! -200,18!'), dyed('#fffaf4'), { depth: 6 }),
    `<path d="M-44 ${isOpen ? -6 : -46}L-40 218" stroke="#f0768a" stroke-width="26"/>`,
    isOpen
      ? ''
      : surface(path('-36,-50 -110,-110 -124,-60'), dyed('#f0768a'), { depth: 6 }) +
          surface(path('-36,-50 40,-116 52,-62'), dyed('#f0768a'), { depth: 6 }),
  );

/** Not a crumb is left. */
const plate = (): Drawing =>
  surface(path('-96,6! -60,24 0,28 60,22 92,4! 40,-8 -40,-8'), dyed('#f4f6fa'), {
    depth: 5,
    more: '<path d="M-62 6Q0 20 60 5" fill="none" stroke="#b8b4d0" stroke-width="3"/><path d="M-20 6q16 4 30 0" fill="none" stroke="#f0a0b0" stroke-width="4" stroke-linecap="round"/>',
  });

const pair = (his: Partial<Expression> = {}, hers: Partial<Expression> = {}, dish = cake()): Drawing =>
  stack(
    canopy(),
    closeUp('varen', {
      wearing: 'modern',
      at: [540, 500],
      head: 340,
      look: { yaw: 44, pitch: -16, tilt: -4 },
      eyes: 'ahead',
      mood: { smile: 0.5, open: 0.8, frown: -0.7, brow: 0.3, lean: 0, blush: 0.4, ...his },
      light: evening,
    }),
    closeUp('lira', {
      at: [205, 600],
      head: 320,
      facing: 'right',
      look: { yaw: -44, pitch: 14, tilt: 2 },
      eyes: 'ahead',
      mood: { open: 1, brow: 0.5, smile: 0.2, lean: 0, blush: 0.5, ...hers },
      reach: [
        { to: [52, 1120], hold: 'fist', angle: -60 },
        { to: [420, 1400], hold: 'cup', angle: 190 },
      ],
      held: stack(
        '<path d="M112 -40L54 1180" stroke="#3a2340" stroke-width="17"/><path d="M109 -40L51 1180" stroke="#b8a8cc" stroke-width="6"/>',
        at(270, 1230, cakeBox(), 1, 4),
      ),
      light: evening,
    }),
    closeHand('varen', {
      wearing: 'modern',
      hold: 'offer',
      wrist: [680, 1330],
      angle: -158,
      arm: 24,
      long: 190,
      light: evening,
    }),
    at(560, 1240, dish, 1.7, -3),
  );

/** A bite of it, on its way. */
const bite = (): Drawing =>
  stack(
    surface(path('-34,-14! 30,-20! 34,24! -30,30!'), dyed('#f0c070'), { depth: 5 }),
    surface(path('-40,-16! -20,-34 10,-38 36,-24! 30,-6 14,-12 2,-2 -14,-8 -28,0'), dyed('#fff4ea'), {
      depth: 4,
    }),
    surface(path('-14,-62 6,-68 22,-56 14,-38 0,-30 -14,-42'), dyed('#e03c4c'), { depth: 5 }),
  );

/** His hand with something small; the fork begins between his fingers. */
const fingers = (x: number, y: number, angle: number, thing: Drawing): Drawing =>
  stack(
    thing,
    closeHand('varen', {
      wearing: 'modern',
      hold: 'pinch',
      wrist: [x, y],
      angle,
      arm: 36,
      long: 170,
      light: evening,
    }),
  );

const handle = (line: string): Drawing =>
  `<g fill="none" stroke-linecap="round"><path d="${line}" stroke="#5a4a78" stroke-width="13"/><path d="${line}" stroke="#f4f0ff" stroke-width="7"/></g>`;

const fork = (): Drawing => fingers(600, 850, -150, handle('M548 792L372 714') + at(356, 700, bite(), 1, 8));

/** Nothing is on it. */
const empty = (): Drawing => fingers(560, 880, -112, handle('M508 742L462 668'));

/** The date is what counts. */
const receipt = (): Drawing =>
  fingers(
    640,
    880,
    -158,
    surface(path('404,716! 494,694! 528,826! 438,850!'), dyed('#fffaf0'), {
      depth: 4,
      more: '<path d="M424 738L482 724M430 760L488 746M436 782L494 768M444 812L474 805" stroke="#8a7a98" stroke-width="5"/>',
    }),
  );

const softly: Partial<Expression> = { smile: 0.7, open: 0.7, frown: -0.9, brow: 0.4, blush: 0.8 };
const chewing: Partial<Expression> = { open: 0, smile: 1, gape: 0, blush: 0.9, brow: 0.6 };
const crumbs =
  '<g fill="#f0c070" stroke="#a8643a" stroke-width="1.5"><circle cx="309" cy="698" r="4"/><circle cx="296" cy="708" r="3"/><circle cx="300" cy="742" r="5"/><circle cx="276" cy="734" r="3.4"/></g><circle cx="314" cy="690" r="5" fill="#fff8f0"/>';
const herFace = [170, 520, 170, 250] as const;

export const underTheUmbrella: Catalogue = inFolder('pack/chapter7/bg_1/umbrella', {
  pair: whole(() => pair()),
  plate: piece([390, 1020, 360, 290], () => pair({}, {}, plate())),
  opens: piece(herFace, () => pair({}, { gape: 1, open: 0.6 })),
  chews: piece(herFace, () => pair({}, chewing) + crumbs),
  softly: piece([380, 460, 220, 260], () => pair(softly)),
  fork: view(460, 420, () => `<g transform="translate(-290 -600)">${fork()}</g>`),
  empty: view(460, 420, () => `<g transform="translate(-290 -600)">${empty()}</g>`),
  receipt: view(460, 420, () => `<g transform="translate(-290 -600)">${receipt()}</g>`),
});
