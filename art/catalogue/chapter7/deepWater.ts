/** Episode 2, at the pool by the gate: she can not swim, he holds out his hand, and it never comes up again. */
import { drops, splash } from '#art/kit/effects/weather';
import { glow } from '#art/kit/light';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, patch, picture } from '#art/picture';
import { gate } from './gate';

const [WIDTH, HEIGHT] = [750, 1624];
/** The gate's lamp from behind, and the night on everything. */
const night = { rim: '#ffdca0', air: '#2c3a9c', strength: 0.44 };
/** The pool's edge, and where the water begins. */
const [EDGE, WATER] = [262, 330];

const lamps = (): Drawing =>
  stack(
    flood(WIDTH, EDGE + 10, '#1c2560', '#4a4a88'),
    glow(430, 60, 300, '#ffd890', 0.8),
    glow(90, 30, 120, '#8fe0ff', 0.5),
  );

const edge = (): Drawing =>
  stack(
    at(0, EDGE - 22, flood(WIDTH, 40, '#b0a8b8', '#8088a8')),
    at(0, EDGE + 18, flood(WIDTH, WATER - EDGE, '#3a4478', '#141c50')),
    `<path d="M0 ${EDGE + 18}H750M120 ${EDGE + 18}V${WATER}M320 ${EDGE + 18}V${WATER}M520 ${EDGE + 18}V${WATER}M710 ${EDGE + 18}V${WATER}" stroke="#2a3268" stroke-width="5"/>`,
  );

/** Black, and nobody sees its ground. */
const water = (): Drawing => {
  const lines = [
    [120, 346, 170],
    [560, 352, 210],
    [450, 392, 110],
    [530, 440, 80],
    [430, 502, 60],
    [510, 1210, 95],
    [150, 1250, 100],
    [600, 1392, 90],
    [210, 1502, 140],
  ];
  return stack(
    at(0, WATER, flood(WIDTH, HEIGHT - WATER, '#16205c', '#050a26')),
    lines
      .map(
        ([x, y, long]) =>
          `<ellipse cx="${x}" cy="${y}" rx="${long}" ry="4" fill="#ffd890" fill-opacity=".55"/>`,
      )
      .join(''),
  );
};

/** Rings round somebody: all of them behind, and again those that are nearer than they are. */
const rings = (x: number, y: number, size: number, isNear = false): Drawing =>
  [1, 1.5, 2.1]
    .map((wide, i) => {
      const [rx, ry] = [size * wide, size * wide * 0.2];
      const far = isNear ? '' : `A${rx} ${ry} 0 0 0 ${x - rx} ${y}`;
      return `<path d="M${x - rx} ${y}A${rx} ${ry} 0 0 0 ${x + rx} ${y}${far}" fill="none" stroke="#b8ccff" stroke-width="${7 - i * 2}" stroke-opacity="${0.75 - i * 0.2}"/>`;
    })
    .join('');
const ripples = (x: number, y: number, size: number, who = ''): Drawing =>
  who ? stack(rings(x, y, size), who, rings(x, y, size, true)) : rings(x, y, size);

/** What she said she had never seen looks out of her pocket. */
const pocket = (): Drawing =>
  stack(
    inside(
      'M-120 -160H120V6L-120 30z',
      at(
        6,
        -4,
        stack(
          surface(path('-54,-70! 44,-86! 62,60! -40,80!'), dyed('#eef2ff'), { depth: 6 }),
          at(-2, -34, words('恳请', 0, 0, 40, '#3a4a8c'), 1, -9),
        ),
        1,
        9,
      ),
    ),
    '<path d="M-72 22L84 -4L88 18L-70 46z" fill="#3a2650" stroke="#140a28" stroke-width="4" stroke-linejoin="round"/>',
  );

const shore = (others: Drawing): Drawing => stack(lamps(), others, edge(), water());

const legs = (): Drawing =>
  lit(person('lira', { stance: 'standing', at: [250, EDGE - 4], height: 1050 }), night, 0.7);
/** He holds her back. */
const twoOfThem = (): Drawing =>
  stack(
    lit(
      person('varen', {
        wearing: 'modern',
        stance: 'standing',
        facing: 'right',
        at: [130, EDGE - 8],
        height: 1240,
      }),
      night,
      0.7,
    ),
    legs(),
  );

const sinking = (mood: Partial<Expression> = {}): Drawing =>
  closeUp('mirela', {
    at: [320, 545],
    head: 350,
    look: { yaw: 12, pitch: 34, tilt: -16 },
    mood: {
      open: 1.2,
      gaze: [0, -0.3],
      brow: 0.9,
      frown: -1.3,
      smile: -0.7,
      lean: 0,
      gape: 0.5,
      wide: 0.8,
      blush: 0.3,
      ...mood,
    },
    light: night,
  });
const above = 'M-200 -200H950V672Q560 700 330 702Q100 700 -200 672z';
const below = 'M-200 672Q100 700 330 702Q560 700 950 672V1700H-200z';

const herHand = (): Drawing =>
  ripples(
    604,
    692,
    70,
    inside(
      'M0 0H750V692H0z',
      closeHand('mirela', { hold: 'open', wrist: [588, 694], angle: -78, long: 240, light: night }),
    ),
  );

const drowning = (): Drawing =>
  stack(
    shore(legs()),
    inside(below, `<g opacity=".3">${sinking()}</g>`),
    ripples(330, 694, 170, inside(above, sinking())),
    drops([
      [214, 420, 7],
      [420, 640, 8],
      [250, 655, 6],
      [470, 500, 9],
      [520, 420, 6],
      [150, 560, 8],
    ]),
    herHand(),
    `<g opacity=".62">${at(206, 1330, pocket())}</g>`,
  );

const bubbles = (x: number, y: number): Drawing =>
  `<g fill="none" stroke="#cfe0ff" stroke-width="5"><circle cx="${x - 6}" cy="${y + 30}" r="17"/><circle cx="${x + 30}" cy="${y - 10}" r="10"/><circle cx="${x - 26}" cy="${y - 30}" r="7"/></g>`;

/** While the two of them talk. */
const gone = (): Drawing =>
  stack(
    shore(twoOfThem()),
    `<g opacity=".3">${at(0, 130, sinking({ open: 0.4 }))}</g>`,
    ripples(330, 640, 120),
    bubbles(326, 570),
    herHand(),
  );

/** Head first and with his shoes on, to where only her hand is left. */
const jumps = (): Drawing => {
  const him = person('teoric', {
    wearing: 'club',
    stance: 'diving',
    at: [35, 275],
    height: 600,
    mood: { frown: 0.7, open: 0.95, smile: -0.3, lean: 0 },
  });
  return stack(
    shore(twoOfThem()),
    at(-166, 424, herHand(), 0.46),
    ripples(268, 800, 80, inside('M0 0H750V800H0z', lit(at(420, 447, him, 1.2, -58), night, 0.7))),
    splash(268, 800, 130, 3),
  );
};

/** We are the one who drowns. */
const wet = (mood: Partial<Expression>): Drawing =>
  closeUp('teoric', {
    wearing: 'club',
    at: [470, 440],
    head: 420,
    look: { yaw: 22, pitch: -12, tilt: -12 },
    mood: { frown: 0.4, brow: 0.2, open: 1, smile: -0.1, gape: 0.25, lean: 0, blush: 0.3, ...mood },
    light: night,
  });
const given = (mood: Partial<Expression> = {}): Drawing =>
  stack(
    shore(''),
    inside('M0 660H750V1624H0z', `<g opacity=".26">${wet({})}</g>`),
    ripples(470, 706, 200, inside('M0 0H750V690Q470 730 0 690z', wet(mood))),
    closeHand('teoric', {
      wearing: 'club',
      hold: 'open',
      wrist: [104, 878],
      angle: -16,
      arm: 130,
      turn: 150,
      long: 330,
      light: night,
    }),
    drops([
      [330, 420, 8],
      [600, 560, 7],
      [360, 300, 6],
      [250, 500, 9],
      [640, 380, 6],
    ]),
  );

const beside = (mood: Partial<Expression>): Drawing =>
  closeUp('mirela', {
    at: [225, 500],
    head: 370,
    look: { yaw: -34, pitch: 16, tilt: -6 },
    eyes: 'ahead',
    mood: { open: 1, frown: -1.2, brow: 0.5, smile: -0.5, lean: 0, gape: 0.1, ...mood },
    light: night,
  });
/** He says that it is nothing. */
const hangs = (mood: Partial<Expression> = {}): Drawing =>
  stack(
    distant(at(-1260, -700, gate('night'), 1.3), 8),
    dim(WIDTH, HEIGHT, 0.35, '#10184c'),
    beside(mood),
    at(330, 1352, pocket(), 0.72, -5),
    closeHand('teoric', {
      wearing: 'club',
      hold: 'hanging',
      wrist: [536, 340],
      angle: 96,
      long: 380,
      light: night,
    }),
    glow(532, 382, 70, '#ff4a4a', 0.4),
    drops([
      [524, 752, 12],
      [496, 820, 9],
      [566, 710, 7],
      [130, 700, 9],
      [186, 756, 8],
      [420, 800, 8],
    ]),
  );

const whole = (draw: () => Drawing) => picture(WIDTH, HEIGHT, draw);
const file = (name: string): string => `pack/chapter7/bg_2/deep/${name}.png`;

export const deepWater: Catalogue = {
  [file('drowning')]: whole(drowning),
  [file('held')]: patch(
    whole(() => shore(twoOfThem())),
    0,
    0,
    430,
    EDGE - 8,
  ),
  [file('gone')]: patch(whole(gone), 0, 340, WIDTH, 620),
  [file('jumps')]: whole(jumps),
  [file('given')]: whole(() => given()),
  // It is the wrist that he has been hiding.
  [file('strains')]: patch(
    whole(() => given({ open: 0.1, squint: 0.8, frown: 0.9, brow: -0.2, smile: -0.7, gape: 0.3, teeth: 1 })),
    290,
    330,
    360,
    350,
  ),
  [file('hangs')]: whole(() => hangs()),
  [file('sees')]: patch(
    whole(() => hangs({ gaze: [0.5, 0.9], open: 0.85, frown: -1.5, gape: 0.3, tears: 1 })),
    190,
    380,
    190,
    300,
  ),
};
