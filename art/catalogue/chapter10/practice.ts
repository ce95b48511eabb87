/** The evening before the match: what he does where others would say something. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, lower, piece, upper, WIDTH } from '#art/kit/moment';
import { framed } from '#art/kit/panel';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { keyboard, monitor, mouse } from '#art/kit/things/desk';
import type { Drawing } from '#art/picture';

/** Hers, round 0, 0. */
const headset = (): Drawing =>
  stack(
    `<path d="M-92 40C-110 -120 110 -120 92 40" fill="none" ${pen(30)}/><path d="M-92 40C-110 -120 110 -120 92 40" fill="none" stroke="#ffb45a" stroke-width="20"/>`,
    `<rect x="-124" y="10" width="56" height="104" rx="24" fill="#ffb45a" ${pen(6)}/><rect x="68" y="10" width="56" height="104" rx="24" fill="#ffb45a" ${pen(6)}/>`,
    `<path d="M-96 112q4 60 70 66" fill="none" ${pen(9)}/><circle cx="-22" cy="178" r="13" fill="#2a2340"/>`,
  );

const inTheDoor = (mood: Partial<Expression> = {}): Drawing =>
  stack(
    behind('passage', 7, { time: 'dusk', at: [1353, 812], zoom: 1.25 }),
    glow(400, 420, 460, '#ffd0a0', 0.6),
    lit(
      closeUp('teoric', {
        wearing: 'club',
        at: [430, 400],
        head: 430,
        look: { yaw: 22, pitch: -6, tilt: 5 },
        mood: { open: 0.85, brow: 0.45, frown: -0.7, smile: -0.2, lean: 0, ...mood },
      }),
      { rim: '#ffc890', air: '#7a4a8c', strength: 0.3 },
      1,
    ),
    // The frame of a door through which nobody gets past him.
    `<path d="M0 0H92V${HEIGHT}H0z M658 0H750V${HEIGHT}H658z" fill="#5a4a70" ${pen(7)}/><path d="M70 0H92V${HEIGHT}H70z M658 0H680V${HEIGHT}H658z" fill="#8a7498"/>`,
    at(246, 708, headset(), 1.3, -8),
    closeHand('teoric', {
      wearing: 'club',
      hold: 'fist',
      wrist: [262, 722],
      angle: -98,
      arm: 102,
      long: 250,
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
  upper: upper(() => inTheDoor()),
  lower: lower(() => inTheDoor()),
  hears: piece([270, 380, 310, 240], () => inTheDoor({ open: 0.95, brow: 0.2, smile: 0.35, blush: 0.6 })),
  chosen: upper(onHerMouse),
  hands: lower(onHerMouse),
});
