/** The year after with Teoric: one coat at sea, warm water, an arrow. */
import { colours } from '#art/kit/colours';
import type { Moment } from '#art/kit/interface/picture-card';
import { glow } from '#art/kit/light';
import { foliage } from '#art/kit/outdoors/street';
import { distant } from '#art/kit/people/draw/paint';
import type { Point } from '#art/kit/people/draw/points';
import { closeUp } from '#art/kit/people/person';
import { type Couple, varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, flood, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const colour = colours.teoric;

const inTheWind = varied('fromBehind', {
  from: 30,
  his: {
    mood: { smile: 0.8, lean: 0, open: 0.6, frown: -0.5, blush: 0.8 },
    cloth: { wind: 0.5 },
    act: { lean: [6, 14, 22], sway: [-6, 0, 12], look: [22, -22, -10] },
  },
  hers: {
    mood: { smile: 1, lean: 0, open: 0.8, squint: 0.4, blush: 0.9 },
    cloth: { wind: 0.5 },
    act: { look: [-66, 16, 8] },
  },
});

/** The sun takes a third of the sky, and goes down behind them. */
const eveningAtSea = (): Drawing =>
  stack(
    flood(750, 1624, '#7a5ab0', '#ffb47a'),
    glow(375, 640, 620, '#ffe0a0', 0.9),
    '<circle cx="375" cy="640" r="300" fill="#fff0b8"/>',
    '<path d="M-20 800H770V1630H-20z" fill="#d8788a"/><path d="M-20 800H770V812H-20z" fill="#fff0c8"/><path d="M170 850H590M240 900H520M130 950H330M430 956H640M20 1010H220M560 1020H740" stroke="#fff0b8" stroke-width="11" stroke-linecap="round"/>',
    // gulls
    '<path d="M96 250q22 -24 44 0q22 -24 44 0M600 170q16 -18 32 0q16 -18 32 0M640 330q12 -14 24 0q12 -14 24 0" fill="none" stroke="#fff6e0" stroke-width="7" stroke-linecap="round"/>',
  );

/** “Bring a coat.” There was only one. */
const yacht = (): Drawing =>
  stack(
    eveningAtSea(),
    together(inTheWind, {
      who: ['teoric', 'lira'],
      wearing: ['withoutCoat', 'paleCoat'],
      at: [480, 1820],
      height: 1540,
      bottom: 1500,
      light: { rim: '#fff0b8', air: '#ff8a6a', strength: 0.35 },
    }),
    '<path d="M-20 1170H770V1196H-20z" fill="#ffffff"/><path d="M90 1196V1624M660 1196V1624M-20 1320H770" stroke="#f4f0ff" stroke-width="14"/><path d="M-20 1196H770V1204H-20z" fill="#b8a0c8"/>',
  );

/** He has asked somebody how one does this, and written it down. */
const confession = varied('cheek', {
  joined: ['shake', 'his.right', 'hers.left'],
  from: 80,
  his: {
    mood: { smile: 0.3, lean: 0, open: 0.9, frown: -0.9, blush: 1 },
    act: {
      hips: '0,4,0',
      lean: [0, 6, 12],
      right: ['1.15,4.9,-0.3', 'relaxed', '-0.4,-1,-0.6'],
      left: ['-0.62,4.5,0.6', 'pinch', '-1,0,0.6', '0.1,-1,0'],
      feet: [
        ['0.3,0.3,-0.3', '1,0,-0.1'],
        ['-0.3,0.3,0.3', '1,0,0.1'],
      ],
    },
  },
  hers: {
    at: '1.95,0,0',
    feels: {},
    mood: { smile: 1, lean: 0, open: 0.8, squint: 0.4, blush: 1, tears: 1 },
    act: {
      lean: [0, 2, 8],
      look: [0, 12, 0],
      right: ['0.7,5.7,-0.2', 'fist', '-0.2,-1,-0.7', '0.2,1,0.3'],
      left: ['1,4.9,0.3', 'clasp', '-0.4,-1,0.6'],
    },
  },
  order: 'his.right hers.left hands his hers',
});

/** An afternoon in March: bamboo, a lantern, and somebody who wants to know whether her advice was any good. */
const garden = (): Drawing =>
  stack(
    flood(750, 1624, '#86c4ee', '#fdeedd'),
    distant(
      '<path d="M-20 500Q120 300 260 420Q420 260 560 400Q680 320 770 430V900H-20z" fill="#8fb4b8"/>',
      5,
    ),
    at(60, 400, foliage(460, 360, '#f2a0b8', 5)),
    closeUp('mirela', {
      mood: 'joking',
      look: { yaw: 26 },
      eyes: 'ahead',
      at: [654, 440],
      head: 150,
      bottom: 620,
      light: 'day',
    }),
    '<path d="M-20 1040H770V1330H-20z" fill="#d9cbae"/>',
    Array.from(
      { length: 17 },
      (_, i) =>
        `<path d="M${i * 46 - 16} ${500 + ((i * 7) % 3) * 8}h40V1100h-40z" fill="${i % 2 ? '#c8a868' : '#b8945a'}" stroke="#5a3a4c" stroke-width="4"/>`,
    ).join(''),
    '<path d="M-20 560H770V584H-20z M-20 860H770V884H-20z" fill="#6a4450"/>',
    at(
      330,
      -40,
      `<path d="M0 0V80" stroke="#5a3a4c" stroke-width="6"/><path d="M-36 80H36Q60 150 36 220H-36Q-60 150 -36 80z" fill="#fff0c0" stroke="#8a3c44" stroke-width="6"/><path d="M-50 120H50M-52 176H52" stroke="#e8b070" stroke-width="4"/>`,
    ),
  );

/** The warm water is in front of them, and nobody has a foot in it yet. */
const hotSpring = (): Drawing =>
  stack(
    garden(),
    together(confession, {
      who: ['teoric', 'lira'],
      wearing: ['private'],
      at: [480, 1740],
      height: 1460,
      bottom: 1500,
      light: 'day',
    }),
    at(
      626,
      918,
      `<path d="M-56 -62H52V60H-56z" fill="#fffdf6" stroke="#3a2340" stroke-width="4"/>${words('一、看她', -2, -14, 27, '#3a4a7c')}${words('二、说', -2, 30, 27, '#3a4a7c')}`,
      1,
      9,
    ),
    '<path d="M-20 1290H770V1630H-20z" fill="#6fb4ac"/><path d="M60 1370H240M420 1400H690" stroke="#dff6ee" stroke-width="9" stroke-linecap="round"/>',
    [0, 1, 2, 3, 4, 5]
      .map(
        i =>
          `<path d="M${i * 140 - 60} 1300q-10 -${60 + ((i * 13) % 30)} 60 -${66 + ((i * 17) % 30)}q90 -6 96 70q-70 30 -156 -4z" fill="${i % 2 ? '#8a86a8' : '#a09ab8'}" stroke="#3a2a5c" stroke-width="5"/>`,
      )
      .join(''),
    // steam
    '<g fill="none" stroke="#ffffff" stroke-linecap="round" stroke-opacity=".3"><path d="M70 1250q-50 -80 6 -150t0 -130" stroke-width="30"/><path d="M690 1260q-50 -90 10 -170t0 -120" stroke-width="34"/></g>',
  );

const aiming: Couple = {
  from: 80,
  his: {
    mood: { smile: 0.6, lean: 0, open: 0.8, frown: -0.4, blush: 0.5 },
    act: {
      hips: '-0.1,4.05,0',
      lean: [2, 8, 14],
      look: [0, -20, 0],
      right: ['@0.5,5.7,-0.4', 'clasp', '-1,0.1,-0.8'],
      left: ['@1,5.3,0.4', 'rest', '-0.2,-1,0.6'],
      feet: [
        ['0.3,0.3,-0.5', '1,0,-0.2'],
        ['-0.8,0.3,0.4', '1,0,0.3'],
      ],
    },
  },
  hers: {
    at: '1.3,0,0',
    mood: { smile: 0.2, lean: 0, open: 1, blush: 1 },
    act: {
      hips: '0,3.9,0',
      lean: [0, -2, -4],
      look: [0, 2, 0],
      right: ['0.7,5.6,-0.2', 'fist', '-1,0.1,-0.8', '1,0,0'],
      left: ['2.1,5.5,0.1', 'grip', '-0.2,-1,0.6', '1,0.2,0'],
      feet: [
        ['0.6,0.3,-0.3', '1,0,-0.2'],
        ['-0.6,0.3,0.3', '1,0,0.3'],
      ],
    },
  },
  order: 'his.right hers.right his hers hers.left his.left',
};

/** Whoever shoots beside her is better today than ever before. */
const range = (): Drawing => {
  const target = (x: number, number: string): Drawing =>
    at(
      x,
      330,
      `<path d="M-50 60L-84 250M50 60L84 250" stroke="#8a5a3c" stroke-width="14"/><circle r="96" fill="#fffaf0" stroke="#5a3a4c" stroke-width="6"/><circle r="68" fill="#5a9ccc"/><circle r="42" fill="#e4605a"/><circle r="18" fill="#ffd85a"/>${words(number, 0, -112, 60, '#5a3a4c')}`,
    );
  return stack(
    flood(750, 1624, '#fff2cc', '#f0c89a'),
    distant(
      '<path d="M-20 60H770V560H-20z" fill="#cfe4b0"/><path d="M-20 60H770V150Q600 260 420 170Q200 280 -20 180z" fill="#8fbc84"/><path d="M-20 560H770V600H-20z" fill="#a8785a"/>',
      4,
    ),
    target(150, '5'),
    target(420, '6'),
    '<path d="M420 330L512 268" stroke="#5a3a4c" stroke-width="9"/><path d="M506 250l34 -12l-8 36l-26 12z" fill="#e4605a"/>',
    '<path d="M-20 60L300 -20H560L-20 900z M-20 1100L700 -20H860L-20 1360z" fill="#fff8dc" fill-opacity=".35"/>',
  );
};

/** Its grip in one fist, its string in the other. */
export const drawnBow = ([x, y]: Point, [stringX, stringY]: Point): Drawing =>
  stack(
    `<path d="M${x + 96} ${y - 350}L${stringX} ${stringY}L${x + 96} ${y + 350}" fill="none" stroke="#fffaf4" stroke-width="5"/>`,
    `<path d="M${x + 96} ${y - 350}Q${x + 20} ${y - 250} ${x} ${y}Q${x + 20} ${y + 250} ${x + 96} ${y + 350}" fill="none" stroke="#3a2340" stroke-width="27" stroke-linecap="round"/><path d="M${x + 96} ${y - 350}Q${x + 20} ${y - 250} ${x} ${y}Q${x + 20} ${y + 250} ${x + 96} ${y + 350}" fill="none" stroke="#c8703a" stroke-width="16" stroke-linecap="round"/>`,
    `<path d="M${stringX} ${stringY}L${x - 20} ${y - 20}" stroke="#3a2340" stroke-width="9"/>`,
  );

/** “你离我太近了。” “这样才教得准。” */
const archery = (): Drawing =>
  stack(
    range(),
    drawnBow([74, 806], [290, 780]),
    together(aiming, {
      who: ['teoric', 'lira'],
      wearing: ['private'],
      at: [620, 1570],
      height: 1240,
      bottom: 1500,
      light: 'day',
    }),
  );

export const teoricStories: Moment[] = [
  { title: 'Teoric . 游艇篇', colour, paint: yacht, closeUp: [375, 560, 480] },
  { title: 'Teoric . 温泉篇', colour, paint: hotSpring, closeUp: [330, 520, 600] },
  { title: 'Teoric . 射箭篇', colour, paint: archery, closeUp: [460, 560, 500] },
];
