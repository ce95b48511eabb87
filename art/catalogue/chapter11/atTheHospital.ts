/** Episode 1, after the fall: a photograph, a plaster, somebody in a glass door, and two men over her head. */
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { dyed } from '#art/kit/people/draw/fabrics';
import { inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { closeUp, type PersonName } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { together } from '#art/kit/people/together';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { toothpick } from '#art/kit/things/props';
import type { Drawing } from '#art/picture';
import { plaster } from './care';
import { topOfTheSteps } from './river';
import { arm } from './sixSteps';
import { tipsOver } from './steps';

const light = { rim: '#ffffff', air: '#bfe4e0', strength: 0.14 };
const corridor = (x = 1000): Drawing => behind('corridor', 8, { time: 'day', at: [x, 812], zoom: 1.1 });

/** A telephone lies in the palm, and a thumb before it. */
const inHand = (
  who: PersonName,
  hand: Omit<Parameters<typeof closeHand>[1], 'hold'>,
  thing: Drawing,
): Drawing =>
  stack(
    closeHand(who, { hold: 'pinch', ...hand }),
    thing,
    closeHand(who, { hold: 'pinch', ...hand, part: 'thumb' }),
  );

/** Three wanted to be in the middle of it. Half a toothpick is. */
const photograph = (): Drawing =>
  stack(
    corridor(),
    inHand(
      'toothpickMan',
      { wrist: [650, 870], angle: -126, arm: 56, long: 260, cloth: dyed('#5f8a4a'), light },
      at(
        360,
        450,
        stack(
          `<rect x="-270" y="-400" width="540" height="830" rx="54" fill="#2a2440" ${pen(8)}/>`,
          `<svg x="-240" y="-350" width="480" height="730" viewBox="0 0 480 730">${stack(
            `<g transform="translate(-1140 -520)">${topOfTheSteps()}</g>`,
            together(tipsOver, {
              who: ['teoric', 'lira'],
              from: 14,
              at: [250, 652],
              height: 580,
              moods: [undefined, { smile: 1, open: 0.9, brow: 0.4, frown: -0.6 }],
            }),
            toothpick(462, 330, 1.6, -16),
          )}</svg>`,
        ),
        0.9,
        -4,
      ),
    ),
  );

/** He has tried to get up, and doesn't see what he is offered. */
const declines = (): Drawing =>
  stack(
    corridor(600),
    closeUp('teoric', {
      wearing: 'withoutCoat',
      at: [460, 400],
      head: 380,
      look: { yaw: -24, pitch: -8, tilt: 9 },
      mood: { open: 0.5, squint: 0.5, smile: -0.5, lean: 0, frown: 0.5, gaze: [0.5, 0.3] },
      light,
    }),
    closeHand('lira', { hold: 'offer', wrist: [130, 850], angle: -24, arm: 150, long: 320, light }),
  );

/** Adults' plasters had run out. */
const dinosaur = (mood: Partial<Expression> = {}): Drawing =>
  stack(
    corridor(),
    lit(
      stack(
        closeUp('teoric', {
          wearing: 'withoutCoat',
          at: [450, 385],
          head: 370,
          reach: [{ to: [150, 1060], hold: 'fist', angle: -60 }],
          look: { yaw: 26, pitch: -18, tilt: 5 },
          mood: { open: 0.5, smile: 0, lean: 0, frown: -0.5, brow: 0.3, gaze: [-0.6, 0.6], ...mood },
        }),
        closeHand('teoric', {
          wearing: 'withoutCoat',
          hold: 'back',
          wrist: [236, 890],
          angle: -92,
          arm: 116,
          long: 350,
        }),
        at(152, 694, plaster(), 0.68, 17),
      ),
      light,
      1,
    ),
  );

/** She doesn't look at him. */
const glassDoor = (mood: Partial<Expression>, y: number): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#dff0ec', '#a8ccc8'),
    `<path d="M70 90H690V1240H70z" fill="#f8fcfb" ${pen(8, '#6a9490')}/><path d="M100 120H660V1210H100z" fill="#8fb8b4"/>`,
    [400, 700, 1000].map(shelf => `<path d="M100 ${shelf}H660v16H100z" fill="#f4faf8"/>`).join(''),
    Array.from({ length: 12 }, (_, i) => {
      const [x, foot] = [[136, 216, 304, 600][i % 4] ?? 0, 400 + Math.floor(i / 4) * 300];
      const high = 90 + ((i * 37) % 70);
      return `<path d="M${x - 26} ${foot}v${-high}h52v${high}z M${x - 16} ${foot - high}v-22h32v22z" fill="${['#c88a5a', '#f4f0e4', '#7fa8c8'][i % 3]}" ${pen(4, '#5a7c80')}/><path d="M${x - 26} ${foot - 58}h52v30h-52z" fill="#fffdf4"/>`;
    }).join(''),
    `<g opacity=".72">${inside(
      'M100 120H660V1210H100z',
      closeUp('teoric', {
        wearing: 'withoutCoat',
        at: [430, y],
        head: 330,
        look: { yaw: 20, pitch: -6, tilt: 6 },
        mood: { lean: 0, ...mood },
        bottom: 1210,
      }),
    )}</g>`,
    '<path d="M140 120H300L120 620H100V230z M520 120H580L250 1210H190z" fill="#ffffff" fill-opacity=".3"/>',
    `<path d="M262 120V1210" ${pen(16, '#f8fcfb')}/><path d="M292 560v90" ${pen(12, '#6a9490')}/>`,
    shoulder('lira', { at: [120, 800], head: 420, soft: 2, light }),
  );

/** He has never asked anybody for it, and nobody has ever asked him. */
const carried = (): Drawing =>
  stack(
    corridor(1500),
    lit(
      stack(
        closeUp('teoric', {
          wearing: 'withoutCoat',
          at: [200, 440],
          head: 350,
          look: { yaw: 34, pitch: -10, tilt: -8 },
          mood: { open: 0.6, smile: -0.2, lean: 0, frown: 0.1, gaze: [-0.7, 0.2] },
        }),
        closeUp('halden', {
          wearing: 'white',
          at: [470, 400],
          head: 360,
          look: { yaw: -30, pitch: -4, tilt: -4 },
          mood: { open: 0.8, smile: 0.2, lean: 0, gaze: [0.7, 0] },
        }),
        at(-26, -46, arm('M574 500L583 690L556 790', 206)),
      ),
      light,
      1,
    ),
  );

/** Today it isn't about her pulse. */
const wipes = (mood: Partial<Expression> = {}): Drawing =>
  stack(
    corridor(1700),
    lit(
      stack(
        closeUp('halden', {
          wearing: 'white',
          at: [430, 372],
          head: 360,
          reach: [undefined, { to: [640, 780], hold: 'fist', angle: 200 }],
          look: { yaw: 20, pitch: -20, tilt: -5 },
          mood: { open: 0.55, smile: 0.1, lean: 0, frown: -0.6, brow: 0.2, gaze: [-0.4, 0.6], ...mood },
        }),
        at(
          0,
          -80,
          stack(
            closeHand('lira', { hold: 'offer', wrist: [120, 850], angle: -14, arm: 158, long: 330 }),
            '<g fill="none" stroke="#6a5450" stroke-linecap="round" stroke-opacity=".45"><path d="M212 838q40 -22 76 -20M226 816q30 -14 62 -16M262 842q24 -4 40 -14" stroke-width="9"/></g><path d="M222 858q16 -8 30 -8" stroke="#c8403a" stroke-width="8" stroke-linecap="round" stroke-opacity=".8"/>',
            `<path d="M318 770q6 -40 44 -36q36 -12 44 20q24 26 -8 44q-22 24 -48 6q-34 2 -32 -34z" fill="#ffffff" ${pen(4, '#a8b8c0')}/>`,
            closeHand('halden', {
              wearing: 'white',
              hold: 'take',
              wrist: [590, 830],
              angle: 198,
              arm: 24,
              long: 280,
            }),
          ),
        ),
      ),
      light,
      1,
    ),
  );

/** Nobody may use it, so nobody may tie his shoes with it. */
const bun = (mood: Partial<Expression> = {}): Drawing =>
  stack(
    corridor(700),
    closeUp('teoric', {
      wearing: 'treated',
      at: [420, 400],
      head: 350,
      look: { yaw: 24, pitch: -4, tilt: 4 },
      mood: { open: 0.8, smile: 0, lean: 0, frown: -0.6, brow: 0.3, ...mood },
      reach: [{ to: [230, 740], hold: 'fist', angle: -80 }],
      light,
    }),
  );

/** Both are polite, and look past each other. She comes up to their shoulders. */
const between = (mood: Partial<Expression> = {}): Drawing =>
  stack(
    corridor(1300),
    lit(
      stack(
        closeUp('teoric', {
          wearing: 'treated',
          at: [212, 372],
          head: 290,
          look: { yaw: 28, pitch: 4 },
          mood: { open: 0.7, smile: 0, lean: 0, frown: 0.3, gaze: [-0.7, 0] },
        }),
        closeUp('halden', {
          wearing: 'white',
          at: [505, 364],
          head: 290,
          look: { yaw: -28, pitch: 4 },
          mood: { open: 0.6, smile: 0.5, lean: 0, frown: 0, gaze: [0.7, 0] },
        }),
        closeUp('lira', {
          at: [350, 650],
          head: 270,
          look: { yaw: 2, pitch: 6 },
          mood: { open: 1, smile: -0.2, lean: 0, brow: 0.5, gaze: [-0.6, -0.6], ...mood },
        }),
      ),
      light,
      1,
    ),
  );

/** Outside: he gives an order, and doesn't say why. */
const order = (): Drawing =>
  stack(
    behind('homeStreet', 7, { time: 'day', at: [1353, 812], zoom: 1.2 }),
    inHand(
      'lira',
      { wrist: [680, 990], angle: -126, arm: 56, long: 260, light: 'day' },
      at(
        370,
        530,
        stack(
          `<rect x="-210" y="-370" width="420" height="760" rx="50" fill="#f6b53a" ${pen(8)}/><rect x="-186" y="-342" width="372" height="704" rx="30" fill="#2c2458"/>`,
          words('Varen', 0, -250, 44, '#ffb890'),
          '<rect x="-162" y="-206" width="324" height="190" rx="30" fill="#fff6ea"/>',
          words('星期一，', -56, -126, 50, '#4a2a48'),
          words('不要答应别人。', 0, -54, 42, '#4a2a48'),
        ),
        1,
        5,
      ),
    ),
  );

export const atTheHospital = inFolder('pack/chapter11/bg_1/hospital', {
  photograph: whole(photograph),
  declines: whole(declines),
  dinosaur: whole(() => dinosaur()),
  keepsIt: piece([280, 270, 300, 310], () => dinosaur({ smile: 0.7, open: 0.6, blush: 0.5 })),
  glassDoor: whole(() => glassDoor({ open: 0.4, squint: 0.6, frown: 0.5, smile: -0.5 }, 620)),
  stands: piece([100, 120, 560, 790], () => glassDoor({ open: 0.9, smile: 0.4, frown: -0.3 }, 400)),
  carried: whole(carried),
  wipes: whole(() => wipes()),
  answers: piece([280, 260, 300, 320], () =>
    wipes({ open: 0.85, gaze: [-0.2, -0.1], brow: 0.4, frown: -0.9 }),
  ),
  bun: whole(() => bun()),
  between: whole(() => between()),
  shouts: piece([200, 540, 300, 290], () =>
    between({ gape: 1, teeth: 1, wide: 0.8, frown: 0.8, brow: 0, gaze: [0, 0] }),
  ),
  order: whole(order),
});
