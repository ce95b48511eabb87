/** What two people do in a dialogue scene while nobody stands before the picture. */
import { focusLines } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { behind } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { bubbleTea } from '#art/kit/things/props';
import { type Catalogue, type Drawing, picture, through } from '#art/picture';

const look = { pitch: -6, tilt: 0 };
const mood = {
  open: 0.72,
  squint: 0.3,
  frown: 0.9,
  brow: -0.1,
  smile: -0.3,
  lean: 0,
  wide: 0.5,
  blush: 0.5,
};
const rival = { eyes: 'ahead', head: 400, light: 'day', mood } as const;
const grip = { hold: 'cup', long: 170 } as const;
const his = { ...grip, wearing: 'private', wrist: [232, 800], angle: -10, arm: 128, left: true } as const;
const alsoHis = { ...grip, wearing: 'modern', wrist: [520, 850], angle: 190, arm: 52 } as const;

/** From each mouth through the lid. */
const straws = [
  [18, '#38201c'],
  [11, '#ff7a6a'],
]
  .map(
    ([width, colour]) =>
      `<path d="M-90 20L-6 130M90 20L10 130" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`,
  )
  .join('');

/** One tea, and neither of the two lets go first. */
const oneCup = (): Drawing =>
  stack(
    flood(750, 1624, '#ffd9a0', '#e89a7a'),
    focusLines(750, 860, [375, 470], '#fff6dc', 0.8),
    at(
      0,
      60,
      stack(
        closeUp('halden', { ...rival, wearing: 'private', at: [118, 360], look: { ...look, yaw: -80 } }),
        closeUp('varen', { ...rival, wearing: 'modern', at: [632, 360], look: { ...look, yaw: 80 } }),
        closeHand('halden', his),
        closeHand('varen', alsoHis),
        bubbleTea(375, 520, 1.25, 0, straws),
        closeHand('halden', { ...his, part: 'fingers' }),
        closeHand('varen', { ...alsoHis, part: 'fingers' }),
      ),
    ),
  );

const cube = (turn: number): Drawing =>
  `<g transform="rotate(${turn})"><path d="M-30 -14L4 -34L34 -14L34 22L0 40L-30 20z" fill="#d4f0fa" ${pen(5, '#5f9ab8')}/><path d="M-30 -14L0 4L34 -14M0 4V40" fill="none" stroke="#ffffff" stroke-width="6"/></g>`;

/** The stall's front. */
const stripes = (foot: number): Drawing =>
  stack(
    flood(750, 1624, '#fff0e0', '#ffd8c8'),
    [0, 1, 2, 3, 4, 5].map(i => `<path d="M${i * 136} 200h68V${foot}h-68z" fill="#ff9a9a"/>`).join(''),
  );

/** She has seen who comes there. */
const drops = (): Drawing =>
  stack(
    stripes(1640),
    focusLines(750, 1000, [500, 560], '#ffffff', 0.8),
    closeUp('teaSeller', {
      at: [270, 370],
      head: 380,
      look: { yaw: -22, tilt: -6 },
      eyes: 'ahead',
      mood: { open: 1.3, wide: 0.2, gape: 0.6, smile: -0.4, brow: 1 },
      light: 'day',
    }),
    bubbleTea(575, 520, 1.05, 28),
    '<path d="M520 440V360M585 400V290M650 430V350" stroke="#c8503c" stroke-width="10" stroke-linecap="round"/>',
  );

/** She has dropped a cup at the sight of him, and he doesn't let her slip. */
const ice = (): Drawing =>
  stack(
    stripes(800),
    `<path d="M-20 130H770V206H-20z" fill="#fffaf0" ${pen()}/><path d="M-20 206H770V240H-20z" fill="#8a3a4a" fill-opacity=".25"/>`,
    '<path d="M-20 800H770V1640H-20z" fill="#d8b0a0"/><path d="M-20 800H770" stroke="#8a5a58" stroke-width="8"/>',
    person('halden', {
      wearing: 'private',
      stance: 'crouching',
      at: [440, 1010],
      height: 1380,
      above: 14,
      light: 'day',
      look: { pitch: -14 },
      mood: { open: 0.7, smile: 0.3, lean: 0 },
      reach: [{ to: [180, 860], hold: 'pinch' }],
    }),
    '<ellipse cx="300" cy="1330" rx="330" ry="120" fill="#c88a5a" fill-opacity=".5"/>',
    bubbleTea(560, 1300, 1.3, 100),
    [
      [160, 880, 10],
      [80, 980, 40],
      [250, 1010, -20],
      [60, 1240, 0],
      [420, 1290, 30],
      [230, 1390, 60],
    ]
      .map(([x = 0, y = 0, turn = 0]) => at(x, y, cube(turn)))
      .join(''),
  );

/** Over her knees. */
const blanket = (): Drawing =>
  surface(
    path('-40,890! 60,770 190,720 300,770 390,850 520,830 640,800 800,830! 800,1700! -40,1700!'),
    dyed('#6f82cc'),
    {
      depth: 30,
      folds: [
        [path('190,740 240,910 220,1110'), 26],
        [path('400,860 380,1010 300,1170'), 26],
        [path('640,820 560,970 540,1170'), 24],
      ],
    },
  );

/** She will look for an answer in it. */
const phone = (): Drawing =>
  '<rect x="-62" y="-120" width="124" height="240" rx="18" fill="#241c3a" stroke="#3a2340" stroke-width="6"/><rect x="-50" y="-104" width="100" height="208" rx="8" fill="#7f9ae8"/><path d="M-34 -60h68M-34 -34h44" stroke="#ffffff" stroke-width="9" stroke-linecap="round"/>';

/** The third morning, as she sees it from her pillow. */
const bedside = (): Drawing =>
  stack(
    behind('bedroomAfterFire', 5, { time: 'day', at: [1700, 700], zoom: 1.6 }),
    glow(120, 260, 460, '#fff2c8', 0.8),
    closeUp('varen', {
      wearing: 'modern',
      at: [440, 390],
      head: 400,
      look: { yaw: 22, pitch: -12, tilt: 7 },
      mood: { open: 0.82, squint: 0.4, smile: 0.75, lean: 0.1, brow: 0.4, frown: -0.5, blush: 0.3 },
      light: 'day',
    }),
    blanket(),
    at(250, 1340, phone(), 1, -24),
  );

/** The door of the doctor's room: somebody waits behind the glass, and has ears. */
const handle = (): Drawing =>
  stack(
    flood(750, 1624, '#eef2ec', '#c4d4cc'),
    `<path d="M90 90H660V1640H90z" fill="#e0a878" ${pen()}/><path d="M118 118H632V1640H118z" fill="#eebc8c"/>`,
    through(
      350,
      390,
      stack(
        flood(350, 390, '#dcecf0', '#a8c8d4'),
        distant(closeUp('varen', { wearing: 'modern', at: [190, 190], head: 250, look: { yaw: 60 } }), 13),
        '<path d="M0 0H350V390H0z" fill="#e8f4f6" fill-opacity=".42"/><path d="M40 0H130L0 260V80z" fill="#ffffff" fill-opacity=".4"/>',
      ),
      fill =>
        `<path transform="translate(170 190)" d="M0 0H350V390H0z" fill="${fill}" ${pen(12, '#a8653f')}/>`,
    ),
    `<rect x="552" y="570" width="54" height="190" rx="22" fill="#c4cee0" ${pen()}/>`,
    // Half way down.
    `<g transform="rotate(-17 579 630)"><path d="M596 608H420q-24 0 -24 22t24 22H596z" fill="#e4eaf4" ${pen()}/><path d="M420 620H570" stroke="#ffffff" stroke-width="8" stroke-linecap="round"/></g>`,
    '<path d="M372 700q-6 30 14 54M338 690q-12 48 20 88" fill="none" stroke="#8a4a3c" stroke-width="9" stroke-linecap="round"/>',
  );

export const moments: Catalogue = {
  'pack/chapter2/bg_4/handle.png': picture(750, 1624, handle),
  'pack/chapter2/bg_2/drops.png': picture(750, 1624, drops),
  'pack/chapter2/bg_2/ice.png': picture(750, 1624, ice),
  'pack/chapter2/bg_2/oneCup.png': picture(750, 1624, oneCup),
  'pack/chapter2/bg_3/bedside.png': picture(750, 1624, bedside),
};
