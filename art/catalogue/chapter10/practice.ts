/** The evening before the match: what he does where others would say something. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { framed } from '#art/kit/panel';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { type Light, type LightName, lit } from '#art/kit/people/light';
import { closeUp, type Portrait } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { keyboard, monitor, mouse } from '#art/kit/things/desk';
import type { Time } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

/** Hers, round 0, 0. */
const headset = (): Drawing =>
  stack(
    `<path d="M-92 40C-110 -120 110 -120 92 40" fill="none" ${pen(30)}/><path d="M-92 40C-110 -120 110 -120 92 40" fill="none" stroke="#ffb45a" stroke-width="20"/>`,
    `<rect x="-124" y="10" width="56" height="104" rx="24" fill="#ffb45a" ${pen(6)}/><rect x="68" y="10" width="56" height="104" rx="24" fill="#ffb45a" ${pen(6)}/>`,
    `<path d="M-96 112q4 60 70 66" fill="none" ${pen(9)}/><circle cx="-22" cy="178" r="13" fill="#2a2340"/>`,
  );

const evening: Light = { rim: '#ffc890', air: '#7a4a8c', strength: 0.3 };

const him = (portrait: Partial<Portrait>, over: Drawing = '', light: Light | LightName = evening): Drawing =>
  lit(closeUp('teoric', { wearing: 'club', at: [430, 400], head: 430, ...portrait }) + over, light, 1);

/** Nobody gets past him. */
const inTheDoor = (
  mood: Partial<Expression>,
  holds: Drawing,
  [time, light, frame, edge]: [Time, Light | LightName, string, string],
): Drawing =>
  stack(
    behind('passage', 7, { time, at: [1353, 812], zoom: 1.25 }),
    glow(400, 420, 460, '#ffd0a0', 0.6),
    him({ look: { yaw: 22, pitch: -6, tilt: 5 }, mood }, '', light),
    `<path d="M0 0H92V${HEIGHT}H0z M658 0H750V${HEIGHT}H658z" fill="${frame}" ${pen(7)}/><path d="M70 0H92V${HEIGHT}H70z M658 0H680V${HEIGHT}H658z" fill="${edge}"/>`,
    holds,
  );

const hand = { wearing: 'club', wrist: [262, 722], angle: -98, arm: 102, long: 250 } as const;

const waits = (mood: Partial<Expression> = {}): Drawing =>
  inTheDoor(
    { open: 0.85, brow: 0.45, frown: -0.7, smile: -0.2, lean: 0, ...mood },
    at(246, 708, headset(), 1.3, -8) + closeHand('teoric', { hold: 'fist', ...hand }),
    ['dusk', evening, '#5a4a70', '#8a7498'],
  );

/** Two days earlier: he has just got out of his car, and has seen enough. */
const comes = (): Drawing =>
  inTheDoor({ open: 0.95, smile: 0, lean: 0 }, closeHand('teoric', { hold: 'key', ...hand }), [
    'day',
    'day',
    '#7fa8a0',
    '#b8d4cc',
  ]);

const inTheHall = (): Drawing =>
  behind('campHall', 7, { time: 'dusk', at: [1353, 812], zoom: 1.25 }) + glow(400, 420, 460, '#ffd0a0', 0.6);

/** The edge of a blanket on his cheek, and hair that is still asleep. */
const hasSlept = (): Drawing =>
  stack(
    inTheHall(),
    lit(
      ['378,300! 372,236 330,206! 396,216 418,300!', '392,300! 396,244 446,208! 438,256 432,300!']
        .map(lock => surface(path(lock), dyed('#b6cbe0'), { depth: 12 }))
        .join(''),
      evening,
      1,
    ),
    him(
      {
        at: [400, 500],
        head: 360,
        look: { yaw: 22, tilt: 5 },
        mood: { open: 0.72, gaze: [-1.3, 0.4], brow: 0.4, frown: -0.6, smile: -0.1, lean: 0, blush: 0.5 },
      },
      '<g fill="none" stroke="#d8706c" stroke-linecap="round" stroke-opacity=".75"><path d="M424 552Q452 590 450 634" stroke-width="5"/><path d="M438 546Q467 588 464 630" stroke-width="5" stroke-dasharray="9 11"/></g>',
    ),
  );

/** The cup is empty, and he needs it all the same. */
const drinks = (): Drawing =>
  stack(
    inTheHall(),
    him({
      at: [400, 470],
      head: 380,
      look: { yaw: 22, pitch: 8, tilt: 4 },
      mood: { open: 0.6, gaze: [0.8, 0.6], brow: 0.3, frown: -0.8, lean: 0 },
    }),
    at(
      338,
      640,
      `<path d="M-56 -66Q0 -96 56 -66L46 84H-46z" fill="#f4fbff" ${pen(5)}/><path d="M-54 -36Q0 -64 54 -36L52 -6Q0 -34 -52 -6z" fill="#5fb8a8"/>`,
      1,
      -8,
    ),
    // His right one rests.
    closeHand('teoric', {
      wearing: 'club',
      hold: 'clasp',
      left: true,
      wrist: [400, 800],
      angle: -112,
      arm: 72,
      long: 230,
    }),
  );

/** He has chosen for her, and has not let go. */
const onHerMouse = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#c8a8b8', '#8f6a84'),
    at(
      95,
      150,
      monitor(
        560,
        370,
        stack(
          flood(560, 370, '#1c1a58', '#3a2c74'),
          at(
            190,
            24,
            framed(
              { width: 180, height: 250, rim: '#ffd24a' },
              stack(
                flood(180, 250, '#ff9a4a', '#a82c4c'),
                closeUp('varen', { wearing: 'game', mood: 'smile', at: [90, 120], head: 170 }),
              ),
            ),
          ),
          [20, 400]
            .map(
              x =>
                `<rect x="${x}" y="60" width="140" height="190" fill="#0c0a30" stroke="#5a54a0" stroke-width="5"/>`,
            )
            .join(''),
          words('Varen', 280, 332, 50, '#ffe08a'),
        ),
      ),
    ),
    `<path d="M-20 620H770V${HEIGHT}H-20z" fill="#fff0dc" ${pen(7)}/>`,
    glow(390, 660, 420, '#8fb8ff', 0.5),
    at(-60, 700, keyboard(330, 300, 230, true)),
    at(500, 770, mouse(), 2.1),
    closeHand('teoric', { wearing: 'club', hold: 'mouse', wrist: [560, 900], angle: -104, long: 290 }),
    closeHand('lira', { hold: 'rest', wrist: [250, 1010], angle: -78, long: 250 }),
  );

export const practice = inFolder('pack/chapter10/bg_2/practice', {
  upper: whole(() => waits()),
  hears: piece([270, 380, 310, 240], () => waits({ open: 0.95, brow: 0.2, smile: 0.35, blush: 0.6 })),
  comes: whole(comes),
  slept: whole(hasSlept),
  drinks: whole(drinks),
  chosen: whole(onHerMouse),
});
