/** Halden's story, when she has answered his lamp; and the question before it, over lunch. */
import { glow } from '#art/kit/light';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { regrade } from '#art/kit/tone';
import { type Catalogue, type Drawing, patch, picture } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];
const noon = { rim: '#fff4d0', air: '#ffe8c0', strength: 0.16, left: true };
const night = { rim: '#ffd890', air: '#4a3c98', strength: 0.36 };

/** A piece of pork rib. */
const rib = (x: number, y: number, turn: number): Drawing =>
  at(
    x,
    y,
    stack(
      `<path d="M-60 -13H-92Q-108 -30 -116 -14Q-124 0 -116 12Q-106 30 -92 13H-60z" fill="#fff6e8" ${pen(4)}/>`,
      surface(path('-78,-12 -62,-38 -10,-34 34,-44 72,-22 78,10 50,38 4,30 -48,38 -74,16'), dyed('#b8542c'), {
        depth: 14,
        more: '<path d="M-46 -16Q-10 -22 34 -26" fill="none" stroke="#ffc890" stroke-width="9" stroke-linecap="round"/><path d="M-20 6l12 -4M16 14l12 -6M40 -2l10 4M-48 10l10 3" stroke="#fff0d0" stroke-width="6" stroke-linecap="round"/>',
      }),
    ),
    0.9,
    turn,
  );

const stick = (x1: number, y1: number, x2: number, y2: number): Drawing =>
  `<path d="M${x1} ${y1}L${x2} ${y2}" stroke="#5a2434" stroke-width="19" stroke-linecap="round"/><path d="M${x1} ${y1}L${x2} ${y2}" stroke="#d85a4c" stroke-width="11" stroke-linecap="round"/>`;

/** Her box on the wall between them: three ribs. And whatever he does with his chopsticks. */
const lunch = (isLast = false): Drawing =>
  stack(
    at(0, 1120, flood(WIDTH, HEIGHT - 1120, '#cdbcc4', '#8f74a0')),
    `<path d="M-20 1112H770V1130H-20z" fill="#f0e0d8"/>`,
    '<ellipse cx="400" cy="1590" rx="330" ry="30" fill="#5a3a70" fill-opacity=".5"/>',
    surface(path('150,1270! 640,1270! 690,1580! 100,1580!'), dyed('#f0a830'), { depth: 12 }),
    `<path d="M176 1290H614L652 1552H138z" fill="#a8503c" ${pen(5, '#6a3434')}/><path d="M176 1290H380L372 1552H138z" fill="#fffaf2"/><path d="M380 1290L372 1552" stroke="#f0a830" stroke-width="12"/>`,
    '<path d="M200 1340q16 -10 24 4M300 1330q16 -10 24 4M190 1460q16 -10 24 4M310 1440q16 -10 24 4M240 1510q16 -10 24 4" fill="none" stroke="#d8ccc8" stroke-width="6" stroke-linecap="round"/><circle cx="270" cy="1410" r="26" fill="#7fb84a"/>',
    rib(490, 1340, -10) + rib(546, 1420, 8) + rib(490, 1498, -5),
    isLast ? serves() : straight(),
  );

/** They have never lain so straight. */
const straight = (): Drawing =>
  stack(
    stick(150, 1200, 640, 1200),
    stick(150, 1232, 640, 1232),
    inside(
      'M-20 850Q40 810 96 880L220 1050V1400H-20z',
      closeHand('halden', {
        wearing: 'white',
        hold: 'pat',
        wrist: [64, 1110],
        angle: 52,
        arm: -100,
        long: 190,
        light: noon,
      }),
    ),
  );

/** The last one is for her. */
const serves = (): Drawing =>
  stack(
    rib(408, 792, -10),
    closeHand('halden', {
      wearing: 'white',
      hold: 'chopsticks',
      wrist: [640, 1010],
      angle: -142,
      arm: 40,
      long: 220,
      light: noon,
    }),
  );

/** The hospital's roof; the town lies in the sun. */
const roof = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#8fc0dc', '#fff0cc'),
    distant(
      '<path d="M-20 560h90v-110h60v-50h40v160h80v-60h120v110h120v-160h50v-40h50v130h90v60h110V1200H-20z" fill="#a4b4d0"/><path d="M-20 720h140v-60h120v90h300v-70h110v40h140V1200H-20z" fill="#8c9cc0"/><path d="M676 180h150v150h-150z" fill="#fffaf4"/><path d="M726 205h40v30h30v40h-30v30h-40v-30h-30v-40h30z" fill="#e8503c"/><path d="M736 330h16v300h-16z" fill="#5a5a80"/>',
      6,
    ),
    glow(130, 200, 360, '#fff6c8', 0.95),
  );

const across = (his: Partial<Expression> = {}, isLast = false): Drawing =>
  stack(
    roof(),
    closeUp('halden', {
      wearing: 'white',
      at: [375, 430],
      head: 500,
      look: { yaw: 5, pitch: -6, tilt: 0 },
      mood: { open: 0.95, smile: 0.05, lean: 0, frown: -0.6, brow: 0.25, blush: 0.9, gape: 0.12, ...his },
      light: noon,
    }),
    lunch(isLast),
  );

/** He has not had supper, either. */
const noodles = (): Drawing =>
  at(
    196,
    872,
    stack(
      glow(0, -130, 110, '#fff6e0', 0.7),
      '<path d="M10 -70L150 -190M34 -62L176 -172" stroke="#5a2434" stroke-width="13" stroke-linecap="round"/><path d="M10 -70L150 -190M34 -62L176 -172" stroke="#d85a4c" stroke-width="7" stroke-linecap="round"/>',
      '<ellipse cy="-64" rx="118" ry="27" fill="#fff6e4" stroke="#2c1c44" stroke-width="5"/><ellipse cy="-62" rx="98" ry="19" fill="#f0c070"/><path d="M-80 -64q30 -18 60 0t60 0M-60 -54q30 -14 60 0t50 -4" fill="none" stroke="#fff0c0" stroke-width="7" stroke-linecap="round"/>',
      surface(path('-118,-62! -60,-40 0,-36 60,-40 118,-62! 100,20 50,62 -50,62 -100,20'), dyed('#f4f0ff'), {
        depth: 14,
        more: '<path d="M-104 -10Q0 30 104 -10" fill="none" stroke="#4f86b0" stroke-width="9"/>',
      }),
    ),
  );

/** Her shadow crosses the courtyard. */
const herHand = (): Drawing =>
  person('lira', { stance: 'waving', seen: 'back', at: [390, 2000], height: 800, bottom: HEIGHT });
const herSupper = (): Drawing =>
  stack(
    person('lira', {
      stance: 'railing',
      facing: 'right',
      furniture: false,
      look: { yaw: -84, pitch: 0 },
      at: [250, 2080],
      height: 900,
      reach: [
        { to: [440, 1500], hold: 'rest' },
        { to: [430, 1400], hold: 'chopsticks', angle: -30 },
      ],
      bottom: HEIGHT,
    }),
    '<path d="M400 1440H560Q552 1530 510 1540H450Q408 1530 400 1440z" fill="#2c2c66"/>',
  );

/** One lies on the other, and both on the sill. */
const forearm = (area: string, wrist: readonly [number, number], angle: number, arm: number): Drawing =>
  stack(
    inside(
      area,
      closeHand('halden', {
        wearing: 'private',
        hold: 'folded',
        wrist,
        angle,
        arm,
        long: 210,
        light: night,
        left: angle > 90,
      }),
    ),
    inside(
      angle > 90 ? 'M470 700H770V980H470z' : 'M0 700H150V980H0z',
      `<path d="${area}" ${pen(5, '#2c3a58')} fill="none"/>`,
    ),
  );

/** His window, and on the wall below it the light of hers. */
const leansOut = (his: Partial<Expression> = {}, eats = false): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#4a4a90', '#2c2c66'),
    '<path d="M0 200H750M0 420H750M0 640H750M0 1000H750M0 1220H750M0 1440H750M120 0V200M420 0V200M660 200V420M40 200V420M90 1000V1220M400 1000V1220M700 1000V1220M250 1220V1440M560 1220V1440" stroke="#3a3a7c" stroke-width="6"/>',
    `<path d="M110 90H640V900H110z" fill="#ffd890" ${pen(8, '#241c4c')}/>`,
    glow(540, 360, 260, '#fff6d0', 1),
    // the one that says good night
    `<path d="M500 300H590L622 410H468z" fill="#fffbe4" ${pen(5, '#a8643a')}/><path d="M545 410V700" ${pen(12, '#a8643a')}/>`,
    '<path d="M110 90H200Q210 500 150 900H110z M640 90H550Q540 500 600 900H640z" fill="#6fae91"/>',
    `<path d="M110 90H640V900H110z" fill="none" stroke="#f4ead8" stroke-width="26"/>`,
    '<path d="M84 70L-30 20V960L84 915z M666 70L780 20V960L666 915z" fill="#c8dcf0" fill-opacity=".5" stroke="#f4ead8" stroke-width="16"/>',
    inside(
      'M-20 -20H770V915H-20z',
      closeUp('halden', {
        wearing: 'private',
        at: [375, 430],
        head: 400,
        look: { yaw: 4, pitch: 2, tilt: -7 },
        mood: { open: 0.9, smile: 0.9, lean: 0, frown: -0.8, brow: 0.4, blush: 0.9, gape: 0.2, ...his },
        light: night,
        bottom: 930,
      }),
    ),
    surface(path('40,900! 710,900! 740,970! 10,970!'), dyed('#f4ead8'), { depth: 14 }),
    forearm('M150 956Q70 950 84 850Q100 780 210 790L560 800V956z', [540, 900], 8, 184),
    forearm('M130 956V770H520Q650 760 664 850Q670 950 590 956z', [280, 884], 174, -6),
    eats ? noodles() : '',
    // her window
    '<path d="M150 1130L640 1180L660 1624H130z" fill="#ffd890" fill-opacity=".78"/>',
    `<g opacity=".85">${regrade(eats ? herSupper() : herHand(), () => '#2c2c66')}</g>`,
  );

const whole = (draw: () => Drawing) => picture(WIDTH, HEIGHT, draw);
/** Where his face is, over lunch and in his window. */
const face = [190, 360, 330, 350] as const;
const inWindow = [220, 340, 300, 310] as const;
const lunchFile = (name: string): string => `pack/chapter11/bg_5/hd/lunch/${name}.png`;
const nightFile = (name: string): string => `pack/chapter11/bg_5/hd/window/${name}.png`;

const nods: Partial<Expression> = { open: 0.7, smile: 0.5, gape: 0, frown: -1, brow: 0.2 };
const happy: Partial<Expression> = { smile: 1, gape: 0, open: 0.5, squint: 0.5 };

export const seventeenMetres: Catalogue = {
  [lunchFile('straight')]: whole(() =>
    across({ open: 0.45, gape: 0, frown: -0.3, gaze: [-0.3, 0.9], brow: 0 }),
  ),
  [lunchFile('asks')]: patch(
    whole(() => across()),
    ...face,
  ),
  [lunchFile('nods')]: patch(
    whole(() => across(nods)),
    ...face,
  ),
  [lunchFile('last')]: patch(
    whole(() => across(nods, true)),
    0,
    690,
    WIDTH,
    600,
  ),
  [nightFile('leans')]: whole(() => leansOut()),
  [nightFile('happy')]: patch(
    whole(() => leansOut(happy)),
    ...inWindow,
  ),
  [nightFile('supper')]: patch(
    whole(() => leansOut(happy, true)),
    110,
    1150,
    570,
    474,
  ),
  [nightFile('eats')]: patch(
    whole(() => leansOut(happy, true)),
    50,
    640,
    360,
    310,
  ),
};
