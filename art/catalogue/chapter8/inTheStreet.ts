/** Episode 1: everybody hurries to work, and only one of them sees who lies there. */
import { streaks } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import type { Pose as Look } from '#art/kit/people/head/space';
import { lit } from '#art/kit/people/light';
import { closeUp, type PersonName, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, stack } from '#art/kit/shapes';
import { regrade } from '#art/kit/tone';
import { type Catalogue, type Drawing, patch } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];
/** Where the pavement begins. */
const GROUND = 330;
const sun = { rim: '#fff0c0', air: '#ffc890', strength: 0.22 };

/** Slabs that run away from the reader. */
const slabs = (): Drawing => {
  const rows = [0, 0.02, 0.06, 0.13, 0.24, 0.4, 0.62, 0.92].map(
    far => `M0 ${(GROUND + far * 1400).toFixed(0)}H${WIDTH}`,
  );
  const lines = [-5, -4, -3, -2, -1, 0, 1, 2, 3, 4, 5].map(
    i => `M${375 + i * 70} ${GROUND}L${375 + i * 460} ${HEIGHT}`,
  );
  return `<path d="${rows.join('')}${lines.join('')}" stroke="#b88a88" stroke-width="4" stroke-opacity=".5"/>`;
};

/** Only feet and legs, and the shadow that everybody has. */
const passer = (name: PersonName, x: number, y: number, height: number, facing: 'left' | 'right'): Drawing =>
  stack(
    `<path d="M${x - height * 0.05} ${y}L${x - height * 0.46} ${y + height * 0.42}h${height * 0.13}L${x + height * 0.05} ${y}z" fill="#5a3a78" fill-opacity=".42"/>`,
    regrade(
      person(name, { stance: 'striding', facing, at: [x, y], height, bottom: HEIGHT }),
      () => '#6a5488',
    ),
  );

interface Moment {
  his?: Partial<Expression>;
  /** How much of him is there. */
  there?: number;
  /** What he lies before, or what is in him. */
  between?: Drawing;
}

export const lying = ({ his, there = 1 }: Moment): Drawing =>
  `<g opacity="${there}">${at(
    300,
    480,
    lit(
      closeUp('varen', {
        wearing: 'modern',
        at: [0, 0],
        head: 440,
        look: { yaw: 16, pitch: -8, tilt: 8 },
        mood: { open: 0.72, smile: 0.35, brow: 0.35, frown: -0.5, lean: 0, ...his },
        reach: [undefined, { to: [330, -160], hold: 'relaxed' }],
      }),
      { ...sun, left: true },
      1,
    ),
    1,
    80,
  )}</g>`;

/** Whoever looks at him has one, too. */
const herShadow = (): Drawing =>
  `<g transform="matrix(.8 .2 .5 -.4 830 1170)" opacity=".4">${regrade(
    person('lira', { stance: 'standing', seen: 'back', at: [0, 0], height: 1000 }),
    () => '#5a3a78',
  )}</g>`;

const street = ({ between = '', ...moment }: Moment = {}): Drawing =>
  stack(
    behind('shoppingStreet', 7, { height: GROUND + 30, time: 'day', at: [1353, 1000], zoom: 1.7 }),
    at(0, GROUND, flood(WIDTH, HEIGHT - GROUND, '#ffe6c4', '#d8a8a0')),
    slabs(),
    distant(
      stack(
        passer('sunglassesMan', 90, 400, 1500, 'right'),
        passer('shopAssistant', 420, 380, 1350, 'left'),
        passer('grandpa', 690, 450, 1700, 'left'),
      ),
      3,
    ),
    herShadow(),
    between,
    lying(moment),
  );

/** Somebody's leather shoe; he doesn't look down. */
const shoe = (): Drawing =>
  lit(person('sunglassesMan', { stance: 'striding', facing: 'left', at: [884, 890], height: 2060 }), sun, 1);

/** There is nothing that she could hold on to. */
const through = (): Drawing =>
  stack(
    street({
      there: 0.6,
      his: { smile: 0.1, brow: 0.5 },
      between: closeHand('lira', {
        hold: 'reach',
        wrist: [120, 180],
        angle: 66,
        arm: -112,
        long: 290,
        light: sun,
      }),
    }),
    glow(190, 320, 170, '#fff0b0', 0.55),
    at(0, 170, sparkle(400, 340, 24, ['#ffd27a', '#fff8d8'], 9, 12)),
  );

/** He runs ahead and backwards, and has never laughed like this. */
const race = (mood: Partial<Expression>, look?: Partial<Look>): Drawing =>
  stack(
    behind('shoppingStreet', 8, { time: 'day', at: [1500, 900], zoom: 1.2 }),
    streaks(WIDTH, HEIGHT, '#fff6e0', -3, 40),
    closeUp('varen', {
      wearing: 'modern',
      stance: 'towardsUs',
      at: [400, 400],
      head: 350,
      look: { yaw: -26, pitch: -4, tilt: 4, ...look },
      mood: { lean: 0, ...mood },
      light: sun,
    }),
  );

const runs = { open: 0.85, smile: 0.7, wry: 0.4, brow: 0.2 };
/** Where his face lies. */
const face = [40, 330, 330, 330] as const;
const file = (name: string): string => `pack/chapter8/bg_1/fallen/${name}.png`;

/** Where he has it when he runs. */
const ahead = [190, 190, 400, 480] as const;

export const inTheStreet: Catalogue = {
  ...inFolder('pack/chapter8/bg_1/race', {
    runs: whole(() => race(runs)),
    laughs: piece(ahead, () =>
      race({ open: 0.5, squint: 0.5, smile: 1, gape: 0.8, teeth: 1, wide: 1, brow: 0.4 }),
    ),
    cares: piece(ahead, () =>
      race({ open: 0.85, smile: 0.4, frown: -0.8, brow: 0.4, blush: 0.5 }, { pitch: -8, tilt: 8 }),
    ),
  }),
  [file('fallen')]: whole(() => street()),
  [file('shoe')]: patch(
    whole(() => street({ his: { open: 0.3, frown: 0.7, smile: -0.4, brow: -0.1 } }) + shoe()),
    40,
    0,
    710,
    920,
  ),
  [file('through')]: patch(whole(through), 0, 0, 720, 920),
  [file('closed')]: patch(
    whole(() => street({ his: { open: 0, smile: 0.1, frown: -0.2 } })),
    ...face,
  ),
  [file('stern')]: patch(
    whole(() => street({ his: { open: 0.85, frown: 0.6, smile: -0.3, brow: -0.1 } })),
    ...face,
  ),
};
