/** The check-up: he takes her pulse, hides a paper, and lets somebody wait on the telephone. */
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { avatar } from '#art/kit/phone/chat';
import { at, pen, stack, words } from '#art/kit/shapes';
import { tabletop } from '#art/kit/things/desk';
import type { Drawing } from '#art/picture';

const rainy = { rim: '#eaf6ff', air: '#9cc4d0', strength: 0.2 };

/** On the inside of his wrist, where a doctor sees it while he counts. */
const watch = (): Drawing =>
  stack(
    `<path d="M-22 -62H22V62H-22z" fill="#5a3c34" ${pen(5)}/><circle r="38" fill="#fffdf4" ${pen(7)}/>`,
    '<path d="M0 0V-24M0 0L17 8" stroke="#3a2340" stroke-width="6" stroke-linecap="round"/><path d="M0 0L-14 20" stroke="#d8443c" stroke-width="4"/>',
  );

const pulse = (his: Partial<Expression> = {}): Drawing =>
  stack(
    behind('consultingRoom', 6, { time: 'day', rains: true, at: [1450, 812] }),
    closeUp('halden', {
      wearing: 'white',
      at: [400, 350],
      head: 400,
      look: { yaw: -6, pitch: -14, tilt: -4 },
      mood: { open: 0.62, smile: 0, lean: 0, frown: -0.3, brow: 0.1, gaze: [0.3, 0.9], ...his },
      light: rainy,
    }),
    at(0, 820, tabletop()),
    `<path d="M-20 808H770V836H-20z" fill="#c89878" ${pen(6)}/>`,
    closeHand('lira', { hold: 'offer', wrist: [262, 786], angle: -10, arm: 152, long: 230, light: rainy }),
    closeHand('halden', {
      wearing: 'white',
      hold: 'rest',
      wrist: [410, 682],
      angle: 134,
      arm: 16,
      long: 190,
      left: true,
      shadow: 0.4,
      light: rainy,
    }),
    at(437, 688, watch(), 0.72, 10),
  );

/** It has no hospital on it, only a lamp. */
const order = (): Drawing =>
  stack(
    '<path d="M-206 -266H236V296H-206z" fill="#140c2c" fill-opacity=".3"/>',
    `<path d="M-220 -280H220V280H-220z" fill="#2a3044" ${pen(6)}/><path d="M-200 -260H200V260H-200z" fill="none" stroke="#8fc7b0" stroke-width="5"/>`,
    glow(0, -160, 110, '#ffd27a', 0.6),
    '<path d="M-22 -196h44l12 62h-68z" fill="#ffe9a8"/><path d="M-26 -206H26M-38 -128H38M0 -206v-22" stroke="#8fc7b0" stroke-width="9" stroke-linecap="round"/>',
    words('余光 · 偏高', 0, -40, 54, '#dff0e8'),
    words('处理：', -110, 60, 50, '#dff0e8'),
    '<path d="M-40 62H170M-170 140H170" stroke="#8fc7b0" stroke-width="4"/>',
  );

const report = (): Drawing =>
  stack(
    `<path d="M-250 -300H250V300H-250z" fill="#fbfdff" ${pen(6)}/><path d="M-250 -300H250v80H-250z" fill="#3f9a84"/>`,
    words('医科附属医院', 0, -242, 50, '#ffffff'),
  );

/** What was below, and what one sees of it a moment later. */
const papers = (isTurned = false): Drawing =>
  stack(
    tabletop(),
    at(
      490,
      560,
      isTurned
        ? `<path d="M-206 -266H236V296H-206z" fill="#140c2c" fill-opacity=".3"/><path d="M-220 -280H220V280H-220z" fill="#e4e0ec" ${pen(6)}/>`
        : order(),
      1,
      7,
    ),
    at(84, 470, report(), 0.9, -8),
    isTurned
      ? closeHand('halden', {
          wearing: 'white',
          hold: 'flat',
          wrist: [560, 830],
          angle: -112,
          arm: 62,
          long: 270,
          shadow: 0.4,
        })
      : closeHand('halden', {
          wearing: 'white',
          hold: 'reach',
          wrist: [690, 960],
          angle: -124,
          arm: 62,
          long: 250,
        }),
  );

const telephone = (): Drawing =>
  stack(
    tabletop(),
    at(120, 440, report(), 0.8, -12),
    at(
      390,
      510,
      stack(
        '<path d="M-166 -316H190V346H-166z" fill="#140c2c" fill-opacity=".35"/>',
        `<rect x="-180" y="-330" width="360" height="660" rx="44" fill="#1c1834" ${pen(7)}/><rect x="-160" y="-308" width="320" height="616" rx="28" fill="#24407a"/>`,
        glow(0, -90, 170, '#8fd0ff', 0.6),
        at(-70, -200, avatar('teoric', 140)),
        words('Teoric', 0, 20, 62, '#ffffff'),
        words('免提', 0, 96, 40, '#8fe8c8'),
        '<circle cx="0" cy="210" r="50" fill="#3fa884"/><path d="M-26 202h14l18 -16v48l-18 -16h-14z" fill="#ffffff"/><path d="M16 194q12 16 0 32" fill="none" stroke="#ffffff" stroke-width="7" stroke-linecap="round"/>',
      ),
      1,
      6,
    ),
    closeHand('halden', {
      wearing: 'white',
      hold: 'point',
      wrist: [640, 850],
      angle: -140,
      arm: 56,
      long: 260,
    }),
  );

export const inHisRoom = inFolder('pack/chapter6/bg_1/room', {
  pulse: whole(() => pulse()),
  // He has not slept for eight nights.
  looks: piece([220, 260, 350, 300], () => pulse({ open: 0.85, gaze: [-0.2, 0], frown: -0.9, smile: 0.25 })),
  order: whole(() => papers()),
  turned: piece([100, 220, WIDTH - 100, 1404], () => papers(true)),
  calls: whole(telephone),
});
