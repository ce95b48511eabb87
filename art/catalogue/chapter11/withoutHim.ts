/** Teoric's route, the months without him: he looks back, she looks aside, and his right hand comes home. */
import { glow } from '#art/kit/light';
import { behind, inFolder, WIDTH, whole } from '#art/kit/moment';
import { megaphone } from '#art/kit/people/cast/things/tools';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { tabletop } from '#art/kit/things/desk';
import { type Drawing, picture } from '#art/picture';
import { afternoon, hall } from './atTheGate';
import { emptyChair } from './hisChair';
import { note } from './whileHeIsAway';

/** They all stand before him, and he looks past them. */
const looksBack = (his: Partial<Expression> = {}): Drawing =>
  stack(
    hall(),
    closeUp('teoric', {
      wearing: 'private',
      at: [390, 360],
      head: 330,
      look: { yaw: -20, pitch: 2, tilt: 3 },
      mood: { open: 0.85, smile: 0, lean: 0, frown: -0.5, brow: 0.2, ...his },
      light: afternoon,
    }),
    shoulder('jory', { at: [110, 690], head: 330, light: afternoon, soft: 2 }),
    shoulder('fenno', { at: [640, 710], head: 330, light: afternoon, soft: 2 }),
  );

/** Nobody laughs first. */
const setsDown = (): Drawing =>
  stack(
    at(0, -20, flood(WIDTH, 1700, '#8a8fc8', '#4a4f8c')),
    '<path d="M-20 240H770M-20 520H770M-20 900H770M210 -20L90 1640M540 -20L660 1640" stroke="#6a70ac" stroke-width="6"/>',
    '<ellipse cx="380" cy="700" rx="250" ry="40" fill="#2a2a5c" fill-opacity=".5"/>',
    at(380, 570, megaphone(), 1.7, 4),
    closeHand('jory', { hold: 'pat', wrist: [566, 380], angle: 140, arm: -52, long: 250, light: 'room' }),
  );

/** Somebody ought to say four words there. */
const besideHer = (hers: Partial<Expression> = {}): Drawing =>
  stack(
    behind('newTrainingRoom', 8, { time: 'day', at: [1353, 780], zoom: 1.3 }),
    at(0, 1000, flood(WIDTH, 700, '#7a80b8', '#4a4f8c')),
    at(566, 1300, emptyChair('#8fd0f4', '#e4e8f6'), 1.06),
    at(572, 560, note('不用擦。'), 0.4, -4),
    // she has wiped it all the same
    at(
      644,
      858,
      surface(path('-84,-30! 66,-44! 92,26! -62,44!'), dyed('#fff0c8'), {
        depth: 8,
        more: '<path d="M-70 0L80 -14M-78 -16L72 -30M-34 -36L-10 40M20 -42L46 34" stroke="#e8843a" stroke-width="6" stroke-opacity=".7"/>',
      }),
    ),
    closeUp('lira', {
      at: [196, 420],
      head: 380,
      facing: 'right',
      look: { yaw: -34, pitch: -4, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 0.8, smile: 0, lean: 0, frown: -0.7, brow: 0.4, ...hers },
      light: 'room',
    }),
  );

/** For six years he has sent both of them away himself. */
const tickets = (): Drawing => {
  const ticket = (seat: string): Drawing =>
    stack(
      surface(path('-210,-96! 210,-96! 210,96! -210,96!'), dyed('#fff6e0'), { depth: 8 }),
      '<path d="M-210 -96H210V-44H-210z" fill="#3a6ab0"/><path d="M116 -44V96" stroke="#b8a8c0" stroke-width="5" stroke-dasharray="10 12"/>',
      words('总决赛', -50, -56, 40, '#fffaf0'),
      words('家属席', -50, 28, 60, '#e4503a'),
      words('Teoric', -50, 76, 34, '#3a3a5c'),
      words(seat, 164, 44, 54, '#3a3a5c'),
    );
  return stack(
    at(
      0,
      70,
      `<path d="M-230 -130H230V150H-230z" fill="#f0e2c8" ${pen(5)}/><path d="M-230 -130L0 40L230 -130" fill="none" ${pen(5, '#b89a7a')}/>`,
    ),
    at(-14, -70, ticket('1'), 1, -9),
    at(20, 10, ticket('2'), 1, 5),
  );
};

/** The bandage is off, and one still sees where it was. */
const fists = (): Drawing =>
  stack(
    behind('newTrainingRoom', 7, { time: 'night', at: [1353, 780], zoom: 1.5 }),
    glow(375, 520, 460, '#9fe0ff', 0.7),
    closeHand('teoric', {
      wearing: 'bathrobe',
      hold: 'fist',
      wrist: [666, 500],
      angle: 174,
      arm: -10,
      long: 390,
      light: 'screen',
    }),
    '<path d="M676 436Q690 500 694 566L742 562Q742 492 726 428z" fill="#ffffff" fill-opacity=".62"/>',
    closeHand('lira', {
      wearing: 'team',
      hold: 'fist',
      wrist: [196, 596],
      angle: -10,
      long: 340,
      left: true,
      light: 'screen',
    }),
  );

/** It took him seven tries, and then he doesn't eat it. */
const peanut = (x: number, y: number, turn: number): Drawing =>
  at(
    x,
    y,
    surface(path('-46,0 -34,-26 -8,-18 16,-26 46,-8 44,16 18,26 -8,16 -34,24'), dyed('#e0a860'), {
      depth: 10,
      more: '<path d="M-30 -10L-20 10M-10 -10L0 8M14 -14L24 12" stroke="#a8703a" stroke-width="4" stroke-linecap="round"/>',
    }),
    1,
    turn,
  );

const supper = (isKept: boolean): Drawing =>
  stack(
    tabletop(),
    at(
      330,
      700,
      stack(
        '<ellipse cx="14" cy="26" rx="290" ry="160" fill="#2a1434" fill-opacity=".35"/>',
        `<ellipse rx="280" ry="150" fill="#ffffff" ${pen(6)}/><ellipse rx="206" ry="102" fill="#e8eef8"/>`,
        peanut(-70, 10, 20),
        peanut(20, 44, -30),
        peanut(56, -26, 60),
        peanut(-20, -44, -10),
        isKept ? peanut(236, 10, 80) : '',
      ),
    ),
    isKept
      ? ''
      : stack(
          peanut(320, 392, -14),
          closeHand('teoric', {
            wearing: 'private',
            hold: 'chopsticks',
            wrist: [640, 570],
            angle: -166,
            arm: 20,
            long: 260,
            light: 'lamp',
          }),
        ),
  );

export const withoutHim = inFolder('pack/chapter11/bg_8/apart', {
  looksBack: whole(() => looksBack()),
  setsDown: whole(setsDown),
  besideHer: whole(() => besideHer()),
  tickets: picture(560, 500, () => at(280, 250, tickets())),
  fists: whole(fists),
  seventhTry: whole(() => supper(false)),
  keepsIt: whole(() => supper(true)),
});
