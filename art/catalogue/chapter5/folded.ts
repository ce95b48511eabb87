/** Episode 1, in the morning: he is longer than the blanket, so he has folded himself. */
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { people } from '#art/kit/people/cast/cast';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, stack } from '#art/kit/shapes';
import type { Catalogue, Drawing } from '#art/picture';

const morning = { rim: '#fff0c8', air: '#ffb080', strength: 0.24 };
const quilt = dyed('#b79ae0');

/** One layer of a quilt that has been folded with care: round where it turns, open where it ends. */
const layer = (y: number, high: number, turn: number, turnsLeft = false): Drawing =>
  at(
    375,
    y,
    `<g transform="scale(${turnsLeft ? -1 : 1} 1)">${surface(
      path(
        `-318,8! -160,-10 0,-4 170,-12 276,-4 318,${high * 0.2} 330,${high * 0.52} 316,${high * 0.84} 270,${high + 2} 120,${high + 10} -40,${high + 4} -200,${high + 12} -326,${high - 2}! -334,${high * 0.5}`,
      ),
      quilt,
      {
        depth: 20,
        more: [
          // the side that is turned in
          `<path d="M-340 ${high * 0.36}Q-180 ${high * 0.5} -60 ${high * 0.42}Q-180 ${high * 0.62} -340 ${high * 0.56}z" fill="#5a3a8c" fill-opacity=".5"/>`,
          [-210, -90, 40, 150, 246]
            .map(
              (x, i) =>
                `<path d="M${x} ${high * 0.12}q${i % 2 ? 16 : -14} ${high * 0.34} ${i % 2 ? -4 : 8} ${high * 0.74}" fill="none" stroke="#7a58b0" stroke-width="${5 + (i % 3) * 2}" stroke-linecap="round" stroke-opacity=".55"/>`,
            )
            .join(''),
          `<path d="M-150 8Q20 2 230 10" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" stroke-opacity=".35"/>`,
        ].join(''),
      },
    )}</g>`,
    1,
    turn,
  );

/** Bare, and very quiet. */
const foot = (): Drawing => {
  const { skin, shade, line } = people.varen.face.complexion;
  const toes = [
    [-34, -104, 22, 27],
    [-4, -120, 15, 20],
    [20, -114, 14, 18],
    [41, -100, 13, 17],
    [58, -80, 12, 15],
  ]
    .map(
      ([x, y, wide, high]) =>
        `<ellipse cx="${x}" cy="${y}" rx="${wide}" ry="${high}" fill="${skin}" stroke="${line}" stroke-width="4"/>`,
    )
    .join('');
  return `${toes}<path d="M-54 -70Q-40 -104 4 -98Q56 -88 62 -50Q62 -16 44 16Q36 56 40 84Q30 122 -6 122Q-42 118 -42 80Q-40 30 -56 -10Q-64 -40 -54 -70z" fill="${skin}" stroke="${line}" stroke-width="4"/><path d="M-42 -62Q0 -86 46 -58Q10 -50 -42 -62zM-26 84Q-4 66 26 86Q16 110 -6 110Q-22 106 -26 84z" fill="${shade}" fill-opacity=".55"/>`;
};

interface Moment {
  hers?: Partial<Expression>;
  look?: { yaw?: number; pitch?: number; tilt?: number };
  /** Two eyes look out. */
  eyes?: boolean;
  /** Whoever is a quilt speaks with his feet. */
  speaks?: boolean;
}

const bundle = (eyes = false): Drawing =>
  stack(
    layer(1190, 190, 1.2, true),
    layer(1040, 160, -1.4),
    layer(890, 160, 1, true),
    eyes
      ? inside(
          'M70 600H680Q706 690 676 800H76Q44 690 70 600z',
          stack(
            `<path d="M0 600h${WIDTH}v200H0z" fill="#2c1848"/>`,
            closeUp('varen', {
              wearing: 'modern',
              at: [375, 668],
              head: 450,
              look: { yaw: 0, pitch: 4, tilt: 3 },
              mood: { open: 1.15, brow: 0.6, frown: -0.7, lean: 0 },
              light: { rim: '#5a3478', air: '#6a3c9c', strength: 0.3 },
            }),
            // where the layers hang together
            surface(path('30,600! 118,600! 152,690 122,800! 30,800!'), quilt, { depth: 16 }),
            surface(path('720,600! 640,600! 604,690 634,800! 720,800!'), quilt, { depth: 16 }),
          ),
        )
      : '',
    layer(eyes ? 744 : 686, eyes ? 150 : 208, -0.8),
    layer(556, eyes ? 88 : 128, 0.8, true),
  );

/** Up to the elbow, which is round. */
const sleeve = (shape: string, edge: string, arm: Drawing): Drawing =>
  inside(shape, arm) +
  `<path d="${edge}" fill="none" stroke="#5a2a16" stroke-width="4" stroke-linecap="round"/>`;

/** Her arms lie on it, as if it were nothing but a quilt. */
const arms = (): Drawing =>
  stack(
    sleeve(
      'M330 400H122V464C66 476 44 508 46 550C48 592 66 614 112 620V640H330z',
      'M86 477C58 490 45 516 46 550C47 586 62 606 92 615',
      closeHand('lira', { hold: 'rest', wrist: [306, 556], angle: 8, arm: 182, long: 170, light: morning }),
    ),
    sleeve(
      'M300 400H636V476C692 488 712 520 710 560C708 602 690 622 644 628V650H300z',
      'M672 489C696 502 711 528 710 560C709 592 696 612 670 622',
      closeHand('lira', {
        hold: 'rest',
        wrist: [458, 566],
        angle: 172,
        arm: -2,
        long: 170,
        left: true,
        light: morning,
      }),
    ),
  );

/** What her arms come from, behind her hair. */
const shoulders = (): Drawing =>
  surface(
    path(
      '375,430 300,436 226,424 140,446 70,492 46,560! 70,640! 680,640! 700,566! 688,500 624,450 540,424 450,436',
    ),
    fabrics.yellow,
    { depth: 16 },
  );

const morningCall = ({ hers, look, eyes, speaks }: Moment = {}): Drawing =>
  stack(
    behind('dormitory', 6, { time: 'dusk', at: [1353, 812], zoom: 1.4 }),
    glow(375, 300, 400, '#fff3d0', 0.8),
    shoulders(),
    inside(
      `M0 0H${WIDTH}V560H630V700H130V560H0z`,
      closeUp('lira', {
        at: [380, 318],
        head: 350,
        look: { yaw: -10, pitch: -8, tilt: 5, ...look },
        mood: { open: 0.9, smile: 0.1, lean: 0, brow: 0.3, ...hers },
        light: morning,
      }),
    ),
    at(-20, 1350, flood(WIDTH + 40, 300, '#fff8f0', '#d4c4dc')),
    bundle(eyes),
    arms(),
    // he is longer than the blanket
    '<ellipse cx="566" cy="1296" rx="136" ry="74" fill="#3a2260" fill-opacity=".6"/>',
    at(500, 1330, foot(), 1, speaks ? 10 : -8),
    at(622, 1336, `<g transform="scale(-1 1)">${foot()}</g>`, 1, speaks ? 30 : 12),
  );

/** She has never seen this quilt before. */
const away: Moment = {
  look: { yaw: 22, pitch: 8, tilt: -4 },
  hers: { gaze: [-0.5, -0.5], smile: 0.1, wide: 0.5, brow: 0.6 },
};
const down = { yaw: 0, pitch: -13, tilt: 3 };
const stern: Partial<Expression> = { frown: 0.6, gaze: [0, 0.6], open: 0.8, smile: -0.3, brow: -0.1 };
/** Her head above her arms. */
const head = [150, 70, 450, 500] as const;

export const folded: Catalogue = inFolder('pack/chapter5/bg_1/folded', {
  folded: whole(() => morningCall(away)),
  speaks: piece([390, 1180, 360, 300], () => morningCall({ ...away, speaks: true })),
  stern: piece(head, () => morningCall({ look: down, hers: stern })),
  cross: piece(head, () => morningCall({ look: down, hers: { ...stern, gape: 0.8, frown: 0.9 } })),
  eyes: piece([0, 90, WIDTH, 860], () =>
    morningCall({
      eyes: true,
      look: { ...down, tilt: 8 },
      hers: { gaze: [0, 0.7], smile: 0.4, open: 0.8, frown: -0.4, blush: 0.8 },
    }),
  ),
});
