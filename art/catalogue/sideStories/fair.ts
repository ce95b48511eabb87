/** At the fair with Halden: a map with heart rates, a cup that costs nothing, and a swan that doesn't move. */
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { dogSits } from '#art/kit/people/dog';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { inside } from '#art/kit/people/draw/paint';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { bubbleTea } from '#art/kit/things/props';
import type { Drawing } from '#art/picture';

const sunny = { rim: '#ffffff', air: '#ffd8b0', strength: 0.16 };

const fair = (x = 1350): Drawing => behind('amusementPark', 7, { time: 'day', at: [x, 700], zoom: 1.2 });

const counter = (y = 940): Drawing =>
  stack(
    surface(path(`-30,${y}! 780,${y}! 780,1700! -30,1700!`), dyed('#f0a878'), { depth: 14 }),
    `<path d="M-20 ${y}H770V${y + 40}H-20z" fill="#fff3da" ${pen(5)}/>`,
  );

/** He has spent an evening on it, with a pencil. */
const map = (): Drawing =>
  stack(
    `<path d="M-300 -190L-100 -210L100 -190L300 -210V190L100 210L-100 190L-300 210z" fill="#fff6dc" ${pen(5, '#8a6a5a')}/><path d="M-100 -210V190M100 -190V210" stroke="#d8c4a0" stroke-width="5"/>`,
    '<path d="M-240 150Q-100 40 0 120T250 60" fill="none" stroke="#e8b070" stroke-width="14" stroke-dasharray="26 16"/>',
    // roundabout, bumper car, roller coaster
    `<path d="M-260 -90L-200 -140L-140 -90z" fill="#ff9a8a" ${pen(5)}/><path d="M-240 -90V-30M-200 -90V-30M-160 -90V-30M-260 -30H-140" ${pen(6)}/>`,
    `<path d="M-54 -50q0 -50 54 -50t54 50v20H-54z" fill="#7fc8d8" ${pen(5)}/><path d="M20 -98V-150" ${pen(5)}/><path d="M-64 -30H64" ${pen(14)}/>`,
    `<path d="M130 -30Q170 -190 200 -100T280 -30" fill="none" ${pen(9, '#c8403a')}/><path d="M150 -80V-30M200 -104V-30M246 -66V-30" ${pen(4)}/>`,
    words('75', -200, 50, 66, '#5a6478'),
    words('110', 0, 50, 66, '#5a6478'),
    words('不建议', 204, 40, 50, '#5a6478'),
    '<path d="M126 56H282M130 66H276" stroke="#5a6478" stroke-width="4"/>',
  );

const rates = (): Drawing =>
  stack(
    fair(),
    closeUp('halden', {
      wearing: 'private',
      at: [375, 346],
      head: 280,
      look: { yaw: 8, pitch: -8, tilt: 3 },
      mood: { open: 0.9, brow: 0.3, smile: 0.1, lean: 0 },
      light: sunny,
      reach: [
        { to: [92, 850], hold: 'pinch', angle: -40 },
        { to: [658, 850], hold: 'pinch', angle: -140 },
      ],
      held: at(375, 690, map(), 1.02),
      bottom: 1100,
    }),
    counter(),
  );

/** Last year in May she dropped it. */
const straw = (): Drawing =>
  stack(
    fair(900),
    closeUp('teaSeller', {
      at: [190, 450],
      head: 320,
      look: { yaw: -56, pitch: 6 },
      eyes: 'ahead',
      mood: { open: 0.9, smile: 0.8, lean: 0, brow: 0.5, blush: 0.4 },
      light: sunny,
      bottom: 1050,
    }),
    closeUp('halden', {
      wearing: 'private',
      at: [566, 396],
      head: 345,
      look: { yaw: 50, pitch: -8 },
      eyes: 'ahead',
      mood: { open: 0.8, frown: -0.5, smile: 0.1, lean: 0, blush: 0.8 },
      light: sunny,
      bottom: 1050,
    }),
    counter(870),
    bubbleTea(390, 590, 0.98),
    closeHand('teaSeller', {
      hold: 'pinch',
      wrist: [298, 690],
      angle: -34,
      arm: 140,
      long: 180,
      light: sunny,
    }),
  );

/** Its neck, its tail, and the two who pedal. */
const swan = (crew: Drawing): Drawing =>
  stack(
    inside('M-700 -700H700V30H-700z', crew),
    surface(
      path('-300,20 -340,-90 -270,-60 -200,-10 0,20 180,10 250,-40 300,60 250,170 0,200 -220,170'),
      dyed('#fffdfa'),
      { depth: 24 },
    ),
    surface(
      path('190,60 230,-60 200,-200 220,-330 290,-360 340,-310 326,-250 290,-270 280,-210 310,-60 290,80'),
      dyed('#fffdfa'),
      { depth: 18 },
    ),
    `<path d="M330 -314L404 -278L322 -262z" fill="#ff9a3a" ${pen(5)}/><circle cx="290" cy="-306" r="9" fill="#2a1836"/>`,
    `<path d="M-180 70Q-60 0 90 60Q10 150 -120 130z" fill="#f4e6ee" ${pen(5, '#c8a8b8')}/>`,
  );

const lake = (y: number): Drawing =>
  stack(
    behind('amusementPark', 5, { time: 'day', at: [1350, 560], zoom: 1.1 }),
    at(0, y, flood(750, 1624 - y, '#7fd0e0', '#3f9cc0')),
    `<path d="M-20 ${y}H770" stroke="#ffffff" stroke-width="10"/>`,
    [
      [60, 60, 150],
      [470, 110, 200],
      [120, 300, 220],
      [520, 420, 160],
      [40, 560, 260],
      [400, 700, 240],
    ]
      .map(
        ([x = 0, down = 0, long]) =>
          `<path d="M${x} ${y + down}h${long}" stroke="#dff6fa" stroke-width="9" stroke-linecap="round"/>`,
      )
      .join(''),
  );

/** She pedals fast, he pedals slowly. */
const circles = (isCalm = false): Drawing =>
  stack(
    lake(520),
    '<ellipse cx="370" cy="850" rx="350" ry="90" fill="none" stroke="#ffffff" stroke-width="12" stroke-dasharray="90 30"/>',
    at(
      360,
      720,
      swan(
        stack(
          closeUp('halden', {
            wearing: 'private',
            at: [-80, -230],
            head: 230,
            look: { yaw: isCalm ? -30 : -14, pitch: -6 },
            mood: isCalm
              ? { open: 0.65, smile: 0.6, frown: -0.5, lean: 0, blush: 0.7 }
              : { open: 0.8, brow: 0.4, frown: -0.4, smile: -0.1, lean: 0 },
            light: sunny,
            bottom: 120,
          }),
          closeUp('lira', {
            at: [104, -170],
            head: 220,
            look: { yaw: isCalm ? 28 : -10, tilt: 6 },
            mood: isCalm ? { open: 0.7, smile: 0.7, lean: 0, blush: 0.8 } : 'joking',
            light: sunny,
            bottom: 120,
          }),
        ),
      ),
    ),
  );

/** “湖中间那只天鹅！是不是坏了？！” */
const ashore = (): Drawing =>
  stack(
    lake(760),
    '<path d="M-20 690Q200 650 770 700V780H-20z" fill="#8fc470"/><path d="M-20 770Q375 740 770 776V800H-20z" fill="#c8a878"/>',
    person('cafeOwner', {
      at: [330, 760],
      height: 500,
      seen: 'front',
      mood: { open: 1.1, brow: 0.6, gape: 0.9, wide: 0.9, lean: 0, smile: 0 },
      stance: 'waving',
      light: 'day',
    }),
    '<path d="M380 583Q460 710 530 640" fill="none" stroke="#c8403a" stroke-width="6"/>',
    dogSits(560, 610, 0.36),
  );

/** Its hands shine where it is dark. */
const watch = (strap: number): Drawing =>
  stack(
    `<path d="M-34 ${-strap}H34V${strap}H-34z" fill="#2c5a4c" ${pen(5)}/>`,
    glow(0, 0, 110, '#c8ffd8', 0.5),
    `<circle r="66" fill="#e8c070" ${pen(6)}/><circle r="52" fill="#24344c" ${pen(3)}/>`,
    [0, 90, 180, 270]
      .map(turn => `<path d="M0 -44V-34" stroke="#b8ffcc" stroke-width="6" transform="rotate(${turn})"/>`)
      .join(''),
    '<path d="M0 0V-34M0 0L22 14" stroke="#b8ffcc" stroke-width="8" stroke-linecap="round"/>',
  );

const present = (): Drawing =>
  stack(
    fair(),
    closeUp('halden', {
      wearing: 'private',
      at: [375, 376],
      head: 320,
      look: { yaw: 10, pitch: -20, tilt: -6 },
      mood: { open: 0.55, gaze: [0, 0.8], frown: -0.9, brow: 0.5, smile: 0.3, lean: 0, blush: 0.8 },
      light: sunny,
      reach: [{ to: [250, 790], hold: 'offer', angle: 10 }],
      bottom: 1100,
    }),
    at(
      375,
      710,
      stack(
        `<path d="M-130 -110H130V110H-130z" fill="#fff3da" ${pen(6)}/><path d="M-106 -88H106V88H-106z" fill="#3f9f7f"/>`,
        at(0, 0, watch(118), 0.74, 90),
      ),
    ),
    // the swan's side, and the lake
    '<path d="M-20 940Q375 880 770 940V1640H-20z" fill="#7fd0e0"/><path d="M-20 940Q375 880 770 940V1190Q375 1290 -20 1190z" fill="#f4eef4"/><path d="M-20 940Q375 880 770 940V1000Q375 940 -20 1000z" fill="#ff9ab0"/><path d="M-20 1190Q375 1290 770 1190" fill="none" stroke="#ffffff" stroke-width="14"/><path d="M60 1330H250M430 1370H650M180 1470H400" stroke="#dff6fa" stroke-width="9" stroke-linecap="round"/>',
  );

/** He has rolled up his sleeve, so that nothing hides it. */
const worn = (): Drawing =>
  stack(
    lake(300),
    closeHand('halden', {
      wearing: 'swim',
      hold: 'relaxed',
      wrist: [410, 600],
      angle: 200,
      arm: 24,
      long: 380,
      light: sunny,
    }),
    at(
      640,
      704,
      surface(path('-10,-122! 300,-150! 300,170! -10,122!'), dyed('#6fb096'), { depth: 20 }) +
        `<path d="M-26 -128H34V128H-26z" fill="#8fc8b0" ${pen(5)}/>`,
      1,
      24,
    ),
    at(388, 592, watch(92), 0.82, 24),
  );

export const atTheFair = inFolder('pack/chapter17/fair', {
  rates: whole(rates),
  straw: whole(straw),
  circles: whole(() => circles()),
  // Nobody pedals any more.
  calm: piece([120, 320, 460, 430], () => circles(true)),
  ashore: whole(ashore),
  present: whole(present),
  worn: whole(worn),
});
