/** The archery story: an eye that won't shut by itself, a bow for two, and the target next door. */
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { faceToFace } from '#art/kit/people/faceToFace';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, type Portrait, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { tabletop } from '#art/kit/things/desk';
import { arrow, longbow } from '#art/kit/things/fantasy';
import type { Drawing } from '#art/picture';
import { drawnBow } from '../album/sideStories/teoric';

const inTheHall = { rim: '#fff6e0', air: '#ffc890', strength: 0.18 };

const hall = (x = 1350): Drawing => behind('archery', 7, { time: 'day', at: [x, 812], zoom: 1.2 });

const target = (number = ''): Drawing =>
  stack(
    `<path d="M-46 60L-84 300M46 60L84 300" ${pen(18, '#8a5a40')}/>`,
    `<circle r="112" fill="#fffaf0" ${pen(6, '#5a3a4c')}/><circle r="90" fill="#3a4a68"/><circle r="68" fill="#5fb0d8"/><circle r="46" fill="#e8504a"/><circle r="22" fill="#ffd24a"/>`,
    words(number, 0, -126, 72, '#5a3a4c'),
  );

/** What one sees of an arrow that has arrived. */
const stuck = (x: number, y: number, turn = 0, size = 0.5): Drawing =>
  at(
    x,
    y,
    `<ellipse rx="13" ry="11" fill="#3a2340"/><path d="M0 -6H190V6H0z" fill="#c88a4c" ${pen(5)}/><path d="M176 -6l34 -26h44l-30 26z M176 6l34 26h44l-30 -26z" fill="#e8504a" ${pen(5)}/>`,
    size,
    turn - 24,
  );

/** Whoever shoots stands behind it. */
const rail = (
  y = 960,
  thing = at(640, 1310, arrow(430, 'none'), 1, 5) + at(600, 1390, arrow(430, 'none'), 1, -4),
): Drawing =>
  stack(at(0, y, tabletop()), `<path d="M-20 ${y}H770V${y + 26}H-20z" fill="#d8a078" ${pen(5)}/>`, thing);

/** He doesn't look at the target. He looks whether she has looked. */
const proud = (): Drawing =>
  stack(
    hall(),
    at(130, 400, stack(target(), stuck(0, 0)), 0.7),
    closeUp('teoric', {
      wearing: 'private',
      at: [470, 400],
      head: 430,
      look: { yaw: -14, pitch: 2, tilt: 5 },
      mood: { open: 0.72, squint: 0.2, brow: 0.3, smile: 0.5, lean: 0.3, frown: -0.3 },
      light: inTheHall,
      reach: [{ to: [170, 850], hold: 'grip', angle: 200 }],
      held: at(130, 850, longbow(640), 1, 180),
      bottom: 1100,
    }),
    rail(),
  );

/** It doesn't shut by itself. Now the other one doesn't want to look at the target, either. */
const covered = (): Drawing =>
  stack(
    hall(),
    closeUp('lira', {
      at: [400, 420],
      head: 560,
      look: { yaw: -6, pitch: 4, tilt: 5 },
      mood: { open: 1, gaze: [-1, -0.35], brow: 0.5, smile: 0.3, lean: 0, frown: -0.5, blush: 1 },
      light: inTheHall,
    }),
    closeHand('teoric', {
      wearing: 'private',
      hold: 'cover',
      wrist: [196, 652],
      angle: -42,
      arm: 128,
      long: 330,
      shadow: 0.4,
      light: inTheHall,
    }),
    rail(),
  );

/** “今天风有点大。” */
const ceiling = (): Drawing =>
  stack(
    flood(750, 1624, '#a8704c', '#e8cfa8'),
    '<path d="M-20 -20H770V460L560 560H190L-20 460z" fill="#8a5f48"/><path d="M-20 90H770M-20 230H770M40 370H710" stroke="#6a4438" stroke-width="26"/><path d="M190 560H560" stroke="#5a3a34" stroke-width="14"/>',
    glow(600, 130, 260, '#fff0c0', 0.7),
    `<path d="M504 342l-34 -14l10 24l-30 4l30 14l-8 24l28 -16l20 22l4 -28l32 2l-24 -20l16 -24z" fill="#4a2c2c"/>`,
    stuck(510, 342, 94, 1.1),
    closeUp('teoric', {
      wearing: 'private',
      at: [262, 590],
      head: 320,
      look: { yaw: -72, pitch: 28, tilt: -6 },
      eyes: 'ahead',
      mood: { open: 1, brow: 0.6, smile: 0, lean: 0 },
      light: inTheHall,
      bottom: 1100,
    }),
    rail(),
  );

/** The second arrow hasn't flown. */
const shoe = (): Drawing =>
  stack(
    flood(750, 1624, '#c49a6c', '#b0845c'),
    '<path d="M-20 560H770M-20 760H770M-20 1000H770M-20 1300H770M180 560V760M560 760V1000M240 1000V1300" stroke="#a07850" stroke-width="6"/>',
    person('lira', { at: [430, 790], height: 2300, seen: 'front', light: inTheHall }),
    at(640, 716, arrow(400, 'none'), 1, 9),
  );

/** The string is drawn, and neither of them lets go. */
const drawn = (his: Partial<Portrait> = {}, hers: Partial<Portrait> = {}): Drawing =>
  stack(
    hall(),
    closeUp('teoric', {
      wearing: 'private',
      at: [596, 406],
      head: 350,
      look: { yaw: 30, pitch: -4, tilt: -8 },
      mood: { open: 0.7, smile: 0.1, lean: 0, gaze: [-0.8, 0.5] },
      light: inTheHall,
      ...his,
    }),
    closeUp('lira', {
      at: [345, 530],
      head: 320,
      look: { yaw: 36, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 0.9, smile: 0, lean: 0, blush: 0.7, brow: 0.3 },
      light: inTheHall,
      reach: [
        { to: [122, 790], hold: 'grip', angle: 216 },
        { to: [452, 797], hold: 'tug', angle: 190 },
      ],
      held: at(106, 797, drawnBow([0, 0], [560, 0]), 0.62),
      bottom: 1100,
      ...hers,
    }),
    closeHand('teoric', {
      wearing: 'private',
      hold: 'take',
      wrist: [614, 774],
      angle: 186,
      arm: 10,
      long: 190,
      light: inTheHall,
    }),
    rail(),
  );

const arrows: readonly (readonly [number, number, number])[] = [
  [0, 0, 0],
  [-30, -40, 14],
  [44, -20, -8],
  [20, 46, 6],
  [-52, 26, -14],
  [-8, -78, 10],
  [70, 44, 4],
  [-76, -24, -4],
  [10, 84, 12],
  [-36, 72, -10],
];

/** They stand at five. */
const targets = (inSix: number, uncle: Drawing): Drawing =>
  stack(
    flood(750, 1624, '#f4dfb8', '#c49a6c'),
    '<path d="M-20 730H770V1640H-20z" fill="#c49a6c"/><path d="M-20 722H770V740H-20z" fill="#8a5f48"/><path d="M230 740L150 1624M460 740L520 1624" stroke="#fffaf0" stroke-width="9"/>',
    glow(375, 320, 460, '#fffbe6', 0.7),
    at(160, 412, target('5'), 0.9),
    at(370, 412, target('6'), 0.9),
    at(580, 412, target('7'), 0.9),
    arrows
      .slice(0, inSix)
      .map(([x, y, turn]) => stuck(370 + x, 412 + y, turn))
      .join(''),
    uncle,
    rail(1180),
  );

/** He stands at six, for now. */
const uncle = (x: number, mood: Partial<Expression>, more: Partial<Portrait>): Drawing =>
  closeUp('passerBy', { years: 56, at: [x, 620], head: 200, mood, light: inTheHall, bottom: 1250, ...more });

const applause = (): Drawing =>
  uncle(
    480,
    { open: 0.5, squint: 0.9, smile: 1, gape: 0.3, teeth: 1, lean: 0, brow: 0.5 },
    {
      reach: [
        { to: [462, 836], hold: 'flat', angle: -70 },
        { to: [500, 836], hold: 'flat', angle: -110 },
      ],
    },
  );

const movesOn = (): Drawing =>
  uncle(
    610,
    { open: 0.9, frown: -0.7, smile: -0.3, lean: 0, gaze: [-0.9, 0] },
    {
      look: { yaw: 24 },
      reach: [{ to: [270, 740], hold: 'grip', angle: 185 }],
      held: at(248, 740, longbow(330), 1, 180),
    },
  );

/** The target is far away. He isn't. */
const near = (mood: Partial<Expression> = {}): Drawing =>
  stack(
    hall(),
    glow(375, 420, 400, '#fffbe6', 0.9),
    faceToFace({
      who: 'teoric',
      wearing: 'private',
      mood: { open: 0.8, brow: 0.4, smile: 0.1, lean: 0, blush: 1, ...mood },
      hers: { at: [186, 545], pitch: 10 },
      his: { at: [572, 455], pitch: -10 },
      light: inTheHall,
      bottom: 1100,
    }),
    rail(960, at(375, 1330, longbow(620), 1, 90)),
  );

/** Knitted, and turned inside out. */
const wristband = (text = ''): Drawing =>
  surface(path('-170,-92 0,-104 170,-92! 178,0 170,92! 0,106 -170,92! -178,0'), dyed('#5f9fd0'), {
    depth: 20,
    more: `${Array.from({ length: 17 }, (_, i) => `<path d="M${i * 21 - 168} -110V110" stroke="#3f7fb4" stroke-width="5" stroke-opacity=".45"/>`).join('')}<path d="M-180 -74H180M-180 76H180" stroke="#eaf6ff" stroke-width="11"/>${words(text, 0, 28, 78, '#fffbe8')}`,
  });

const embroidered = (): Drawing =>
  stack(
    hall(),
    glow(375, 480, 420, '#fffbe6', 0.7),
    closeHand('teoric', {
      wearing: 'private',
      hold: 'open',
      wrist: [70, 690],
      angle: -40,
      arm: 126,
      long: 300,
      light: inTheHall,
    }),
    closeHand('teoric', {
      wearing: 'private',
      hold: 'open',
      wrist: [680, 690],
      angle: -140,
      arm: 54,
      long: 300,
      left: true,
      light: inTheHall,
    }),
    rail(),
    at(375, 520, wristband('打完归我'), 1.45, -3),
  );

/** “先借你。” */
const lent = (isTaken: boolean): Drawing =>
  stack(
    hall(),
    closeUp('teoric', {
      wearing: 'private',
      at: [480, 365],
      head: 310,
      look: { yaw: -14, pitch: -6, tilt: 5 },
      mood: { open: 0.7, smile: isTaken ? 0.7 : 0.2, lean: 0, frown: -0.5, brow: 0.3, blush: 0.8 },
      light: inTheHall,
      bottom: 1100,
    }),
    closeHand('teoric', {
      wearing: 'private',
      hold: 'offer',
      wrist: [290, 770],
      angle: 200,
      arm: 84,
      long: 230,
      light: inTheHall,
    }),
    rail(960, at(500, 1350, wristband(), 0.8, -8)),
    isTaken
      ? closeHand('lira', {
          hold: 'rest',
          wrist: [66, 690],
          angle: 14,
          arm: 196,
          long: 200,
          shadow: 0.4,
          light: inTheHall,
        })
      : '',
  );

export const atTheTargets = inFolder('pack/chapter20/hall', {
  proud: whole(proud),
  covered: whole(covered),
  ceiling: whole(ceiling),
  shoe: whole(shoe),
  drawn: whole(() => drawn()),
  // Neither of them lets go.
  looksBack: piece([120, 90, 630, 750], () =>
    drawn(
      {
        look: { yaw: 36, pitch: -16, tilt: -8 },
        mood: { open: 0.6, frown: -0.7, smile: 0, lean: 0, gaze: [-0.9, 0.6], blush: 0.6 },
      },
      {
        look: { yaw: -40, pitch: 18, tilt: -4 },
        mood: { open: 0.9, frown: -0.7, smile: 0.1, lean: 0, blush: 0.9, brow: 0.4 },
      },
    ),
  ),
  inhale: piece([190, 300, 560, 440], () =>
    drawn(
      { mood: { open: 0, smile: 0.2, lean: 0 } },
      { mood: { open: 0, smile: 0.3, lean: 0, blush: 0.7, brow: 0.3 } },
    ),
  ),
  six: whole(() => targets(1, '')),
  applause: piece([230, 480, 520, 700], () => targets(1, applause())),
  morning: whole(() => targets(10, movesOn())),
  near: whole(() => near()),
  breathes: piece([0, 265, 750, 480], () => near({ open: 0, smile: 0.3 })),
  embroidered: whole(embroidered),
  lent: whole(() => lent(false)),
  taken: piece([0, 100, 750, 900], () => lent(true)),
});
