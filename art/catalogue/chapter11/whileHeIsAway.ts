/** Teoric's route: what speaks for him while he is away, and who else has something to say about him. */

import { van } from '#art/catalogue/chapter6/vehicles';
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { streetTree } from '#art/kit/outdoors/street';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { calling } from '#art/kit/phone/phone';
import { place } from '#art/kit/places/place';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { type Drawing, patch, picture, through, view } from '#art/picture';
import { leftHanded } from './leftHand';

const morning = { rim: '#fff0c8', air: '#7f9ce0', strength: 0.22 };

/** He writes with his left hand. */
export const note = (text: string): Drawing =>
  stack(
    surface(path('-240,-120! 236,-128! 244,126! 120,134 -232,128!'), dyed('#fff2a8'), { depth: 12 }),
    at(0, -126, '<path d="M-70 -22H70V22H-70z" fill="#ffffff" fill-opacity=".6"/>', 1, 3),
    leftHanded(text, 400),
  );

/** His chair from above, with her telephone in his place. */
const onHisChair = (): Drawing =>
  stack(
    surface(path('-230,-190 0,-214 230,-190 244,60 220,214 0,232 -220,214 -244,60'), dyed('#dfe2f2'), {
      depth: 26,
    }),
    surface(path('-150,-150 0,-164 150,-150 158,60 140,176 0,186 -140,176 -158,60'), dyed('#8fd4f4'), {
      depth: 18,
    }),
    ...[-256, 256].map(x =>
      at(x, 10, surface(path('-30,-130 30,-130 34,130 -34,130'), dyed('#6a6e94'), { depth: 12 })),
    ),
    glow(0, 0, 190, '#ffffff', 0.7),
    at(
      0,
      6,
      stack(
        `<rect x="-76" y="-142" width="152" height="284" rx="24" fill="#22152f" ${pen(5)}/>`,
        at(
          -66,
          -130,
          through(
            132,
            260,
            stack(
              flood(132, 260, '#5f96c8', '#1c2c5c'),
              closeUp('teoric', {
                wearing: 'club',
                look: { yaw: 18 },
                at: [66, 110],
                head: 104,
                bottom: 190,
              }),
              '<path d="M0 184H132V260H0z" fill="#1c2c5c"/>',
              words('通话中', 66, 228, 30, '#ffffff'),
            ),
            fill => `<rect width="132" height="260" rx="15" fill="${fill}"/>`,
          ),
        ),
      ),
      1,
      9,
    ),
  );

const sleepingCat = (): Drawing =>
  stack(
    surface(path('-110,0 -116,-50 -70,-96 10,-104 90,-80 122,-30 112,0!'), dyed('#f0a050'), {
      depth: 18,
      more: '<path d="M10 -104l-6 34M44 -98l-4 36M76 -86l-4 32" stroke="#b8642a" stroke-width="12" stroke-linecap="round"/>',
    }),
    surface(
      path('-130,-84! -112,-52 -72,-52 -50,-86! -36,-40 -50,-6 -92,4 -134,-6 -146,-40'),
      dyed('#f6b468'),
      {
        depth: 10,
      },
    ),
    `<path d="M-126 -32q10 10 20 0M-80 -32q10 10 20 0M-98 -18l6 6l6 -6" fill="none" ${pen(5)}/>`,
    surface(path('118,-14 60,-26 -10,-20 -30,-4 0,2 110,4'), dyed('#d8843c'), { depth: 6 }),
    words('z', -150, -112, 46, '#ffffff'),
    words('Z', -122, -150, 64, '#ffffff'),
  );

/** What stands below her window, and who has been asleep on it for three hours. */
const below = (): Drawing =>
  through(
    600,
    480,
    stack(
      flood(600, 480, '#bfe0f4', '#e8f2e8'),
      '<path d="M0 190H600V480H0z" fill="#d8cdbc"/><path d="M0 190H600V206H0z" fill="#a89c94"/>',
      at(470, 400, streetTree('#5f9a72', 4, 470)),
      at(304, 420, van(), 0.96),
      at(330, 192, sleepingCat(), 0.7),
    ),
    fill => `<rect x="8" y="8" width="584" height="464" rx="26" fill="${fill}" ${pen(9, '#fffaf0')}/>`,
  );

/** What he gives to her on the morning on which he leaves. */
const handsOver = (): Drawing =>
  stack(
    closeHand('lira', { hold: 'open', wrist: [224, 410], angle: -14, arm: 170, long: 230, light: morning }),
    closeHand('teoric', {
      wearing: 'club',
      hold: 'key',
      wrist: [566, 140],
      angle: 142,
      arm: -6,
      long: 220,
      light: morning,
    }),
  );

/** Dorin hears nine seconds of wind, and something in it. */
const listens = (hers: Partial<Expression> = {}): Drawing =>
  stack(
    behind('dormitory', 6, { time: 'day', at: [1353, 812], zoom: 1.4 }),
    closeUp('dorin', {
      wearing: 'team',
      stance: 'phoning',
      from: 24,
      at: [375, 390],
      head: 420,
      look: { yaw: 10, pitch: -4, tilt: 10 },
      mood: { open: 0, smile: 0, gape: 0, teeth: 0, brow: 0.2, frown: 0.2, ...hers },
      light: 'day',
    }),
  );

/** A flower that somebody has sent, and for whom he sits up at night. */
const flower = (): Drawing =>
  stack(
    glow(90, 90, 90, '#ffe0f0', 0.8),
    ...[0, 72, 144, 216, 288].map(turn =>
      at(90, 90, `<path d="M0 -8Q-36 -38 0 -70Q36 -38 0 -8z" fill="#ff9ac0" ${pen(4, '#a83a6c')}/>`, 1, turn),
    ),
    `<circle cx="90" cy="90" r="17" fill="#ffe08a" ${pen(4, '#a83a6c')}/>`,
  );

/** He knows everything, and sits in his studio. */
const kexa = (mood?: Partial<Expression>): Drawing =>
  calling(
    'Kexa',
    place('studio', { width: 750, height: 1624, time: 'night', at: [1350, 812] }),
    stack(
      flood(258, 258, '#ffb8a0', '#a83a5c'),
      closeUp('kexa', { look: { yaw: -14, tilt: -5 }, mood, at: [129, 148], head: 186 }),
    ),
  );

export const whileHeIsAway = inFolder('pack/chapter11/bg_8/away', {
  note: picture(560, 500, () => at(280, 250, note('不用擦。'), 1.05, -4)),
  under: picture(560, 500, () => at(280, 250, note('底下也不用擦。'), 1.05, 3)),
  onHisChair: picture(560, 500, () => at(280, 250, onHisChair(), 0.94)),
  below: picture(600, 480, below),
  handsOver: picture(750, 560, handsOver),
  listens: whole(() => listens()),
  hears: piece([200, 240, 350, 430], () => listens({ open: 1.25, brow: 0.9, gape: 0.3, gaze: [0.7, -0.2] })),
  flower: picture(180, 180, flower),
  kexa: view(750, 1624, kexa),
  hushed: patch(
    view(750, 1624, () => kexa({ smile: 0.1, gape: 0, teeth: 0, open: 0.8, brow: 0.2, frown: -0.7 })),
    246,
    389,
    258,
    258,
  ),
});
