/** Picture cards 1 to 6: from the first spark to the crossing. */
import { colours } from '#art/kit/colours';
import { ember, fleck, flurry } from '#art/kit/effects/air';
import type { Moment } from '#art/kit/interface/picture-card';
import { dice, glow } from '#art/kit/light';
import { moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path, stroke } from '#art/kit/people/draw/geometry';
import { blurred, inside } from '#art/kit/people/draw/paint';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { cityRow } from '#art/kit/places/gameCity';
import { at, flood, stack } from '#art/kit/shapes';
import { keyboard } from '#art/kit/things/desk';
import type { Drawing } from '#art/picture';
import { backdrop, HEIGHT, lit, nearer, WIDTH } from './backdrop';

const { varen: fire, halden: calm, amber, mauve } = colours;

/** A curtain that hangs from the top, between two lines: left edge and right edge. */
const curtain = (left: string, right: string, folds: readonly string[]): Drawing =>
  surface(path(`${left} ${right}`), dyed('#a8405c'), {
    depth: 26,
    more: folds.map(fold => stroke(path(fold), 16, '#6a1f44', 0.3, 0.5, 'fill-opacity=".6"')).join(''),
  });

/** What he came in hangs on the hook. */
const cloak = (): Drawing =>
  stack(
    '<path d="M0 -96V-60M0 -60q22 0 22 18" fill="none" stroke="#7a4a3c" stroke-width="11" stroke-linecap="round"/>',
    surface(
      path('0,-44! 34,-10 62,300 92,760! 40,730 0,770 -40,730 -80,760! -56,300 -30,-10'),
      dyed('#b8283a'),
      {
        depth: 14,
        folds: [
          [path('-6,0 -20,300 -30,720'), 12],
          [path('18,20 36,340 46,720'), 10],
        ],
        more: stroke(path('-78,744 -40,716 0,754 40,716 88,746'), 10, '#f3b93f', 1, 1),
      },
    ),
  );

/** Nothing falls out of it but a moth. */
const purse = (): Drawing =>
  stack(
    surface(
      path('-116,-40! -60,-74 0,-84 60,-74 116,-40! 132,30 90,74 0,84 -90,74 -132,30'),
      dyed('#e4503a'),
      {
        depth: 14,
      },
    ),
    surface(path('-112,-44 -50,-80 0,-88 50,-80 112,-44 50,-20 0,-14 -50,-20'), dyed('#5a1a34'), {
      depth: 6,
    }),
    stroke(path('-116,-44 -50,-82 0,-90 50,-82 116,-44'), 12, '#ffd24a', 0.8, 0.8),
    '<circle cx="-8" cy="-100" r="11" fill="#ffd24a" stroke="#7a4a14" stroke-width="3"/><circle cx="10" cy="-100" r="11" fill="#ffe08a" stroke="#7a4a14" stroke-width="3"/>',
  );

const moth = (): Drawing =>
  '<g fill="#efe0c0" stroke="#6a4a50" stroke-width="3" stroke-linejoin="round"><path d="M0 0C-14 -40 -58 -44 -54 -14C-50 8 -20 12 0 4z"/><path d="M0 0C10 -44 50 -52 52 -22C52 4 22 10 0 4z"/><path d="M0 4C-22 6 -30 28 -14 30C-4 30 0 16 0 4z"/><path d="M0 4C20 4 32 24 18 28C6 30 2 16 0 4z"/></g><path d="M0 -8V16" stroke="#4a3040" stroke-width="8" stroke-linecap="round"/><path d="M0 -8q-8 -14 -16 -14M0 -8q6 -14 14 -16" fill="none" stroke="#4a3040" stroke-width="2.5"/>';

/** He has found the way out of the fitting room, she the bottom of her purse. */
export const newCoat: Moment = {
  title: 'Varen . 破费',
  colour: fire,
  closeUp: [350, 500, 670],
  paint: () =>
    stack(
      flood(WIDTH, HEIGHT, '#ffe8bc', '#d8906c'),
      glow(440, 330, 560, '#fffaf0', 1),
      at(240, 330, cloak()),
      curtain('-20,0! -20,1500!', '150,1500! 120,1000 90,620 150,300 200,0!', [
        '40,0 30,500 50,1400',
        '110,0 60,600 100,1400',
      ]),
      curtain('620,0! 650,320 690,600 640,900 600,1500!', '770,1500! 770,0!', [
        '690,0 700,560 660,1400',
        '740,0 730,700 720,1400',
      ]),
      person('varen', {
        wearing: 'modern',
        stance: 'hip',
        at: [450, 1740],
        height: 1600,
        look: { yaw: 22, pitch: -10, tilt: -5 },
        mood: { smile: 1, squint: 0.4, brow: 0.3, gaze: [-0.3, 0.2] },
        reach: [undefined, { to: [664, 640], hold: 'tug' }],
        light: 'lamp',
        bottom: 1624,
      }),
      closeUp('lira', {
        at: [170, 800],
        head: 300,
        facing: 'right',
        look: { yaw: -30, pitch: -16, tilt: 8 },
        eyes: 'ahead',
        mood: 'hurt',
        reach: [
          { to: [200, 1200], hold: 'grip' },
          { to: [430, 1190], hold: 'grip' },
        ],
        held: at(320, 1180, purse(), 1),
        light: 'lamp',
      }),
      at(400, 1010, moth(), 1, 14),
      '<path d="M330 1090q40 -16 10 -40t40 -24" fill="none" stroke="#fff" stroke-width="4" stroke-dasharray="4 12" stroke-linecap="round"/>',
    ),
};

/** Ice that grows from a place: its length, width and lean. */
const crystal = (x: number, y: number, long: number, wide: number, turn: number): Drawing =>
  at(
    x,
    y,
    `<path d="M${-wide} 0L${-wide * 0.8} ${-long * 0.74}L0 ${-long}L${wide * 0.9} ${-long * 0.66}L${wide} 0z" fill="#a8ecec" fill-opacity=".92" stroke="#1c5a70" stroke-width="3" stroke-linejoin="round"/><path d="M${wide * 0.16} 0L${wide * 0.2} ${-long * 0.7}L0 ${-long}L${wide * 0.9} ${-long * 0.66}L${wide} 0z" fill="#4aa0b8"/><path d="M${-wide * 0.8} ${-long * 0.74}L${wide * 0.2} ${-long * 0.7}L0 ${-long}z" fill="#ecffff"/><path d="M${-wide * 0.6} ${-long * 0.1}V${-long * 0.6}" stroke="#fff" stroke-width="4" stroke-linecap="round"/>`,
    1,
    turn,
  );

const frozenTea = (): Drawing =>
  stack(
    glow(0, -60, 260, '#bfffe8', 0.9),
    ...(
      [
        [-44, 120, 20, -24],
        [40, 150, 22, 20],
        [-8, 210, 26, -3],
        [16, 96, 18, 38],
      ] as const
    ).map(([x, long, wide, turn]) => crystal(x, -50, long, wide, turn)),
    surface(path('-92,-62! 92,-62! 84,20 50,84 0,92 -50,84 -84,20'), fabrics.rubber, {
      depth: 14,
      more: stroke(path('-88,0 0,24 88,0'), 9, '#3f9f7f', 1, 1),
    }),
    '<path d="M-96 -70H96L88 -34L70 -52L54 -14L34 -48L10 -30L-14 -54L-34 -6L-54 -50L-74 -28L-88 -40z" fill="#dffcff" stroke="#1c5a70" stroke-width="3" stroke-linejoin="round"/>',
  );

/** Somebody has said her name, and the tea has frozen. */
export const forbiddenName: Moment = {
  title: 'Halden . 逆鳞',
  colour: calm,
  closeUp: [330, 340, 540],
  paint: () => {
    const roll = dice(5);
    return stack(
      nightSky(WIDTH, HEIGHT, '#3f9f9c'),
      stars(WIDTH, 800, 40, 9),
      at(460, 420, glow(0, 0, 620, '#dff6ff', 0.8) + moon(320)),
      `<g transform="translate(0 760)">${cityRow(WIDTH, 700, '#1c3a5c', 190, 31, 0.5)}</g>`,
      nearer(
        1.16,
        [375, 1060],
        person('halden', {
          wearing: 'officer',
          at: [330, 2300],
          height: 2120,
          look: { yaw: 10, pitch: -14, tilt: 4 },
          mood: { open: 0.66, frown: 1, brow: -0.35, smile: -0.5, lean: 0, blush: 0 },
          reach: [undefined, { to: [560, 1010], hold: 'grip', angle: -160 }],
          held: at(450, 1020, frozenTea(), 1.2),
          light: { rim: '#d8fff4', air: '#2c5a9c', strength: 0.4 },
          bottom: 1624,
        }),
      ),
      ...Array.from({ length: 15 }, (_, i) => {
        const x = ((i * 4) % 15) * 54 - 10;
        const long = 150 + Math.abs(x - 375) * 0.85 + roll() ** 2 * 330;
        return crystal(x, 1560, long, 24 + roll() * 40, (x - 375) * 0.05 + roll() * 26 - 13);
      }),
      flurry({ width: WIDTH, height: 1300, bit: fleck, colours: ['#ffffff', '#dffcff'], count: 70, size: 9 }),
    );
  },
};

const bowl = (x: number, y: number, size: number, inner: string): Drawing =>
  at(
    x,
    y,
    stack(
      '<ellipse cy="66" rx="62" ry="14" fill="#2a1428" fill-opacity=".5"/>',
      surface(path('-80,0! -66,44 -30,64 30,64 66,44 80,0!'), fabrics.white, {
        depth: 10,
        more: stroke(path('-74,20 0,34 74,20'), 6, '#e0483c', 1, 1),
      }),
      `<ellipse rx="80" ry="20" fill="#fff" stroke="#5a3a4a" stroke-width="3"/><ellipse cy="2" rx="68" ry="15" fill="${inner}"/>`,
    ),
    size,
  );

/** A piece of tripe that stops in the air, thinks, and is gone. */
const tripe = (): Drawing =>
  stack(
    glow(0, 0, 110, '#fff0c0', 0.9),
    surface(
      path('-74,-18 -40,-46 -6,-30 30,-50 66,-26 80,6 54,26 60,50 20,40 -10,58 -34,34 -70,40 -60,12'),
      dyed('#8a6a74'),
      {
        depth: 8,
        more: '<path d="M-40 -14h2M-16 -20h2M10 -22h2M36 -14h2M-44 12h2M-18 8h2M8 8h2M34 10h2M-20 32h2M14 28h2" stroke="#d8bcc4" stroke-width="10" stroke-linecap="round"/>',
      },
    ),
  );

const half = 'M376 1127A216 60 0 0 0 376 1247C430 1232 320 1194 376 1127Z';
const pot = (): Drawing => {
  const roll = dice(12);
  const chillies = Array.from({ length: 34 }, () => {
    const [way, far] = [roll() * Math.PI, Math.sqrt(roll())];
    const [x, y] = [372 - Math.sin(way) * far * 200, 1186 + Math.cos(way) * far * 54];
    return `<path d="M0 0q13 -8 26 0q-13 9 -26 0z" transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${(roll() * 360).toFixed(0)})" fill="${roll() < 0.7 ? '#8a1010' : '#ffb060'}"/>`;
  }).join('');
  return stack(
    '<ellipse cx="376" cy="1340" rx="270" ry="46" fill="#2a1020" fill-opacity=".6"/>',
    surface(path('146,1186! 158,1270 220,1334 376,1350 532,1334 594,1270 606,1186!'), dyed('#8a94ac'), {
      depth: 18,
    }),
    '<ellipse cx="376" cy="1186" rx="232" ry="70" fill="#d8deea" stroke="#3a2838" stroke-width="4"/><ellipse cx="376" cy="1187" rx="216" ry="60" fill="#f8e6c4"/>',
    `<path d="${half}" fill="#d8281a"/>`,
    inside(half, chillies),
    '<path d="M376 1127C320 1194 430 1232 376 1247" fill="none" stroke="#c8d0e0" stroke-width="9"/>',
  );
};

const steam = (): Drawing =>
  blurred(
    [
      [250, 1150, 60],
      [500, 1130, 48],
    ]
      .map(
        ([x = 0, y = 0, wide = 0]) =>
          `<path d="M${x} ${y}C${x - wide} ${y - 80} ${x + wide * 1.4} ${y - 150} ${x} ${y - 280}C${x + wide * 2} ${y - 150} ${x + wide * 0.4} ${y - 60} ${x + wide * 0.7} ${y}Z"/>`,
      )
      .join(''),
    9,
    'fill="#fff" fill-opacity=".3"',
  );

/** Two men at one pot, and only one of them can be seen. */
export const hotPot: Moment = {
  title: '火锅与底料',
  colour: amber,
  closeUp: [375, 610, 670],
  paint: () =>
    stack(
      backdrop('diningRoom', 'night', { x: 1300, zoom: 1.15 }),
      glow(375, 700, 620, '#ffb45a', 0.6),
      `<g opacity=".5">${closeUp('varen', {
        wearing: 'game',
        at: [580, 450],
        head: 290,
        look: { yaw: 34, pitch: -10, tilt: -8 },
        eyes: 'ahead',
        mood: { smile: 1, squint: 0.9, open: 0.6, blush: 0.8, gape: 0.3, wide: 0.8 },
        reach: [undefined, { to: [680, 800], hold: 'chopsticks', angle: 150 }],
        light: { rim: '#fff0b0', air: '#ffb45a', strength: 0.3 },
      })}</g>`,
      closeUp('halden', {
        wearing: 'private',
        at: [175, 430],
        head: 300,
        facing: 'right',
        look: { yaw: -34, pitch: -16, tilt: 4 },
        eyes: 'ahead',
        mood: { wry: 0.7, smile: 0.1, open: 0.72, brow: 0.3 },
        light: 'lamp',
      }),
      closeUp('lira', {
        at: [365, 800],
        head: 270,
        look: { yaw: 8, pitch: 2, tilt: 7 },
        mood: {
          open: 1.2,
          gaze: [1, -0.25],
          smile: 0.9,
          lean: 0,
          wide: 1.15,
          teeth: 1,
          gape: 0.22,
          brow: 0.9,
          frown: -0.9,
        },
        light: 'lamp',
      }),
      '<path d="M-20 1110Q375 1020 770 1110V1640H-20z" fill="#8c4a40"/><path d="M-20 1110Q375 1020 770 1110" fill="none" stroke="#ffc890" stroke-width="7"/>',
      closeHand('halden', {
        wearing: 'private',
        hold: 'chopsticks',
        wrist: [84, 1090],
        angle: -58,
        long: 170,
      }),
      bowl(650, 1090, 0.9, '#f4dcae'),
      at(580, 900, tripe(), 1, 12),
      pot(),
      steam(),
      lit([400, 620], 1150, '#4a2c5c'),
    ),
};

/** He has come out of her screen, and she has a keyboard. */
export const firstMeeting: Moment = {
  title: 'Varen . 初识',
  colour: fire,
  // The autosave shows it, too, to readers who have not met him yet.
  closeUp: [178, 600, 276],
  paint: () =>
    stack(
      flood(WIDTH, HEIGHT, '#1a1440', '#3a1c48'),
      glow(540, 560, 700, '#ff7a2a', 0.8),
      '<path d="M300 110L790 60V960L300 900z" fill="#120c24" stroke="#3a2c58" stroke-width="10"/>',
      '<path d="M330 142L790 96V920L330 868z" fill="#ffb45a"/>',
      glow(560, 480, 420, '#fff6d0', 0.95),
      person('varen', {
        wearing: 'game',
        stance: 'crouching',
        at: [520, 1180],
        height: 1300,
        look: { yaw: 34, pitch: 14 },
        eyes: 'ahead',
        mood: 'surprised',
        light: 'lamp',
      }),
      '<path d="M240 1110L790 1060V1640H180z" fill="#5a3040"/><path d="M240 1110L790 1060" stroke="#ffb070" stroke-width="8"/>',
      at(215, 250, keyboard(360, 360, 130, false), 1, -12),
      person('lira', {
        stance: 'catching',
        facing: 'right',
        at: [200, 1920],
        height: 1500,
        look: { yaw: -44, pitch: -4 },
        eyes: 'ahead',
        mood: 'angry',
        reach: [undefined, { to: [532, 318], hold: 'grip', angle: -96 }],
        light: 'lamp',
        bottom: 1624,
      }),
      flurry({
        width: WIDTH,
        height: 1300,
        bit: ember,
        colours: ['#ffd070', '#ff8a3a'],
        count: 60,
        size: 14,
      }),
    ),
};

/** Back to back, both sure that they have won. */
export const rivals: Moment = {
  title: '宿敌',
  colour: mauve,
  closeUp: [375, 520, 650],
  paint: () =>
    stack(
      backdrop('chengdu', 'dusk', { soft: 5 }),
      glow(375, 470, 560, '#ffe08a', 0.95),
      '<circle cx="375" cy="440" r="260" fill="#fff0b0"/>',
      closeUp('mirela', {
        stance: 'crossed',
        facing: 'right',
        at: [530, 500],
        head: 350,
        look: { yaw: -30, pitch: 8, tilt: -5 },
        mood: { smile: 1, open: 0.66, wry: 0.6, gaze: [-1, 0] },
        light: { rim: '#ffd0a0', air: '#7a3a9c', strength: 0.34, left: true },
      }),
      closeUp('lira', {
        stance: 'crossed',
        at: [225, 540],
        head: 350,
        look: { yaw: 30, pitch: 8, tilt: 5 },
        mood: { smile: 1, open: 0.8, wry: -0.6, teeth: 1, gape: 0.3, gaze: [1, 0], blush: 0.4 },
        light: 'dusk',
      }),
    ),
};

/** Nobody will eat it now. */
const cone = (): Drawing =>
  stack(
    surface(path('-36,0! 36,0! 4,140 -4,140'), dyed('#e8a860'), {
      depth: 8,
      more: '<path d="M-30 20L20 80M-16 0L26 50M30 16L-16 84M14 0L-24 54" stroke="#a8643a" stroke-width="4"/>',
    }),
    surface(
      path('-56,6 -66,-30 -44,-74 0,-92 44,-74 66,-30 56,6 34,16 16,2 -6,20 -26,4 -42,16'),
      dyed('#ffd6e4'),
      { depth: 14 },
    ),
    '<path d="M-90 24q30 -24 60 -4t60 6" fill="none" stroke="#ffd6e4" stroke-width="22" stroke-linecap="round"/>',
  );

/** On a crossing, a breath apart; the light has turned red again. */
export const anAccident: Moment = {
  title: 'Varen . 意外状况',
  colour: fire,
  closeUp: [400, 640, 600],
  paint: () => {
    const near = { open: 0.85, smile: 0.1, lean: 0, blush: 1, gape: 0.1 };
    return stack(
      flood(WIDTH, HEIGHT, '#5a4a78', '#8a5a80'),
      at(
        300,
        500,
        [0, 1, 2, 3, 4, 5, 6]
          .map(i => `<path d="M${i * 250 - 760} -900h130v2600h-130z" fill="#f4ecf0"/>`)
          .join(''),
        1,
        -24,
      ),
      glow(120, 160, 620, '#ff4a4a', 0.75),
      at(610, 1130, cone(), 1.1, -70),
      at(600, 250, cone(), 0.9, 120),
      at(
        420,
        640,
        together(varied('foreheads', { his: { mood: near }, hers: { mood: near } }), {
          who: ['varen', 'lira'],
          wearing: ['modern'],
          at: [240, 1600],
          height: 2000,
          light: 'dusk',
        }),
        1,
        62,
      ),
    );
  },
};
