/** Episode 4, after the comic: they lie on the crossing, nose to nose, and the light changes. */
import { glow } from '#art/kit/light';
import { behind } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { closeHand } from '#art/kit/people/shots';
import { varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, flood, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, patch, picture } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];
const day = { rim: '#fff4d0', air: '#9fc8ff', strength: 0.2, left: true };
/** Where the road begins, for an eye that lies on it. */
const ROAD = 610;

/** White bars that run towards the reader. */
const stripes = (): Drawing =>
  [-3, -2, -1, 0, 1, 2, 3]
    .map(i => {
      const [far, near] = [470 + i * 130, 470 + i * 700];
      return `<path d="M${far - 32} ${ROAD}h64L${near + 190} ${HEIGHT}h-380z" fill="#f6eef4"/>`;
    })
    .join('');

/** It was strawberry. */
const melted = (): Drawing =>
  stack(
    surface(
      path('-150,20 -96,-24 -30,-16 20,-44 90,-20 150,-26 176,14 110,40 30,34 -50,56 -120,46'),
      dyed('#ffc4d8'),
      { depth: 12 },
    ),
    at(
      70,
      -26,
      surface(path('-46,-30! 46,-30! 6,120 -6,120'), dyed('#e8a860'), {
        depth: 10,
        more: '<path d="M-36 -20L20 70M-14 -30L26 30M36 -10L-18 74M14 -30L-28 34" stroke="#a8643a" stroke-width="5"/>',
      }),
      1,
      -106,
    ),
  );

/** Far behind them, and out of focus. */
const light = (isRed: boolean): Drawing => {
  const [lamp, off, y, other] = isRed ? ['#ff4a3c', '#2c5a50', 400, 474] : ['#4affa0', '#6a2c3c', 474, 400];
  return (
    distant(
      `<path d="M604 350h84v174h-84z" fill="#3a3456"/><path d="M636 524h20v200h-20z" fill="#4a4468"/><circle cx="646" cy="${other}" r="28" fill="${off}"/><circle cx="646" cy="${y}" r="32" fill="${lamp}"/><circle cx="646" cy="${y}" r="16" fill="#fff6e8"/>`,
      4,
    ) + glow(646, y, 160, lamp, 0.8)
  );
};

interface Moment {
  his?: Partial<Expression>;
  hers?: Partial<Expression>;
  isGreen?: boolean;
  /** How far she is from him, in heads. */
  gap?: number;
}

/** What of it is in somebody's hair. */
const dollop = (): Drawing =>
  surface(
    path('-50,-6 -34,-34 0,-44 36,-30 52,0 40,18 30,54 16,22 -4,26 -12,66 -26,24 -44,18'),
    dyed('#ffc4d8'),
    {
      depth: 8,
      more: '<path d="M-26 -16q10 -14 26 -14" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round"/>',
    },
  );

/** His hand comes round from behind her: it thinks that there are still cars. */
const onHerBack = (): Drawing =>
  inside(
    'M-20 132L50 138L120 172L220 200H340V440H-20z',
    closeHand('varen', {
      wearing: 'modern',
      hold: 'back',
      wrist: [104, 196],
      angle: 52,
      arm: 236,
      long: 190,
      light: day,
    }),
  );

const onTheCrossing = ({ his, hers, isGreen, gap = 1.45 }: Moment = {}): Drawing =>
  stack(
    behind('shoppingStreet', 7, { height: ROAD + 40, time: 'day', at: [1500, 760], zoom: 1.9 }),
    light(!isGreen),
    at(0, ROAD, flood(WIDTH, HEIGHT - ROAD, '#9a90b4', '#5c5084')),
    stripes(),
    glow(250, 400, 300, '#fff6dc', 0.9),
    distant('<ellipse cx="330" cy="790" rx="460" ry="50" fill="#2a1c50" fill-opacity=".55"/>', 10),
    at(
      490,
      640,
      lit(
        together(
          varied('foreheads', {
            his: {
              act: { lean: [0, 2, 4], look: [0, 4, 0] },
              mood: { open: 0.8, smile: 0.2, lean: 0, blush: 0.8, gape: 0.1, ...his },
            },
            hers: {
              at: `${gap},0.45,0`,
              act: { lean: [4, 8, 16] },
              mood: {
                open: 0.95,
                frown: -0.8,
                brow: 0.4,
                smile: -0.2,
                lean: 0,
                blush: 0.7,
                gape: 0.3,
                ...hers,
              },
            },
          }),
          { who: ['varen', 'lira'], wearing: ['modern'], at: [0, 2250], height: 2500, from: 74 },
        ),
        day,
        1.2,
      ),
      1,
      86,
    ),
    at(0, (1.45 - gap) * 290, onHerBack() + at(452, 236, dollop(), 0.5, 16)),
    at(640, 590, dollop(), 0.95, 24),
    at(400, 1330, melted(), 1.25, 4),
  );

const shy: Moment = {
  his: { smile: 0.4, gape: 0, open: 0.7 },
  hers: { frown: -0.3, smile: 0.1, gape: 0, blush: 1, brow: 0.2 },
};
const whole = (moment?: Moment) => picture(WIDTH, HEIGHT, () => onTheCrossing(moment));
/** Where their faces are. */
const faces = [250, 400, 300, 230] as const;
const file = (name: string): string => `pack/chapter4/bg_3/crossing/${name}.png`;

export const aBreathApart: Catalogue = {
  [file('apart')]: whole(),
  [file('shy')]: patch(whole(shy), ...faces),
  // She has not looked at the light.
  [file('glance')]: patch(whole({ ...shy, hers: { ...shy.hers, gaze: [-0.9, 0.5], open: 1.05 } }), ...faces),
  // It was her.
  [file('near')]: patch(
    whole({
      gap: 1.27,
      his: { smile: 0.3, gape: 0.1, open: 0.62 },
      hers: { ...shy.hers, open: 0.6, smile: 0.2 },
    }),
    0,
    100,
    620,
    530,
  ),
  [file('green')]: patch(whole({ isGreen: true }), 550, 240, 200, 370),
};
