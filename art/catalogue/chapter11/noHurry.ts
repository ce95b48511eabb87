/** Halden's sad ending: he leaves everything in order, and nobody asks him to stay. */

import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack, words } from '#art/kit/shapes';
import { tabletop } from '#art/kit/things/desk';
import type { Drawing } from '#art/picture';

const GREEN = '#2f6f5c';

const sheet = (...lines: string[]): Drawing =>
  stack(
    surface(path('-150,-130! 150,-130! 150,130! -150,130!'), dyed('#fffaf0'), { depth: 7 }),
    lines.map((line, i) => words(line, 0, (i - (lines.length - 1) / 2) * 84 + 24, 70, GREEN)).join(''),
  );

/** Hers has no lower end yet. */
const hers = (): Drawing =>
  stack(
    surface(path('-130,-250! 130,-250! 130,900! -130,900!'), dyed('#fffaf0'), { depth: 8 }),
    surface(path('-146,-290 146,-290 154,-262 146,-234 -146,-234 -154,-262'), dyed('#e8dcc8'), { depth: 9 }),
    words('Lira', 0, -140, 86, GREEN),
    Array.from(
      { length: 24 },
      (_, i) => `<path d="M-96 ${-84 + i * 40}H${96 - ((i * 47) % 70)}" stroke="#6a9c8a" stroke-width="8"/>`,
    ).join(''),
  );

/** One for everybody, in large letters. */
const notes = (hasHers = false): Drawing =>
  stack(
    tabletop(),
    at(180, 330, sheet('疼了，', '就说。'), 1, -5),
    at(196, 650, sheet('手机放', '门外。'), 1, 4),
    hasHers ? at(520, 470, hers(), 1, 2) : at(500, 540, sheet('少喊', '两句。'), 1, 3),
    hasHers
      ? ''
      : closeHand('halden', {
          wearing: 'white',
          hold: 'pen',
          wrist: [690, 800],
          angle: -128,
          arm: 60,
          long: 210,
          light: 'day',
        }),
  );

const ruler = (): Drawing =>
  stack(
    surface(path('-250,-30! 250,-30! 250,30! -250,30!'), dyed('#f0cf7a'), { depth: 6 }),
    `<path d="${Array.from({ length: 20 }, (_, i) => `M${i * 25 - 236} -28v${i % 5 ? 16 : 28}`).join('')}" ${pen(4)}/>`,
  );
const aPen = (): Drawing =>
  stack(
    '<path d="M-170 10H176" stroke="#3a2340" stroke-width="26" stroke-opacity=".25" stroke-linecap="round"/>',
    surface(path('-180,-15! 120,-15! 186,0! 120,15! -180,15!'), dyed('#3a8a70'), { depth: 6 }),
    `<path d="M-180 -15H-60V15H-180z" fill="#24584a" ${pen(4)}/><path d="M-150 -22H-74" stroke="#f0d48a" stroke-width="9" stroke-linecap="round"/>`,
  );

/** What is left on his desk. Everything lies straight but for one thing. */
const desk = (turn: number): Drawing =>
  stack(
    tabletop(),
    at(
      300,
      360,
      stack(
        surface(path('-210,-150! 210,-150! 210,150! -210,150!'), dyed('#8fc4b0'), { depth: 10 }),
        `<path d="M-130 -70H130V40H-130z" fill="#fffaf0" ${pen(5)}/>`,
        words('交接', 0, 10, 70, GREEN),
      ),
    ),
    at(340, 590, ruler()),
    at(340, 740, aPen(), 1.1, turn),
    at(
      375,
      1390,
      stack(
        surface(path('-230,-90! 230,-90! 230,90! -230,90!'), dyed('#f4f0e6'), { depth: 10 }),
        words('Halden', 0, 32, 96, GREEN),
      ),
    ),
  );

const lantern = (isLit: boolean): Drawing =>
  stack(
    isLit ? glow(0, 0, 150, '#ffb45a', 0.8) : '',
    `<path d="M0 -120V-70" ${pen(8)}/><path d="M-50 -44L-32 -72H32L50 -44z" fill="#8a4a3c" ${pen(6)}/><path d="M-48 -44H48L36 66H-36z" fill="${isLit ? '#fff0b8' : '#4a4470'}" ${pen(6)}/><path d="M0 -44V66M-42 66H42V84H-42z" fill="#8a4a3c" ${pen(6)}/>`,
    isLit ? '<path d="M0 52C-34 30 -14 4 0 -24C14 4 34 30 0 52z" fill="#ff9a3c"/>' : '',
  );

/** Whoever sits here has nobody to talk to. */
const stool = (): Drawing =>
  stack(
    `<path d="M-70 10L-96 190M70 10L96 190M-22 14L-30 160M22 14L30 160" ${pen(20, '#4a2c3c')}/>`,
    surface(path('-110,-24 0,-42 110,-24 116,4 0,24 -116,4'), dyed('#b87850'), { depth: 12 }),
  );

/** The wall of his city at night, and a place that is free. */
const wall = (): Drawing =>
  stack(
    behind('gameCity', 5, { time: 'night', at: [1350, 760], zoom: 1.1 }),
    '<path d="M-20 250L770 96" stroke="#2a1c44" stroke-width="12"/>',
    [0, 1, 2, 3, 4].map(i => at(70 + i * 150, 290 - i * 30, lantern(i !== 2), 1 - i * 0.09)).join(''),
    at(
      0,
      -130,
      stack(
        surface(
          path(
            `-20,560! 120,560! 120,640! 230,640! 230,560! 400,560! 400,640! 510,640! 510,560! 680,560! 680,640! 770,640! 770,${HEIGHT + 190}! -20,${HEIGHT + 190}!`,
          ),
          dyed('#6a5484'),
          { depth: 20 },
        ),
        '<path d="M-20 700H770M-20 770H770M-20 836H770M90 700v70M300 700v70M520 700v70M700 700v70M190 770v66M420 770v66M620 770v66M80 836v64M310 836v64M540 836v64" stroke="#584674" stroke-width="6"/>',
        `<path d="M-20 900H${WIDTH}" ${pen(8, '#3a2a5c')}/><path d="M-20 900H770V${HEIGHT + 190}H-20z" fill="#4a3868"/>`,
        at(372, 730, stool()),
      ),
    ),
  );

export const noHurry = inFolder('pack/chapter11/bg_5/hd/noHurry', {
  notes: whole(() => notes()),
  hers: piece([330, 160, 420, 1464], () => notes(true)),
  desk: whole(() => desk(-17)),
  straight: piece([110, 650, 470, 180], () => desk(0)),
  wall: whole(wall),
});
