/** Episode 2, at the gate: one piece of luggage, fragile; what happens to whoever says so; and six birthdays. */
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { gate } from './gate';
import { cakeBox } from './underTheUmbrella';

const light = { rim: '#ffdca0', air: '#2c3a9c', strength: 0.3 };

const night = (): Drawing =>
  stack(
    distant(at(-1000, 0, gate('night')), 7),
    dim(WIDTH, HEIGHT, 0.2, '#10184c'),
    glow(440, 560, 460, '#ffdf9e', 0.4),
  );

const label = (): Drawing =>
  stack(
    `<path d="M-130 -62H130V62H-130z" fill="#fff6dc" ${pen(5)}/><path d="M-130 -62H-96V62H-130z" fill="#e4503a"/>`,
    words('行李，一件', 18, 16, 44, '#2a3050'),
  );

/** He doesn't even blush. */
const labelled = (): Drawing =>
  stack(
    night(),
    closeUp('varen', {
      wearing: 'rain',
      at: [540, 320],
      head: 320,
      look: { yaw: 4, pitch: 5 },
      mood: { open: 0.7, smile: 0.35, brow: 0.3 },
      light,
    }),
    closeUp('lira', {
      at: [225, 405],
      head: 315,
      reach: [
        { to: [80, 1300], hold: 'cup', angle: 20 },
        { to: [480, 1300], hold: 'cup', angle: 170 },
      ],
      held: at(280, 1200, cakeBox(), 1, 4),
      look: { yaw: -26, pitch: 8, tilt: -5 },
      mood: { open: 0.95, frown: 1, brow: -0.2, smile: -0.7, gape: 0.3, teeth: 1, lean: 0, blush: 0.7 },
      light,
    }),
    at(495, 795, label(), 0.8, 18),
  );

const onHisBack = (): Drawing =>
  stack(
    night(),
    closeUp('varen', {
      wearing: 'rain',
      stance: 'overShoulder',
      facing: 'right',
      at: [350, 350],
      head: 350,
      light,
    }),
    at(300, 760, label(), 1.25, -7),
    closeHand('lira', { hold: 'flat', wrist: [640, 880], angle: -150, arm: 40, long: 230, light }),
  );

/** What he looks at for a while. It doesn't tremble. */
const steady = (): Drawing =>
  stack(
    night(),
    at(375, 480, cakeBox(), 1.35),
    closeHand('lira', { left: true, hold: 'grip', wrist: [96, 850], angle: -58, arm: 112, long: 250, light }),
    closeHand('lira', { hold: 'grip', wrist: [654, 850], angle: -122, arm: 68, long: 250, light }),
  );

/** Fenno has joked about everything else. */
const crouches = (): Drawing =>
  stack(
    night(),
    `<path d="M-20 -20H134V${HEIGHT + 20}H-20z" fill="#5a608c" ${pen(8)}/><path d="M100 -20H134V${HEIGHT + 20}H100z" fill="#8a90b8"/><path d="M-20 170H100M-20 410H100M-20 650H100M-20 890H100M-20 1130H100" stroke="#3f4574" stroke-width="7"/>`,
    '<ellipse cx="375" cy="1112" rx="190" ry="26" fill="#10184c" fill-opacity=".5"/>',
    person('fenno', {
      stance: 'crouching',
      from: 62,
      at: [405, 1090],
      height: 1420,
      mood: { open: 0.6, gaze: [0, 0.6], frown: -1, brow: 0.5, smile: -0.5, lean: 0 },
      reach: [{ to: [88, 560], hold: 'flat', angle: -90 }],
      light,
    }),
  );

export const luggage = inFolder('pack/chapter7/bg_2/luggage', {
  labelled: whole(labelled),
  steady: whole(steady),
  crouches: whole(crouches),
  onHisBack: whole(onHisBack),
});
