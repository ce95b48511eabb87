/** Hands: what they do as data, one way to draw them. */
import { mix } from '#art/kit/tone';
import type { Complexion } from './features';
import { curve, type Knot, type Path, path, stroke, walk } from './geometry';
import { inside, linear } from './paint';

type Point = readonly [x: number, y: number];

/**
 * A right hand seen from its back, the wrist at 0, 0, the middle finger pointing right, 100 long;
 * the thumb is above. Fingers run from knuckle to tip and are drawn in their order.
 */
interface Hold {
  fingers: readonly Path[];
  thumb?: Path;
  /** The thumb lies over the palm. */
  over?: boolean;
}

export const holds = {
  relaxed: {
    fingers: [
      path('38,15 56,22 66,32 66,40'),
      path('43,9 65,16 77,28 77,37'),
      path('45,0 71,6 85,19 86,30'),
      path('43,-10 69,-7 85,4 88,14'),
    ],
    thumb: path('4,-2 24,-17 44,-20 60,-13'),
  },
  open: {
    fingers: [
      path('38,16 58,24 76,33'),
      path('44,8 70,13 92,18'),
      path('46,-1 74,-2 100,-3'),
      path('43,-11 70,-17 92,-24'),
    ],
    thumb: path('4,-2 22,-19 38,-34 52,-44'),
  },
  point: {
    fingers: [
      path('38,15 54,20 46,26 34,24'),
      path('43,9 62,14 54,21 40,19'),
      path('45,0 66,4 60,13 46,12'),
      path('43,-10 72,-12 98,-12'),
    ],
    thumb: path('8,-8 30,-17 48,-9 56,1'),
    over: true,
  },
  fist: {
    fingers: [
      path('38,15 53,20 47,28 34,25'),
      path('42,8 60,12 56,22 40,20'),
      path('44,-1 64,2 61,13 44,12'),
      path('42,-11 62,-9 61,3 45,3'),
    ],
    thumb: path('8,-8 28,-19 47,-14 58,-4'),
    over: true,
  },
  /** Around a cup or a phone: what is held lies between fingers and thumb. */
  grip: {
    fingers: [
      path('38,15 54,24 52,38 42,44'),
      path('43,9 64,18 64,34 54,42'),
      path('45,0 70,8 73,24 64,35'),
      path('43,-10 69,-5 76,10 70,23'),
    ],
    thumb: path('4,-2 24,-19 48,-25 66,-21'),
  },
  /** Between the tips of thumb and forefinger, at 90, -8. */
  pinch: {
    fingers: [
      path('38,15 56,24 62,36 54,44'),
      path('43,9 66,17 75,30 68,40'),
      path('45,0 72,4 86,17 83,30'),
      path('43,-10 66,-19 83,-17 92,-6'),
    ],
    thumb: path('4,-2 28,-25 58,-33 86,-17'),
  },
  /** Closed around another hand, seen from its back. */
  clasp: {
    fingers: [
      path('38,15 54,20 61,30 54,38'),
      path('43,9 63,13 72,25 66,36'),
      path('45,0 68,2 79,15 75,28'),
      path('43,-10 66,-11 80,0 79,14'),
    ],
    thumb: path('4,-2 22,-19 44,-27 61,-23'),
  },
  /** On a shoulder, a waist, a desk: the tips follow what lies below. */
  rest: {
    fingers: [
      path('38,16 56,22 72,30'),
      path('44,8 68,11 88,17'),
      path('46,-1 73,-3 95,1'),
      path('43,-11 69,-17 89,-16'),
    ],
    thumb: path('4,-2 24,-19 44,-29 60,-30'),
  },
} satisfies Record<string, Hold>;

type HoldName = keyof typeof holds;

const backOfHand: Path = path('-3,-11 12,-14 30,-17 45,-17 51,-10 51,2 48,13 40,22 20,20 -3,12');

/** A finger: thick at the root, a little wider at the joints, round at the tip. */
const finger = (path: Path, width: number): Path => {
  const steps = 9;
  const places = walk(path, steps);
  const side = (index: number, across: number): Knot => {
    const [p, q] = [places[Math.max(0, index - 1)] as Knot, places[Math.min(steps, index + 1)] as Knot];
    const length = Math.hypot(q[0] - p[0], q[1] - p[1]) || 1;
    const wide =
      (width / 2) * (1.04 - 0.024 * index + (index === 5 ? 0.05 : 0)) * (index === steps ? 0.62 : 1) * across;
    const [x, y] = places[index] as Knot;
    return [x - ((q[1] - p[1]) / length) * wide, y + ((q[0] - p[0]) / length) * wide];
  };
  const [tip, before] = [places[steps] as Knot, places[steps - 1] as Knot];
  const long = Math.hypot(tip[0] - before[0], tip[1] - before[1]) || 1;
  const end: Knot = [
    tip[0] + ((tip[0] - before[0]) / long) * width * 0.26,
    tip[1] + ((tip[1] - before[1]) / long) * width * 0.26,
  ];
  const one = Array.from({ length: steps + 1 }, (_, index) => side(index, 1));
  const other = Array.from({ length: steps + 1 }, (_, index) => side(steps - index, -1));
  return [...one, end, ...other];
};

interface HandLook {
  hold: HoldName;
  /** Where its wrist is, the way it points (degrees, 0 right, 90 down), and its length. */
  wrist: Point;
  angle: number;
  long: number;
  /** A left hand instead of a right one, its palm instead of its back: both change the side of the thumb. */
  left?: boolean;
  palm?: boolean;
  skin: Complexion;
  /** 1 for a man's hand, less for a narrow one. */
  broad?: number;
}

export const drawHand = ({
  hold,
  wrist,
  angle,
  long,
  left = false,
  palm = false,
  skin,
  broad = 1,
}: HandLook): string => {
  const flip = left !== palm;
  const { fingers, thumb, over }: Hold = holds[hold];
  const scale = long / 100;
  const pen = 1.7 / scale;
  // light falls from the upper left of the picture, whatever way the hand points
  const from = ((-angle + 217) * Math.PI) / 180;
  const light: Point = [Math.cos(from), Math.sin(from) * (flip ? -1 : 1)];
  const fill = linear(
    [0, -20],
    [100, 24],
    [
      [0, skin.skin],
      [0.55, mix(skin.light, skin.skin, 0.4)],
      [1, mix(skin.skin, skin.edge, 0.22)],
    ],
  );
  /** The side in the light is the same finger, thinner and a little nearer to it. */
  const solid = (path: Path, width: number): string => {
    const d = curve(finger(path, width), true);
    const lit = curve(finger(path, width - 3.4), true);
    return [
      `<path d="${d}" fill="${skin.line}" stroke="${skin.line}" stroke-width="${pen}" stroke-linejoin="round"/>`,
      `<path d="${d}" fill="${skin.shade}"/>`,
      `<path d="${lit}" fill="${fill.fill}" transform="translate(${light[0] * 1.7} ${light[1] * 1.7})"/>`,
    ].join('');
  };
  const nail = (path: Path, width: number): string => {
    const [a, b] = [path.at(-2) as Knot, path.at(-1) as Knot];
    const length = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    const [dx, dy] = [(b[0] - a[0]) / length, (b[1] - a[1]) / length];
    return stroke(
      [
        [b[0] - dx * 5, b[1] - dy * 5],
        [b[0] + dx * 2.4, b[1] + dy * 2.4],
      ],
      width * 0.5,
      '#ffd9d0',
      0.5,
      0.6,
      'fill-opacity=".9"',
    );
  };
  const flat = !palm && (hold === 'open' || hold === 'rest' || hold === 'point');
  const drawn = fingers.map(
    (path, index) =>
      solid(path, (index === 0 ? 10.4 : 12) * broad) +
      (flat && !(hold === 'point' && index < 3) ? nail(path, 11 * broad) : ''),
  );
  const drawnThumb = thumb ? solid(thumb, 14.5 * broad) : '';
  const back = backOfHand.map(([x, y]): Knot => [x, y * broad]);
  const d = curve(back, true);
  // the back of the hand runs on into the fingers: no line and no shadow where they begin
  const plain = [
    `<path d="${d}" fill="${fill.fill}"/>`,
    inside(
      d,
      stroke(
        [
          [-10, light[1] < 0 ? 15 : -14],
          [20, light[1] < 0 ? 22 : -17],
          [46, light[1] < 0 ? 25 : -22],
        ],
        11,
        skin.shade,
        0.5,
        0.4,
        'fill-opacity=".8"',
      ),
    ),
    ...(palm
      ? [path('8,-12 24,-4 22,14'), path('44,-12 34,2 36,16'), path('46,-4 38,8 30,10')].map(crease =>
          stroke(crease, 1.6, skin.shade, 0.5),
        )
      : []),
    ...(palm ? [] : fingers).map(([root]) =>
      stroke(
        [
          [(root as Knot)[0] + 1, (root as Knot)[1] - 4],
          [(root as Knot)[0] + 4, (root as Knot)[1] - 1],
          [(root as Knot)[0] + 2, (root as Knot)[1] + 3],
        ],
        1.7,
        skin.shade,
        0.5,
        0,
        'fill-opacity=".7"',
      ),
    ),
  ].join('');
  const edge = `<path d="${d}" fill="${skin.line}" stroke="${skin.line}" stroke-width="${pen}" stroke-linejoin="round"/>`;
  const ball = over
    ? inside(d, `<ellipse cx="8" cy="-7" rx="12" ry="9" fill="${fill.fill}" transform="rotate(-18 8 -7)"/>`)
    : '';
  const whole = [edge, over ? '' : drawnThumb, ...drawn, plain, over ? drawnThumb + ball : ''];
  const place = `translate(${wrist[0].toFixed(1)} ${wrist[1].toFixed(1)}) rotate(${angle.toFixed(1)}) scale(${scale.toFixed(3)} ${(scale * (flip ? -1 : 1)).toFixed(3)})`;
  return `<g transform="${place}">${fill.defs}${whole.join('')}</g>`;
};
