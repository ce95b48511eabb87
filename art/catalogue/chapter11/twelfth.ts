/** Halden's best ending: he opens a door of the bureau, and eleven people sit there with their numbers. And one more. */

import { thermos } from '#art/catalogue/album/keepsakes';
import { glow } from '#art/kit/light';
import { FOOT, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { milkTea } from '#art/kit/people/cast/things/food';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, type PersonName } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, stack, words } from '#art/kit/shapes';
import { keptSlice } from '#art/kit/things/cake';
import type { Drawing } from '#art/picture';

const noon = { rim: '#fff2cc', air: '#b8a8d8', strength: 0.16 };

/** Tea, cake, and nine other trades. */
const others: readonly PersonName[] = [
  'pell',
  'teaSeller',
  'grandpa',
  'student',
  'sunglassesMan',
  'passerBy',
  'paleGirl',
  'bigFan',
  'gamer',
  'fanGirl',
  'reporter',
];

const slip = (number: number): Drawing =>
  stack(
    surface(path('-60,-44! 60,-46! 62,44! -58,46!'), dyed('#fffaf0'), { depth: 4 }),
    words(String(number), 0, 26, 74, '#c8384a'),
  );

/** Along the wall, the last one nearest to us. */
const bench = (): Drawing =>
  others
    .map((who, i) => ({ who, number: 11 - i, size: 0.84 ** i }))
    .reverse()
    .map(({ who, number, size }) => {
      const x = 330 + 330 * size;
      const y = 330 + 130 * size;
      return stack(
        closeUp(who, {
          at: [x, y],
          head: 215 * size,
          look: { yaw: 12, pitch: 0 },
          mood: { smile: 0.5, lean: 0 },
          light: noon,
          // she is nearest, and covers the rest of the others
          bottom: y + (number === others.length ? HEIGHT : 430 * size),
        }),
        at(x + 14 * size, y + 250 * size, slip(number), size * 0.9, -4),
      );
    })
    .join('');

const corridor = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#d8d0e8', '#a898c4'),
    distant(
      stack(
        '<path d="M-20 -20H340V600H-20z" fill="#c0b4d8"/><path d="M40 90H250V600H40z" fill="#8878ac"/><path d="M340 -20H770V700H340z" fill="#e8e0f0"/>',
        `<circle cx="560" cy="150" r="66" fill="#fffaf4" stroke="#5a4a80" stroke-width="12"/><path d="M560 150L548 104M560 150L522 166" stroke="#5a4a80" stroke-width="9" stroke-linecap="round"/>`,
      ),
      3,
    ),
    glow(420, 120, 360, '#fff4d0', 0.6),
    distant(bench(), 1.6),
  );

/** Before anybody has said why they have come: what one of them has poured for her, and another one has cut. */
const treated = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#e8e0f0', '#d8d0e8'),
    at(-300, -200, corridor(), 1.3),
    surface(path('-20,940! 770,940! 770,1700! -20,1700!'), fabrics.wood, { depth: 12 }),
    at(230, 1330, milkTea(), 2),
    at(510, 1420, keptSlice(), 1.4),
  );

/** What he wears to work, for the last time in his hands. */
const coat = (): Drawing =>
  stack(
    surface(path('150,1220! 620,1210! 660,1440! 120,1450!'), dyed('#2c2440'), {
      depth: 22,
      more: '<path d="M160 1300Q390 1330 640 1290M385 1215L372 1330L392 1445" fill="none" stroke="#15102a" stroke-width="6"/><path d="M300 1216L385 1300L470 1212" fill="none" stroke="#6a5c90" stroke-width="8"/>',
    }),
    closeHand('halden', {
      wearing: 'private',
      hold: 'take',
      wrist: [60, 1500],
      angle: -38,
      arm: 130,
      long: 230,
      light: noon,
    }),
    closeHand('halden', {
      wearing: 'private',
      hold: 'take',
      wrist: [700, 1500],
      angle: -142,
      arm: 50,
      long: 230,
      left: true,
      light: noon,
    }),
  );

interface State {
  hers?: Partial<Expression>;
  hasCoat?: boolean;
}

const waits = ({ hers, hasCoat }: State = {}): Drawing =>
  stack(
    corridor(),
    closeUp('lira', {
      at: [236, 500],
      head: 420,
      look: { yaw: 6, pitch: 0, tilt: -7 },
      mood: { open: 1, smile: 0.5, lean: 0.2, brow: 0.3, frown: -0.5, blush: 0.6, ...hers },
      reach: [
        { to: [262, 1356], hold: 'take', angle: -10 },
        { to: [522, 898], hold: 'take', angle: -126 },
      ],
      held: stack(at(430, 800, slip(12), 1.3, 6), hasCoat ? '' : at(390, 1320, thermos(), 0.9)),
      light: noon,
    }),
    hasCoat ? coat() : '',
  );

export const twelfth = inFolder('pack/chapter11/bg_5/hd/twelfth', {
  treated: whole(treated),
  waits: whole(() => waits()),
  coat: piece(FOOT, () => waits({ hasCoat: true })),
  says: piece([70, 360, 340, 340], () =>
    waits({ hers: { smile: 0.8, gape: 0.35, open: 0.9, squint: 0.3, blush: 0.9 } }),
  ),
});
