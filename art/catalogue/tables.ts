/** What people sit at while they speak. It begins just behind the words and goes on below the longest phones. */
import { mild, pot, spicy } from '#art/catalogue/chapter1/hotPot';
import { glow } from '#art/kit/light';
import { type Fabric, surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { at, pen, stack, words } from '#art/kit/shapes';
import { keptSlice } from '#art/kit/things/cake';
import { coffee as pouredCoffee, cocoa as saltedCocoa } from '#art/kit/things/cups';
import { keyboard, mouse } from '#art/kit/things/desk';
import { steam } from '#art/kit/things/kitchen';
import { bubbleTea } from '#art/kit/things/props';
import {
  ballpoint,
  bottle,
  breadsticks,
  chopsticks,
  drumstick,
  eggs,
  fork,
  headset,
  microphone,
  mug,
  paper,
  phone,
  plate,
  rice,
  slices,
  soup,
  tray,
} from '#art/kit/things/table';
import { type Catalogue, type Drawing, picture } from '#art/picture';

const HEIGHT = 800;
const ink = pen(6);
const hot = ['#ff6a2c', '#7a1418', '#ffb04a', '#e8382c'];

/** Seen from our side; the edge farthest from us shows beside the words. */
const top = (of: Fabric, ...on: Drawing[]): Drawing =>
  stack(
    surface(path(`-20,14! 770,14! 770,${HEIGHT + 20}! -20,${HEIGHT + 20}!`), of, { depth: 6 }),
    `<path d="M-20 2H770V20H-20z" fill="${of.light}" ${ink}/>`,
    ...on,
  );

/** Along the grain of the wood. */
const grain = (of: Fabric): Drawing =>
  [150, 330, 560]
    .map(
      (y, i) =>
        `<path d="M-20 ${y}Q${200 + i * 120} ${y - 14} 400 ${y + 4}T770 ${y - 6}" fill="none" stroke="${of.shade}" stroke-width="${4 + i * 2}" stroke-opacity=".45"/>`,
    )
    .join('');

const wooden = (...on: Drawing[]): Drawing => top(fabrics.wood, grain(fabrics.wood), ...on);

/** At Lira's: a pot for both, his bowl and hers. */
const supper = (): Drawing =>
  wooden(
    glow(380, 60, 420, '#ffd9a0', 0.5),
    at(590, 160, soup(184, '#c4281f', hot, '#8a86ac')),
    at(140, 122, plate(118, slices('#e0504a'))),
    at(345, 176, rice(76, '#9fc4e8')),
    at(330, 450, rice(132, '#f6d0a0')),
    at(480, 430, chopsticks(220), 1, -14),
  );

/** In the hot-pot place: red for whoever dares, and white. */
const hotPot = (): Drawing =>
  wooden(at(60, 40, pot(spicy, mild).draw(), 1.1), at(560, 620, chopsticks(190), 1, -14));

/** The same table with nothing to eat: two mugs. */
const tea = (): Drawing =>
  wooden(
    glow(420, 60, 420, '#ffd9a0', 0.45),
    at(280, 190, mug(62, '#8fb8e0')),
    at(520, 400, mug(94, '#f2c14e')),
  );

/** By the window of a cafe, with the salt that only one person would think of. */
const cocoa = (): Drawing =>
  wooden(
    glow(420, 60, 420, '#ffe8c0', 0.5),
    at(200, 200, pouredCoffee(), 0.6),
    at(510, 400, saltedCocoa(), 0.9),
  );

/** In the game cafe: whoever sits opposite has just been playing. */
const cafe = (): Drawing =>
  top(
    fabrics.pad,
    glow(370, 120, 420, '#ff9ab0', 0.3),
    at(380, 76, keyboard(230, 205, 120, false)),
    at(660, 130, mouse(), 1.1, 180),
    bubbleTea(130, 60, 0.95),
    at(560, 420, phone(), 1, 12),
  );

/** In a club's training room. */
const training = (bottleAt = 90): Drawing =>
  top(
    dyed('#4a5078'),
    glow(370, 60, 420, '#9fd4ff', 0.3),
    at(330, 76, keyboard(230, 205, 120, false)),
    at(610, 130, mouse(), 1.1, 180),
    at(560, 420, headset('#ff6f5a'), 1.1, -8),
    at(bottleAt, 230, bottle('#4a7ac8')),
  );

/** Where something is signed, or filled in. */
const desk = (cup = mug(78, '#fffaf2')): Drawing =>
  wooden(
    glow(370, 60, 380, '#fff0c8', 0.35),
    at(300, 170, paper(), 1, -4),
    at(520, 180, ballpoint(), 1, -50),
    at(620, 380, cup),
  );

/** At the bureau for games: the tea that they give to whoever comes. */
const bureau = (drink: string): Drawing =>
  desk(mug(78, '#fffaf2', drink) + words('安', 0, -14, 74, '#4f8a70'));

/** A doctor's, with everything in its place. */
const doctor = (): Drawing =>
  wooden(
    glow(370, 60, 380, '#fff6e0', 0.4),
    at(250, 160, paper(5, '#ffffff')),
    at(470, 150, ballpoint(), 1, -90),
    at(600, 170, mug(58, '#5fa88c', '#8a9a4a')),
    at(470, 400, paper(9, '#dff0e8'), 1.1),
  );

const canteen = (): Drawing =>
  top(
    dyed('#c8d8dc'),
    at(380, 140, tray(), 0.86),
    at(400, 440, tray(), 1.25),
    at(690, 230, bottle('#ffb35c')),
  );

/** Her noodles have got cold, and somebody has got hold of a leg for her. */
const noodles = (): Drawing =>
  top(
    dyed('#c8d8dc'),
    `<path d="M130 96H610L676 330Q678 356 650 356H90Q62 356 64 330z" fill="#5a9c8c" ${ink}/><path d="M148 112H592L650 324H90z" fill="#7fc0b0"/>`,
    at(250, 214, soup(112, '#f2c25a', ['#8fc06a'], '#fff6e8')),
    ...['#b8803c', '#fff0c4'].map(
      (colour, i) =>
        `<path d="M176 150q34 -22 66 0t76 -4M186 164q40 -20 70 0t66 -6M204 136q30 -14 54 0t50 -2M212 176q30 -14 74 -2" fill="none" stroke="${colour}" stroke-width="${11 - i * 4}" stroke-linecap="round"/>`,
    ),
    at(480, 220, plate(104, at(-16, -26, drumstick, 0.72))),
    at(310, 300, chopsticks(170), 1, -4),
    at(690, 230, bottle('#ffb35c')),
  );

/** Somebody sits up in bed. */
const blanket = (colour: string) => (): Drawing =>
  surface(
    path(`-40,70! 60,26 200,6 330,30 440,50 560,14 680,4 800,50! 800,${HEIGHT + 20}! -40,${HEIGHT + 20}!`),
    dyed(colour),
    {
      depth: 30,
      folds: [
        [path('200,20 250,190 220,390'), 26],
        [path('420,60 390,260 300,430'), 26],
        [path('650,20 570,200 550,420'), 24],
      ],
    },
  );

/** In a car one looks back over one's own seat. */
const seat = (): Drawing =>
  surface(
    path(`-40,120! 30,40 140,22 375,14 610,22 720,40 800,120! 800,${HEIGHT + 20}! -40,${HEIGHT + 20}!`),
    dyed('#4a4668'),
    {
      depth: 26,
      ridges: [[path('40,96 190,66 375,60 560,66 710,96'), 9]],
      folds: [
        [path('190,70 176,330 190,600'), 16],
        [path('560,70 574,330 560,600'), 16],
      ],
    },
  );

/** Between a guest and whoever sells or takes something in. */
const counter = (): Drawing =>
  top(
    dyed('#f2d6b8'),
    `<path d="M-20 260H770V${HEIGHT + 20}H-20z" fill="#b8604c" ${ink}/><path d="M-20 260H770V288H-20z" fill="#8a3f3a"/>`,
    [0, 1, 2, 3, 4, 5]
      .map(i => `<path d="M${i * 140 + 10} 310V${HEIGHT + 20}" stroke="#8a3f3a" stroke-width="7"/>`)
      .join(''),
    at(
      620,
      130,
      '<path d="M-64 0Q-60 -70 0 -74Q60 -70 64 0z" fill="#f6c24a" stroke="#3a2340" stroke-width="6"/><path d="M-76 0H76V16H-76z" fill="#8a5a3c" stroke="#3a2340" stroke-width="6"/><path d="M-10 -92H10V-72H-10z" fill="#f6c24a" stroke="#3a2340" stroke-width="6"/>',
    ),
  );

/** Noodles, dumplings or rice balls: whatever a bowl hides. */
const bowls = (): Drawing =>
  wooden(
    glow(380, 60, 420, '#ffd9a0', 0.5),
    at(270, 190, soup(104, '#efd9a0', ['#fffaf0', '#8fc06a', '#fff6e0', '#fffaf0'], '#7fa8d8')),
    at(270, 60, steam(150, 130, 0.5)),
    at(560, 400, soup(140, '#efd9a0', ['#fffaf0', '#8fc06a', '#fff6e0', '#fffaf0'], '#e0705a')),
    at(560, 230, steam(190, 150, 0.5)),
    at(100, 300, chopsticks(200), 1, -12),
  );

const breakfast = (): Drawing =>
  wooden(
    glow(300, 60, 420, '#fff6d8', 0.5),
    at(180, 130, plate(118, breadsticks())),
    at(470, 140, plate(104, eggs())),
    at(640, 190, mug(56, '#f0f4fa', '#fff8ea')),
    at(420, 430, mug(88, '#f2c14e', '#fff8ea')),
  );

/** Something is celebrated, or one pretends. Couples get one fork. */
const cake = (): Drawing =>
  wooden(
    glow(380, 100, 420, '#ffd9a0', 0.5),
    at(380, 200, keptSlice(), 1.5),
    at(125, 205, fork(), 0.72, 75),
    at(630, 170, mug(56, '#8fb8e0')),
    at(560, 430, mug(86, '#f2c14e')),
  );

/** Before reporters. */
const press = (): Drawing =>
  top(
    dyed('#2c3a78'),
    at(170, 230, microphone('#ff6f5a')),
    at(300, 200, microphone('#ffd27a')),
    at(560, 240, microphone('#7fe0ff')),
    at(670, 200, bottle('#4a7ac8'), 0.8),
  );

const drawn: Record<string, () => Drawing> = {
  supper,
  hotPot,
  bowls,
  breakfast,
  tea,
  cocoa,
  cake,
  cafe,
  training: () => training(),
  rightHanded: () => training(700),
  press,
  desk: () => desk(),
  bureau: () => bureau('#d89a4a'),
  emptied: () => bureau('#e4d6c4'),
  doctor,
  canteen,
  noodles,
  seat,
  counter,
  bed: blanket('#6f82cc'),
  bunk: blanket('#b79ae0'),
  sickbed: blanket('#a8d0d8'),
};

export const tablePictures: Catalogue = Object.fromEntries(
  Object.entries(drawn).map(([name, draw]) => [`pack/table/${name}.png`, picture(750, HEIGHT, draw)]),
);
