/** The game story: a last resort with teeth, a plug under six layers, and what is owed every day. */
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { audience } from '#art/kit/people/audience';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path, stroke } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { gamepad } from '../album/keepsakes';

const evening = { rim: '#ffe0a8', air: '#c86aa0', strength: 0.2 };
const late = { rim: '#ffcf8a', air: '#8a5ac8', strength: 0.25 };

const bureau = (x = 900): Drawing => behind('bureau', 7, { time: 'dusk', at: [x, 760], zoom: 1.3 });
const room = (x = 700): Drawing => behind('bedroom', 7, { time: 'night', at: [x, 700], zoom: 1.3 });

/** She looks at the screen, and he does not. */
const lip = (): Drawing =>
  stack(
    bureau(1300),
    closeUp('varen', {
      wearing: 'modern',
      at: [520, 330],
      head: 390,
      look: { yaw: 42, pitch: -8, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 0.75, smile: 0.5, lean: 0.3, frown: -0.3, blush: 0.4 },
      light: evening,
    }),
    closeUp('lira', {
      at: [220, 500],
      head: 370,
      look: { yaw: 26, pitch: -2, tilt: -4 },
      eyes: 'ahead',
      mood: { open: 0.95, frown: 0.7, brow: -0.1, smile: -0.2, lean: 0, gape: 0.16, wide: -0.5, teeth: 1 },
      light: 'screen',
    }),
  );

/** He has forgotten that the game goes on. */
const bitten = (): Drawing =>
  stack(
    bureau(),
    closeUp('varen', {
      wearing: 'modern',
      at: [270, 310],
      head: 390,
      look: { yaw: -26, pitch: -14, tilt: 8 },
      eyes: 'ahead',
      mood: { open: 1.1, brow: 0.8, frown: -0.4, smile: -0.1, lean: 0, blush: 0.7, gape: 0.1 },
      light: evening,
      reach: [undefined, { to: [340, 690], hold: 'rest', angle: -150 }],
      held: at(226, 682, gamepad('#4a7ac8'), 0.74, 14),
    }),
    closeUp('lira', {
      at: [600, 630],
      head: 350,
      look: { yaw: 72, pitch: -6, tilt: -10 },
      eyes: 'ahead',
      mood: { open: 0.5, squint: 0.4, frown: 0.9, smile: 0.1, lean: 0, gape: 0.5, teeth: 1 },
      light: evening,
    }),
    // what she has between her teeth
    '<path d="M444 780L462 782L480 782Q474 792 463 796L446 802z" fill="#a8343e"/>',
    ['458,782 430,772 396,772', '456,788 426,792 388,804', '458,794 436,810 408,838']
      .map(fold => stroke(path(fold), 5, '#7c2236', 0.1, 0))
      .join(''),
  );

const plug = (): Drawing =>
  `<path d="M-46 -26h38M-46 26h38" ${pen(16, '#4a5068')}/><path d="M-10 -56H70Q110 -40 110 0T70 56H-10z" fill="#fff6ea" ${pen(6)}/>`;
const socket = (): Drawing =>
  `<path d="M-110 -110H110V110H-110z" fill="#fffaf2" ${pen(7)}/><circle r="74" fill="#e8dcd8" ${pen(5)}/><circle cx="-26" r="11" fill="#3a2340"/><circle cx="26" r="11" fill="#3a2340"/>`;
const wall = (light: string, dark: string): Drawing =>
  stack(
    flood(750, 1624, light, dark),
    `<path d="M-20 830H770V890H-20z" fill="#fff3e4" ${pen(6)}/><path d="M-20 890H770V1640H-20z" fill="#7a4a54"/>`,
  );

/** It happened while she tied her shoe. */
const pulled = (): Drawing =>
  stack(
    wall('#c8b8d8', '#8a6a9c'),
    at(200, 420, socket(), 1.2),
    `<path d="M560 560Q700 640 640 760T780 900" fill="none" ${pen(30)}/><path d="M560 560Q700 640 640 760T780 900" fill="none" stroke="#fff6ea" stroke-width="18"/>`,
    at(460, 560, plug(), 1.2, 8),
    '<path d="M330 470l34 -40M350 520l50 -20M318 436l6 -52" stroke="#ffd24a" stroke-width="12" stroke-linecap="round"/>',
    closeHand('lira', { hold: 'grip', wrist: [600, 740], angle: -112, long: 250, light: evening }),
  );

/** Whoever waits since noon is glad of any show. */
const stares = (): Drawing =>
  stack(
    bureau(),
    // a bench between the rows
    surface(path('-30,600! 780,600! 780,1700! -30,1700!'), dyed('#9a6a54'), { depth: 14 }),
    audience(
      750,
      [
        [330, 0.95, 4],
        [630, 1.25, 3],
      ],
      'plays',
    ),
    surface(path('-30,900! 780,900! 780,1700! -30,1700!'), dyed('#8a5a4c'), { depth: 14 }),
  );

/** He points at it very exactly. */
const nothing = (): Drawing =>
  stack(
    room(),
    closeUp('varen', {
      wearing: 'bitten',
      at: [375, 270],
      head: 330,
      look: { yaw: 10, pitch: -8, tilt: -5 },
      mood: { open: 0.85, brow: 0.3, frown: -0.7, smile: -0.2, lean: 0 },
      light: late,
      reach: [
        { to: [436, 566], hold: 'fist', angle: -76 },
        { to: [482, 724], hold: 'point', angle: 208 },
      ],
    }),
    surface(path('-30,890! 780,890! 780,1700! -30,1700!'), dyed('#b8744f'), { depth: 14 }),
  );

/** Six layers. */
const taped = (): Drawing =>
  stack(
    wall('#5a4a8c', '#3a2a64'),
    glow(620, 200, 420, '#ffcf8a', 0.5),
    at(375, 470, socket(), 1.5),
    `<path d="M375 560Q390 760 300 900" fill="none" ${pen(34)}/><path d="M375 560Q390 760 300 900" fill="none" stroke="#fff6ea" stroke-width="20"/>`,
    at(375, 470, `<path d="M-64 -70H64V60Q40 110 0 110T-64 60z" fill="#fff6ea" ${pen(7)}/>`),
    [40, -38, 4, 88, -12, 24]
      .map((turn, i) =>
        at(
          375 + (i % 3) * 12 - 12,
          470 + (i % 2) * 34 - 16,
          `<path d="M-290 -34l14 14l-14 14l14 14l-14 14l14 12H290l-12 -14l12 -14l-12 -14l12 -14l-12 -12z" fill="${i % 2 ? '#d8c08a' : '#e8d4a0'}" fill-opacity=".93" ${pen(4, '#8a6a4a')}/>`,
          1,
          turn,
        ),
      )
      .join(''),
  );

/** No hands left to play with. */
const covered = (): Drawing =>
  stack(
    room(),
    closeUp('varen', {
      wearing: 'modern',
      at: [375, 430],
      head: 470,
      look: { pitch: 2, tilt: 3 },
      mood: { open: 0, smile: 0.9, lean: 0.4 },
      light: 'screen',
    }),
    closeHand('lira', { hold: 'cover', wrist: [86, 540], angle: -16, arm: 160, long: 280, light: late }),
    closeHand('lira', { hold: 'cover', wrist: [610, 512], angle: 196, arm: 20, long: 280, light: late }),
  );

const tickled = (his: Partial<Expression> = {}, hers: Partial<Expression> = {}): Drawing =>
  stack(
    room(1100),
    closeUp('lira', {
      at: [230, 300],
      head: 370,
      look: { yaw: -30, pitch: -14, tilt: 12 },
      eyes: 'ahead',
      mood: { open: 0.9, smile: 1, lean: 0, gape: 0.5, wide: 1, teeth: 1, blush: 0.7, ...hers },
      light: late,
      reach: [{ to: [300, 800], hold: 'open', angle: 10 }],
    }),
    closeUp('varen', {
      wearing: 'modern',
      at: [490, 560],
      head: 390,
      look: { yaw: 14, pitch: 8, tilt: 22 },
      mood: {
        open: 0.05,
        squint: 0.9,
        smile: 1,
        frown: -0.6,
        lean: 0,
        gape: 0.8,
        wide: 1,
        teeth: 1,
        blush: 1,
        tears: 1,
        ...his,
      },
      light: late,
    }),
  );

/** What he leaves beside the dark screen. */
const owed = (lines = 0): Drawing =>
  stack(
    room(),
    dim(750, 1624, 0.3, '#0c0a2c'),
    `<path d="M60 40H690V390H60z" fill="#161230" ${pen(16, '#2c2650')}/><path d="M80 60H420L250 370H80z" fill="#ffffff" fill-opacity=".06"/><path d="M320 390H430L450 490H300z" fill="#2c2650"/>`,
    surface(path('-30,480! 780,480! 780,1700! -30,1700!'), dyed('#a8685c'), { depth: 14 }),
    glow(500, 720, 420, '#ffcf8a', 0.5),
    at(150, 590, gamepad('#e4604a'), 0.76, -14),
    at(
      480,
      610,
      stack(
        surface(path('-210,-130! 210,-140! 216,130! -204,140!'), dyed('#fffaf0'), { depth: 6 }),
        words('欠条', 0, -76, 46, '#c8403a'),
        lines > 0 ? words('Lira，欠五分钟。', 0, 6, 46, '#3a2340') : '',
        lines > 1 ? words('每天。', 110, 90, 60, '#3a2340') : '',
      ),
      1,
      4,
    ),
  );

export const untilMidnight = inFolder('pack/chapter14/debt', {
  lip: whole(lip),
  bitten: whole(bitten),
  pulled: whole(pulled),
  stares: whole(stares),
  nothing: whole(nothing),
  taped: whole(taped),
  covered: whole(covered),
  tickled: whole(() => tickled()),
  // “说完了？”
  done: piece([290, 330, 440, 450], () =>
    tickled({ open: 0.7, squint: 0.2, smile: 0.6, lean: 0.6, gape: 0, teeth: 0, tears: 0, frown: 0.3 }),
  ),
  owed: whole(() => owed()),
  minutes: piece([260, 460, 450, 310], () => owed(1)),
  daily: piece([260, 460, 450, 310], () => owed(2)),
});
