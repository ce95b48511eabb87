/** Episode 2, after the first day: he is two centimetres high, and lies on her pillow. */
import { flame } from '#art/kit/effects/lines';
import { glow, lamplight } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { type Ask, closeUp } from '#art/kit/people/person';
import { closeHand, little } from '#art/kit/people/shots';
import { at, flood, stack, words } from '#art/kit/shapes';
import { keyboard } from '#art/kit/things/desk';
import type { Catalogue, Drawing } from '#art/picture';
import { lit } from '../album/story/backdrop';

const fire = { rim: '#ffb45a', air: '#5a3a9c', strength: 0.4, left: true };
/** Its screen, round 0, 0. */
const SCREEN =
  'M-112 -214H112Q126 -214 126 -200V200Q126 214 112 214H-112Q-126 214 -126 200V-200Q-126 -214 -112 -214z';

const phone = (shown: Drawing): Drawing =>
  stack(
    '<rect x="-142" y="-240" width="284" height="480" rx="40" fill="#1c1430" stroke="#0c0818" stroke-width="5"/><path d="M-132 -200V200" stroke="#6a5a8c" stroke-width="4"/>',
    inside(SCREEN, at(-126, -214, flood(252, 428, '#2c1440', '#7a2c3c')) + shown),
  );

/** A very small fire, with a mind of its own. */
const spark = (size: number, lean = 0): Drawing => {
  const eye = (x: number): Drawing =>
    `<ellipse cx="${x}" cy="-52" rx="9" ry="13" fill="#3a1020"/><circle cx="${x - 3}" cy="-57" r="4" fill="#fff"/>`;
  return at(
    0,
    130,
    `${flame(200)}<g transform="translate(2 -6)">${eye(-20)}${eye(22)}<path d="M-34 -76L-10 -70M36 -78L12 -71" stroke="#8a2418" stroke-width="6" stroke-linecap="round"/><path d="M-8 -30Q4 -22 16 -32" fill="none" stroke="#8a2418" stroke-width="5" stroke-linecap="round"/></g>`,
    size,
    lean,
  );
};

/** Two centimetres of him. */
const tiny = (ask: Partial<Ask> = {}): Drawing =>
  stack(
    glow(0, 40, 190, '#ff9a3a', 0.8),
    little('varen', {
      wearing: 'modern',
      stance: 'hip',
      mood: { open: 0.9, smile: 0.4, brow: 0.3 },
      at: [0, 180],
      height: 250,
      big: 3.1,
      ...ask,
    }),
  );

/** As near to the glass as one can get. */
const atTheGlass = (): Drawing =>
  stack(
    glow(0, 0, 300, '#ff7a2a', 1),
    closeUp('varen', {
      wearing: 'modern',
      at: [0, 20],
      head: 330,
      look: { yaw: -14, pitch: 2, tilt: 8 },
      mood: { open: 1.1, brow: 0.6, frown: -0.6, smile: 0.3, lean: 0, blush: 1 },
      bottom: 300,
    }),
    glow(0, 200, 200, '#ffb04a', 0.5),
  );

/** From nobody. */
const message = (): Drawing =>
  stack(
    at(-126, -214, flood(252, 428, '#1a2448', '#2c3c70')),
    '<path d="M-104 -60H84Q104 -60 104 -40V20Q104 40 84 40H-76L-104 58z" fill="#eef4ff"/>',
    words('机器没关', 0, 6, 44, '#1c1838'),
    at(86, 200, flame(46)),
  );

interface Moment {
  /** What its screen shows. */
  shown?: () => Drawing;
  hers?: Partial<Expression>;
}

/** Some take a bear to bed. */
const tuckedIn = (): Drawing =>
  stack(
    at(470, 1214, keyboard(214, 200, 176, true), 1, -9),
    surface(
      path('-60,1470! 140,1400 280,1360 420,1352 560,1322 700,1270 820,1250! 820,1700! -60,1700!'),
      dyed('#c4a8ea'),
      { depth: 24 },
    ),
  );

const inBed = ({ shown = () => spark(0.8), hers }: Moment = {}): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#c8b4dc', '#a890c8'),
    surface(path('-60,60 200,20 480,30 800,70! 820,500 800,900! 400,900 -60,900! -80,400'), dyed('#f4ecf8'), {
      depth: 40,
      more: '<path d="M330 300Q250 210 120 190M380 220Q340 130 250 90M300 720Q200 760 90 750M690 190Q720 120 700 60" fill="none" stroke="#b8a4d0" stroke-width="10" stroke-linecap="round" stroke-opacity=".7"/>',
    }),
    glow(580, 540, 330, '#6a4a98', 0.7),
    at(
      548,
      508,
      closeUp('lira', {
        at: [0, 0],
        head: 420,
        look: { yaw: 32, pitch: -2, tilt: 6 },
        eyes: 'ahead',
        mood: { open: 0.85, smile: 0.9, lean: 0, frown: -0.1, brow: 0.3, blush: 0.5, ...hers },
        light: fire,
      }),
      1,
      30,
    ),
    closeHand('lira', { hold: 'cup', wrist: [240, 782], angle: -96, arm: 70, long: 210, light: fire }),
    surface(path('-60,880 120,830 300,870 480,850 620,800 810,840! 810,1700! -60,1700!'), dyed('#b79ae0'), {
      depth: 30,
      more: '<path d="M90 920Q240 1010 230 1200M690 880Q560 960 590 1130" fill="none" stroke="#8a64c0" stroke-width="14" stroke-linecap="round" stroke-opacity=".6"/>',
    }),
    tuckedIn(),
    lit([230, 440], 1150, '#3a2a78', '#b48ac0'),
    glow(480, 1290, 230, '#9fd8ff', 0.28),
    lamplight(330, 480, 330, 0.7),
    at(210, 420, phone(shown()), 0.9, -10),
    glow(196, 420, 300, '#ff9a4a', 0.25),
  );

/** Where the phone lies, and her face. */
const screen = [30, 160, 340, 520] as const;
const face = [376, 370, 260, 330] as const;

export const inHerPhone: Catalogue = inFolder('pack/chapter5/bg_2/phone', {
  phone: whole(() => inBed()),
  closer: piece(screen, () => inBed({ shown: () => spark(1.25, 12) })),
  tiny: piece(screen, () => inBed({ shown: tiny })),
  back: piece(screen, () => inBed({ shown: () => tiny({ seen: 'back', stance: 'standing' }) })),
  glass: piece(screen, () => inBed({ shown: atTheGlass })),
  message: piece(screen, () => inBed({ shown: message })),
  shy: piece(face, () => inBed({ hers: { open: 1.05, blush: 1, smile: 0.4, frown: -0.4, brow: 0.5 } })),
  // It has stopped raining.
  thinks: piece(face, () => inBed({ hers: { gaze: [1, -0.9], smile: 0.3, brow: 0.4 } })),
  reads: piece(face, () =>
    inBed({ hers: { open: 1.1, smile: -0.3, frown: 0.2, brow: 0.3, blush: 0.1, gape: 0.15 } }),
  ),
});
