/** Teoric's days away: he sleeps at last, and carries her up a mountain. */
import { glow } from '#art/kit/light';
import { behind } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { type Light, lit } from '#art/kit/people/light';
import { closeUp } from '#art/kit/people/person';
import { varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, patch, picture } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];
const lamp = { rim: '#ffe0a8', air: '#ff9a6a', strength: 0.22, left: true };

const card = (what: string, colour: string): Drawing =>
  `<path d="M-62 -92H62V92H-62z" fill="#fffdf6" ${pen(5, '#5a4a78')}/>${words(what, 0, 26, 70, colour)}`;

const lying = (
  his: Partial<Expression>,
  light: Light,
  wearing: 'private' | 'withoutCoat' = 'private',
): Drawing =>
  at(
    360,
    520,
    lit(
      closeUp('teoric', {
        wearing,
        at: [0, 0],
        head: 430,
        look: { yaw: 16, tilt: 4 },
        mood: { open: 0, smile: 0.1, frown: 0, lean: 0, ...his },
      }),
      light,
      1,
    ),
    1,
    80,
  );

/** As straight as on a plan; the lake makes no sound at all. */
const onDeck = (his: Partial<Expression> = {}): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#ffb87a', '#c0709a'),
    glow(560, 120, 460, '#fff0b8', 0.9),
    '<path d="M40 150h150M300 90h210M120 250h90M560 220h170" stroke="#fff0d0" stroke-width="9" stroke-linecap="round" stroke-opacity=".7"/>',
    '<path d="M-20 300H770V330H-20z" fill="#fffdf6"/>',
    surface(path('-30,330! 790,330! 790,960! -30,960!'), dyed('#ffe8cc'), {
      depth: 26,
      more: [0, 1, 2, 3, 4]
        .map(i => `<path d="M-30 ${372 + i * 118}H790v56H-30z" fill="#8a80c0" fill-opacity=".7"/>`)
        .join(''),
    }),
    lying(his, { ...lamp, rim: '#ffe0a8', air: '#ff9a7a' }),
    surface(path('-30,900! 790,900! 790,1700! -30,1700!'), fabrics.wood, { depth: 16 }),
    '<path d="M-30 1010H790M-30 1170H790M-30 1330H790M-30 1490H790" stroke="#5a3448" stroke-width="6" stroke-opacity=".6"/>',
  );

/** Two in the morning. Between them lies the border that he has built. */
const asleep = (his: Partial<Expression> = {}): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#c8845a', '#8a4a44'),
    surface(path('-30,360 200,300 520,320 790,380! 790,900! -30,900!'), dyed('#f4f0e4'), { depth: 34 }),
    lying(his, lamp, 'withoutCoat'),
    surface(path('-30,850 190,810 380,840 570,806 790,840! 790,1060! -30,1060!'), dyed('#ff8a3a'), {
      depth: 30,
      more: '<path d="M-30 930Q380 890 790 920" fill="none" stroke="#fff3c0" stroke-width="24"/>',
    }),
    surface(path('-30,1050! 790,1050! 790,1700! -30,1700!'), dyed('#f4f0e4'), { depth: 20 }),
    at(200, 1270, card('四', '#3a4a78'), 1.05, -14),
    at(340, 1250, card('五', '#c8403a'), 1.05, -4),
    at(480, 1256, card('六', '#3a4a78'), 1.05, 6),
    at(620, 1290, card('王', '#c8403a'), 1.05, 15),
  );

const evening = { rim: '#fff6e0', air: '#9fc8a8', strength: 0.2 };

/** Fifteen steps up, and she has forgotten her shoes. */
const carried = (hers: Partial<Expression> = {}): Drawing =>
  stack(
    behind('hotSpring', 8, { time: 'day', at: [1350, 812], zoom: 1.2 }),
    lit(
      together(
        varied('onHisBack', { hers: { mood: { smile: -0.3, open: 0.8, blush: 0.7, lean: 0, ...hers } } }),
        {
          who: ['teoric', 'lira'],
          wearing: ['private'],
          at: [478, 2330],
          height: 2060,
          bottom: HEIGHT,
        },
      ),
      evening,
      1.2,
    ),
  );

const whole = (draw: () => Drawing) => picture(WIDTH, HEIGHT, draw);

/** Where his face is when he lies. */
const face = [110, 360, 330, 330] as const;
const onBoard = (name: string): string => `pack/chapter18/rest/${name}.png`;

export const teoricOnBoard: Catalogue = {
  [onBoard('deck')]: whole(() => onDeck()),
  // It is too quiet.
  [onBoard('awake')]: patch(
    whole(() => onDeck({ open: 0.9, smile: -0.1 })),
    ...face,
  ),
  [onBoard('asleep')]: whole(() => asleep()),
  // Nobody speaks any more.
  [onBoard('frowns')]: patch(
    whole(() => asleep({ frown: 0.9, smile: -0.4 })),
    ...face,
  ),
  [onBoard('wakes')]: patch(
    whole(() => asleep({ open: 0.45, smile: 0.3 })),
    ...face,
  ),
};

export const teoricInTheHills: Catalogue = { 'pack/chapter19/carried.png': whole(() => carried()) };
