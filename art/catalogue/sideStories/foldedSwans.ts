/** The hot-spring story: towels with crooked necks, woollen socks, and a sentence on a piece of paper. */
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { faceToFace } from '#art/kit/people/faceToFace';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import type { Drawing } from '#art/picture';

const hills = { rim: '#fff6e0', air: '#9fc8a8', strength: 0.2 };

const spring = (x = 1350): Drawing => behind('hotSpring', 7, { time: 'day', at: [x, 812], zoom: 1.2 });
const boards = (y: number): Drawing =>
  surface(path(`-30,${y}! 780,${y}! 780,1700! -30,1700!`), dyed('#c8946a'), {
    depth: 14,
    more: `<path d="M-30 ${y + 120}H790M-30 ${y + 260}H790M-30 ${y + 430}H790" stroke="#8a5a48" stroke-width="6" stroke-opacity=".6"/>`,
  });
const doors = (): Drawing =>
  stack(
    flood(750, 1624, '#fff0cc', '#e8b888'),
    `<path d="M30 -20V900M375 -20V900M720 -20V900" ${pen(30, '#8a5a48')}/><path d="M150 -20V900M260 -20V900M490 -20V900M605 -20V900M30 150H720M30 380H720M30 610H720" ${pen(7, '#b8845c')}/>`,
  );

const terry = dyed('#fffaf4');
const neckOf = {
  swan: '-70,-10 -110,-90 -84,-170 -120,-226 -176,-220! -196,-254 -150,-286 -84,-274 -36,-210 -40,-130 -6,-60 10,0',
  duck: '-70,-10 -100,-60 -150,-70 -166,-110! -140,-160 -80,-166 -34,-130 -20,-60 10,0',
};
/** Folded out of one towel, 330 wide. */
const bird = (kind: keyof typeof neckOf): Drawing =>
  stack(
    '<ellipse cx="10" cy="76" rx="176" ry="20" fill="#4a2a3c" fill-opacity=".3"/>',
    surface(path(neckOf[kind]), terry, { depth: 14 }),
    kind === 'swan' ? '' : `<path d="M-150 -128l-62 12l54 22z" fill="#fff0dc" ${pen(4, '#8a6a7a')}/>`,
    surface(path('-120,10 -90,-50 -10,-64 80,-50 140,-100! 176,-30 150,50 60,78 -60,76'), terry, {
      depth: 22,
      folds: [
        [path('-60,-20 30,10 130,-40'), 16],
        [path('-80,20 20,46 140,10'), 14],
      ],
    }),
    '<path d="M-96 40Q10 80 140 34" fill="none" stroke="#f0a8a0" stroke-width="12"/>',
  );

/** One like the other. */
const swans = (): Drawing =>
  stack(
    doors(),
    [0, 1, 2].map(i => at(150 + i * 236, 330, bird('swan'), 0.6)).join(''),
    surface(path('-30,376! 780,376! 780,420! -30,420!'), fabrics.wood, { depth: 8 }),
    [0, 1, 2].map(i => at(150 + i * 236, 764, bird('swan'), 0.66)).join(''),
    boards(816),
  );

const pair = (): Drawing =>
  [-14, 16]
    .map((turn, i) =>
      at(
        300 + i * 90,
        790,
        surface(
          path('-46,-130! 46,-130! 48,10 60,60 10,120 -70,150 -116,130 -110,90 -50,50 -44,0'),
          dyed(i ? '#e8705a' : '#f08a6a'),
          {
            depth: 14,
            more: '<path d="M-60 -100H60M-60 -70H60M-60 20H70M-100 84L50 60" stroke="#fff3dc" stroke-width="13"/>',
          },
        ),
        1,
        turn,
      ),
    )
    .join('');

/** One sentence a day, and socks. */
const socks = (): Drawing =>
  stack(
    doors(),
    closeUp('ossa', {
      at: [400, 300],
      head: 370,
      look: { yaw: 16, pitch: -10 },
      mood: { open: 0.7, smile: 0.4, lean: 0 },
      held: pair(),
      reach: [undefined, { to: [520, 730], hold: 'take', angle: 200 }],
      light: hills,
    }),
  );

/** The door is shut, and this one cannot explain anything either. */
const left = (): Drawing =>
  stack(
    doors(),
    closeUp('lira', {
      at: [375, 356],
      head: 265,
      look: { yaw: 10, pitch: -6, tilt: 5 },
      mood: { open: 1, brow: 0.6, frown: -0.9, smile: -0.4, lean: 0 },
      stance: 'crossed',
      held: at(395, 776, bird('swan'), 0.8),
      light: hills,
    }),
  );

/** Wool on a polished floor. */
const slips = (): Drawing =>
  stack(
    doors(),
    boards(700),
    '<path d="M20 820H330M-20 870H260M60 770H240" stroke="#fff6dc" stroke-width="14" stroke-linecap="round"/>',
    person('lira', {
      stance: 'stumbling',
      wearing: 'woollenSocks',
      facing: 'right',
      mood: 'afraid',
      at: [400, 826],
      height: 680,
      light: hills,
    }),
  );

const whispers = (): Drawing =>
  stack(
    spring(),
    together(varied('whisper', { his: { act: { right: ['-0.6,4,-0.7', 'relaxed', '-1,0,-0.3'] } } }), {
      who: ['teoric', 'mirela'],
      wearing: ['private'],
      moods: [{ open: 1.1, brow: 0.5, smile: -0.1, lean: 0, blush: 1.3 }, 'joking'],
      at: [450, 1900],
      height: 1720,
      bottom: 1624,
      light: hills,
    }),
  );

const paper = (): Drawing =>
  stack(
    surface(path('-200,-120! 200,-128! 206,130! -196,136!'), dyed('#fffdf6'), { depth: 6 }),
    '<path d="M4 -120V130" stroke="#d8ccd0" stroke-width="5"/>',
    words('一、看她。', 0, -16, 64, '#3a4a78'),
    words('二、说。', -32, 76, 64, '#3a4a78'),
  );

/** What to do, and in which order. */
const notes = (his: Partial<Expression> = {}): Drawing =>
  stack(
    spring(),
    closeUp('teoric', {
      wearing: 'private',
      at: [375, 375],
      head: 325,
      look: { yaw: 6, pitch: -8, tilt: 3 },
      mood: { open: 0.7, gaze: [0, 0.9], brow: 0.2, frown: -0.4, smile: -0.1, lean: 0, blush: 0.9, ...his },
      held: at(375, 640, paper(), 1, -2),
      reach: [
        { to: [130, 750], hold: 'take', angle: -30 },
        { to: [620, 750], hold: 'take', angle: 210 },
      ],
      light: hills,
    }),
  );

/** Shorter than what he said on the bridge. */
const says = (): Drawing =>
  stack(
    spring(900),
    glow(375, 420, 420, '#fff6dc', 0.6),
    faceToFace({
      who: 'teoric',
      wearing: 'private',
      mood: { open: 0.75, smile: 0.5, lean: 0, blush: 1, frown: -0.4 },
      hers: { at: [190, 555], pitch: 10 },
      his: { at: [570, 455], pitch: -10 },
      light: hills,
    }),
  );

/** Two who fold, and one who can. */
const folded = (kind: keyof typeof neckOf = 'duck'): Drawing =>
  stack(
    spring(1000),
    at(220, 620, bird('swan'), 1.1),
    at(570, 620, bird(kind), 1.1),
    boards(700),
    closeHand('mirela', { hold: 'rest', wrist: [80, 830], angle: -50, arm: 120, long: 220, light: hills }),
    closeHand('lira', { hold: 'rest', wrist: [690, 830], angle: 230, arm: 60, long: 210, light: hills }),
  );

const star = (): Drawing =>
  `<path d="M0 -50L15 -17L50 -14L23 9L32 44L0 25L-32 44L-23 9L-50 -14L-15 -17z" fill="#e8b84a" ${pen(5, '#6a4030')}/><path d="M-14 -8L0 -34L6 -12" fill="none" stroke="#fff3c0" stroke-width="6" stroke-linecap="round"/><circle cy="-60" r="11" fill="none" ${pen(6, '#8a7a8c')}/>`;

/** At noon there were two of them. */
const three = (hasStars = false): Drawing =>
  stack(
    behind('hotSpring', 7, { time: 'night', at: [1500, 812], zoom: 1.2 }),
    dim(750, 1624, 0.1, '#1a1440'),
    glow(375, 380, 420, '#ffcf8a', 0.7),
    surface(path('60,440! 690,440! 800,800! -50,800!'), dyed('#a8603c'), { depth: 16 }),
    surface(path('-50,800! 800,800! 800,870! -50,870!'), dyed('#7a4434'), { depth: 8 }),
    [170, 375, 580]
      .map((x, i) =>
        at(
          x,
          i === 1 ? 630 : 560,
          stack(
            at(0, -150, steam(60, 190, 0.8)),
            '<ellipse cx="8" cy="2" rx="72" ry="14" fill="#3a1428" fill-opacity=".4"/>',
            surface(
              path('-76,-140! 76,-140! 62,-10 40,4 -40,4 -62,-10'),
              dyed(i === 1 ? '#f5b544' : '#fff6ea'),
              { depth: 16 },
            ),
            '<ellipse cy="-140" rx="76" ry="17" fill="#e8d8c8" stroke="#5a3444" stroke-width="4"/><ellipse cy="-138" rx="62" ry="11" fill="#9a6a3a"/>',
          ),
        ),
      )
      .join(''),
    hasStars ? at(560, 686, star(), 0.9, -14) + at(666, 700, star(), 0.9, 18) : '',
  );

export const foldedSwans = inFolder('pack/chapter19/towels', {
  socks: whole(socks),
  swans: whole(swans),
  left: whole(left),
  slips: whole(slips),
  whispers: whole(whispers),
  notes: whole(() => notes()),
  // He has looked.
  looks: piece([170, 160, 410, 350], () => notes({ open: 1, gaze: [0, 0], blush: 1.2 })),
  says: whole(says),
  duck: whole(() => folded()),
  folded: piece([310, 280, 440, 420], () => folded('swan')),
  three: whole(() => three()),
  stars: piece([490, 600, 250, 150], () => three(true)),
});
