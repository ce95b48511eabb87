/** Episode 2: five saved days of light are spent on one. A city in a ball, and somebody who stands at a door. */
import { photoBooth } from '#art/catalogue/album/story/chapters9to11';
import { glow } from '#art/kit/light';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { place } from '#art/kit/places/place';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, patch, picture, through } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];
/** What the little fire does to whoever bends over it. */
const fire = { rim: '#ffe8b8', air: '#ff9a5a', strength: 0.24 };
const RADIUS = 128;

/** His city, as it is sold here: the snow has stopped, and a light is on. */
const city = (): Drawing => {
  const size = 2 * RADIUS;
  return stack(
    flood(size, size, '#20286a', '#c86a6a'),
    place('gameCity', { width: size, height: size, time: 'night', at: [1350, 900], zoom: 1.2 }),
    glow(RADIUS, 166, 100, '#ffc04a', 0.95),
    '<path d="M128 115q-28 38 0 67q28 -28 0 -67z" fill="#ff8a2a"/><path d="M128 143q-13 18 0 36q13 -15 0 -36z" fill="#fff0b0"/>',
    `<path d="M0 207Q128 174 ${size} 207V${size}H0z" fill="#f4f4ff"/>`,
  );
};

/** What the ball stands on. */
export const foot = (): Drawing =>
  `<path d="M-92 84H92L115 152H-115z" fill="#7a3c48" ${pen(6)}/><path d="M-102 118H102" stroke="#ffc86a" stroke-width="7"/>`;

/** A ball of glass, round 0, 0. */
export const ball = (): Drawing =>
  stack(
    glow(0, 10, 290, '#ffb45a', 0.85),
    foot(),
    at(
      -RADIUS,
      -RADIUS,
      through(
        2 * RADIUS,
        2 * RADIUS,
        city(),
        fill => `<circle cx="${RADIUS}" cy="${RADIUS}" r="${RADIUS}" fill="${fill}"/>`,
      ),
    ),
    `<circle r="${RADIUS}" fill="none" ${pen(6)}/><path d="M-95 -26Q-79 -90 -18 -100" fill="none" stroke="#ffffff" stroke-width="10" stroke-linecap="round" stroke-opacity=".9"/>`,
  );

/** The back of a receipt: two names, in a stranger's hand. */
const receipt = (): Drawing =>
  stack(
    `<path d="M-74 -20H74V236l-18 -14l-19 14l-18 -14l-19 14l-18 -14l-19 14l-18 -14l-19 14z" fill="#fffaf0" ${pen(5)}/>`,
    words('Lira', 0, 96, 50, '#4a3a78'),
    words('Varen', 0, 158, 50, '#4a3a78'),
  );

/** He has it between two fingers. */
const inHisHand = (): Drawing =>
  stack(
    at(448, 1300, receipt(), 1, 6),
    closeHand('varen', {
      wearing: 'modern',
      hold: 'take',
      wrist: [640, 1300],
      angle: 184,
      arm: 24,
      long: 230,
      light: fire,
    }),
  );

interface Faces {
  his?: Partial<Expression>;
  hers?: Partial<Expression>;
  /** Where he looks, if not at the ball. */
  yaw?: number;
  pitch?: number;
}

const overTheBall = ({ his, hers, yaw = 42, pitch = -22 }: Faces = {}): Drawing =>
  stack(
    distant(
      at(
        -40,
        -40,
        place('mall', {
          width: WIDTH + 80,
          height: HEIGHT + 80,
          time: 'day',
          at: [1500, 760],
          zoom: 1.4,
        }),
      ),
      9,
    ),
    lit(
      closeUp('varen', {
        wearing: 'modern',
        at: [590, 350],
        head: 370,
        look: { yaw, pitch, tilt: -8 },
        eyes: 'ahead',
        mood: { smile: 0.5, lean: 0, open: 0.75, frown: -0.5, ...his },
      }),
      fire,
      1,
    ),
    lit(
      closeUp('lira', {
        at: [168, 410],
        head: 330,
        look: { yaw: -42, pitch: -20, tilt: 6 },
        eyes: 'ahead',
        mood: { smile: 0.6, lean: 0, open: 0.95, brow: 0.6, frown: -0.5, gape: 0.3, blush: 0.6, ...hers },
      }),
      fire,
      1,
    ),
    inHisHand(),
    closeHand('lira', { hold: 'offer', wrist: [176, 890], angle: -6, arm: 150, long: 300, light: fire }),
    at(350, 712, ball()),
  );

/** As straight as a letter. */
const upright = varied('tooLate', {
  from: 3,
  order: 'his',
  hers: { at: '-5,0,0' },
  his: {
    mood: { smile: 0.5, open: 0.8, lean: 0, frown: -0.5, brow: 0.3 },
    act: {
      hips: '0,4.05,0',
      lean: [0, 0, 0],
      turn: [0, 0],
      look: [0, 0, 0],
      right: ['0.1,3.5,-1.05', 'relaxed', '-0.3,0,-1'],
      left: ['0.1,3.5,1.05', 'relaxed', '-0.3,0,1'],
      feet: [
        ['0,0.3,-0.3', '1,0,-0.3'],
        ['0,0.3,0.3', '1,0,0.3'],
      ],
    },
  },
});

/** The room is dark after so much sun, and he stays where it is. */
const doorway = (hers: Partial<Expression> = {}): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#86a09e', '#46606c'),
    at(0, 920, flood(WIDTH, HEIGHT - 920, '#8a7878', '#4a3c54')),
    '<path d="M300 146H698V920H300z" fill="#e8e0d4"/><path d="M326 172H672V920H326z" fill="#fff2cc"/>',
    '<path d="M326 920H672L724 1624H-40z" fill="#ffe6b0" fill-opacity=".8"/>',
    glow(500, 480, 420, '#fff6dc', 0.7),
    '<path d="M468 934H532L724 1624H560z" fill="#5a3a68" fill-opacity=".55"/>',
    together(upright, { who: ['varen', 'lira'], wearing: ['modern'], at: [500, 936], height: 730 }),
    lit(
      closeUp('lira', {
        at: [146, 540],
        head: 440,
        look: { yaw: -66, pitch: 6 },
        eyes: 'ahead',
        mood: { smile: 0, lean: 0, open: 1, frown: -0.8, brow: 0.5, ...hers },
        bottom: HEIGHT,
      }),
      { rim: '#fff0c8', air: '#4a5a9c', strength: 0.25 },
      1,
    ),
  );

const whole = (draw: () => Drawing) => picture(WIDTH, HEIGHT, draw);
/** Where his face is. */
const face = [390, 290, 300, 280] as const;
const file = (name: string): string => `pack/chapter11/bg_2/day/${name}.png`;

export const aWholeDay: Catalogue = {
  [file('ball')]: whole(() => overTheBall()),
  // The receipt has two names.
  [file('away')]: patch(
    whole(() => overTheBall({ his: { open: 0.5, smile: 0.2, frown: -0.9, brow: 0.2, gaze: [0.9, 0.7] } })),
    ...face,
  ),
  [file('asks')]: patch(
    whole(() => overTheBall({ his: { open: 0.95, smile: 0.1, frown: -0.9, brow: 0.4, gaze: [-0.5, -0.5] } })),
    ...face,
  ),
  [file('glad')]: patch(
    whole(() => overTheBall({ his: { open: 0.35, smile: 1, frown: -0.5, brow: 0.5, blush: 0.8 } })),
    ...face,
  ),
  // The last of three photographs, and what the machine has printed under it.
  [file('photo')]: whole(() =>
    stack(flood(WIDTH, HEIGHT, '#b8b0c4', '#8a8498'), at(-94, -800, photoBooth.paint(), 1.25)),
  ),
  [file('door')]: whole(() => doorway()),
  [file('smiles')]: patch(
    whole(() => doorway({ smile: 0.7, open: 0.8, blush: 0.6, frown: -0.5 })),
    120,
    420,
    220,
    320,
  ),
};
