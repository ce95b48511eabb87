/** The flourish around a picture card: four golden corners unfold, sparks fly out and then keep twinkling. */
import { drawn, line, oval, shape } from '#art/kit/outline';
import { type Drawing, uid } from '#art/picture';
import type { Doll, DollPart } from './doll';
import { glide, grow, pairs } from './track';

/** Half the card, as the flourish sees it: the game shows it a little enlarged. */
const [WIDE, HIGH] = [244, 536];

const gold = '#ffc869';
const flipped = (drawing: Drawing, x: 1 | -1, y: 1 | -1): Drawing =>
  `<g transform="scale(${x} ${y})">${drawing}</g>`;

/** The vine of the lower right corner, seen from the middle of the card. */
const corner = (): Drawing => {
  const vine =
    'M 250 380 C 256 440 262 500 246 534 C 212 550 150 546 90 540 M 250 430 C 226 440 214 462 222 480 C 230 494 248 488 244 474 ' +
    'M 140 543 C 146 520 168 508 186 516 C 200 524 194 542 180 538';
  const leaf = (x: number, y: number, dx: number, dy: number) =>
    drawn(`M ${x} ${y} Q ${x + dx} ${y} ${x + dx} ${y + dy} Q ${x} ${y + dy} ${x} ${y} Z`, '#ffe9b8', 3);
  return (
    line(vine, '#8a4f24', 11) +
    line(vine, gold, 6) +
    leaf(252, 400, 26, -30) +
    leaf(254, 500, 24, 28) +
    leaf(110, 541, -26, 18)
  );
};

/** Hangs upright in every corner. */
const lamp = (x: number, y: number): Drawing =>
  drawn(
    `M ${x - 15} ${y - 12} L ${x + 15} ${y - 12} L ${x + 21} ${y + 34} L ${x - 21} ${y + 34} Z`,
    '#fff3c9',
    4,
  ) +
  drawn(`M ${x - 23} ${y - 10} L ${x} ${y - 30} L ${x + 23} ${y - 10} Z`, '#f1953c', 4) +
  shape(
    `M ${x} ${y - 2} C ${x + 11} ${y + 12} ${x + 9} ${y + 26} ${x} ${y + 28} C ${x - 9} ${y + 26} ${x - 11} ${y + 12} ${x} ${y - 2} Z`,
    '#f1953c',
  );

const spark = (size: number): Drawing => {
  const light = uid('spark');
  const s = size;
  return (
    `<defs><radialGradient id="${light}"><stop offset="0" stop-color="#ffe9b8" stop-opacity="0.9"/><stop offset="1" stop-color="#ffc869" stop-opacity="0"/></radialGradient></defs>` +
    shape(oval(0, 0, s, s), `url(#${light})`) +
    shape(
      `M 0 ${-s} Q ${s * 0.12} ${-s * 0.12} ${s} 0 Q ${s * 0.12} ${s * 0.12} 0 ${s} Q ${-s * 0.12} ${s * 0.12} ${-s} 0 Q ${-s * 0.12} ${-s * 0.12} 0 ${-s} Z`,
      '#ffffff',
    )
  );
};

/** Where the sparks come to rest: along the edges, never over a face. */
const RESTS = pairs(
  '-238 -420, -196 -528, -60 -540, 90 -530, 232 -470, 246 -300, 250 -90, 238 140, 246 330, ' +
    '60 538, -80 532, -236 430, -250 250, -242 40, -250 -180, 170 -536',
);

export const flourish = (): Doll => {
  const vine = corner();
  const corners: [string, Drawing, number, number][] = [
    ['lower-right', vine + lamp(247, 522), 1, 1],
    ['lower-left', flipped(vine, -1, 1) + lamp(-247, 522), -1, 1],
    ['upper-right', flipped(vine, 1, -1) + lamp(247, -526), 1, -1],
    ['upper-left', flipped(vine, -1, -1) + lamp(-247, -526), -1, -1],
  ];
  const sizes = [spark(34), spark(24), spark(16)];
  const parts: DollPart[] = [
    ...corners.map(
      ([name, drawing, x, y]): DollPart => ({ name, drawing, pivot: [x * WIDE, y * HIGH], alpha: 0 }),
    ),
    ...RESTS.map(
      (at, i): DollPart => ({ name: `spark-${i}`, drawing: sizes[i % 3] ?? '', pivot: [0, 0], at, alpha: 0 }),
    ),
  ];

  const unfold = corners.flatMap(([part, , x, y]) => [
    glide(part, 'alpha', '0 0, 260 1'),
    ...grow(part, '0 0.2, 420 1.12, 640 1'),
    glide(part, 'x', `0 ${-x * 90}, 420 ${x * 6}, 640 0`),
    glide(part, 'y', `0 ${-y * 150}, 420 ${y * 8}, 640 0`),
  ]);
  const burst = RESTS.flatMap(([x, y], i) => {
    const [part, late] = [`spark-${i}`, 120 + (i % 4) * 50];
    return [
      glide(part, 'alpha', `0 0, ${late} 0, ${late + 120} 1, 1100 0.8`),
      glide(part, 'x', `0 ${-x * 0.7}, ${late} ${-x * 0.7}, ${late + 560} 0`),
      glide(part, 'y', `0 ${-y * 0.7}, ${late} ${-y * 0.7}, ${late + 560} 0`),
      glide(part, 'rotation', '0 -90, 1100 0'),
      ...grow(part, '0 1.6, 1100 0.8'),
    ];
  });

  const ms = 4800;
  const twinkle = RESTS.flatMap((_, i) => {
    const [part, dark] = [`spark-${i}`, 700 + ((i * 1130) % 3200)];
    const glitter = `0 0.8, ${dark - 400} 0.9, ${dark} 0.1, ${dark + 400} 1, ${ms} 0.8`;
    return [
      glide(part, 'alpha', glitter),
      ...grow(part, glitter),
      glide(part, 'y', `0 0, ${ms / 2} -8, ${ms} 0`),
    ];
  });
  const rest = corners.flatMap(([part, , x, y]) => [
    glide(part, 'alpha', '0 1'),
    glide(part, 'rotation', `0 0, ${ms / 2} ${x * y * 1.2}, ${ms} 0`),
  ]);

  return {
    scale: 1,
    origin: [0, 0],
    window: [-320, -620, 640, 1240],
    parts,
    animations: [
      { ms: 1100, tracks: [...unfold, ...burst] },
      { ms, tracks: [...rest, ...twinkle] },
    ],
  };
};
