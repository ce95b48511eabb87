/** The others: how they listen, and who stands behind her when they get up. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { keyboard } from '#art/kit/things/desk';
import { headset } from '#art/kit/things/table';
import type { Drawing } from '#art/picture';
import { inTheHall, slip } from './hisNotes';

/** The back of a screen, behind which somebody can hide. */
const screen = (x: number, y: number, size: number): Drawing =>
  at(
    x,
    y,
    `<path d="M-180 0H180V230H-180z" fill="#2c2848" ${pen(7)}/><path d="M-156 22H156V208H-156z" fill="#3a3660"/><path d="M-30 115h60M0 85v60" stroke="#7fd6ff" stroke-width="9" stroke-linecap="round"/><path d="M-34 230H34L50 320H-50z" fill="#241f3c"/>`,
    size,
  );

/** Not one key can be heard. */
const listen = (): Drawing =>
  stack(
    behind('trainingRoom', 6, { time: 'day', at: [1270, 812] }),
    closeUp('bram', {
      at: [620, 240],
      head: 250,
      look: { yaw: 14 },
      mood: { open: 1.1, brow: 0.7, smile: 0 },
      light: 'day',
    }),
    closeUp('ostan', {
      at: [210, 320],
      head: 270,
      look: { yaw: -12 },
      mood: { open: 1, brow: 0.6, smile: 0.2 },
      light: 'day',
    }),
    screen(210, 440, 0.9),
    screen(590, 370, 0.9),
    closeUp('fenno', {
      at: [165, 620],
      head: 290,
      look: { yaw: -16, tilt: -6 },
      mood: { open: 1.15, brow: 0.8, smile: 0.7, gape: 0.2 },
      light: 'day',
    }),
    closeUp('jory', {
      at: [545, 600],
      head: 300,
      look: { yaw: 12, tilt: 6 },
      mood: { open: 1.3, brow: 1, smile: 0.1, gape: 0.7, wide: 0.5 },
      light: 'day',
    }),
    screen(165, 770, 1.1),
    screen(565, 770, 1.1),
    at(0, 1005, flood(750, 620, '#6a6490', '#2c2848')),
    `<path d="M-20 1000H770V1022H-20z" fill="#8a84b0" ${pen(6)}/>`,
  );

/** She looks at everybody who has stood up, and they look past her. */
const steps = (hers: Partial<Expression> = {}): Drawing =>
  stack(
    behind('trainingRoom', 8, { time: 'day', at: [400, 812] }),
    glow(560, 360, 420, '#cfeaff', 0.6),
    distant(
      person('teoric', { wearing: 'club', stance: 'pocket', at: [560, 1600], height: 1420, light: 'dusk' }),
      11,
    ),
    closeUp('lira', {
      at: [300, 500],
      head: 400,
      look: { yaw: -8, tilt: 3 },
      mood: { open: 1.15, brow: 0.6, frown: -0.5, smile: -0.1, lean: 0, blush: 0.6, gaze: [0.9, 0], ...hers },
      light: 'day',
    }),
  );

/** He had five reasons with him. */
const folds = (): Drawing =>
  stack(
    behind('trainingRoom', 7, { time: 'day', at: [1270, 812] }),
    closeUp('teoric', {
      wearing: 'club',
      at: [375, 360],
      head: 390,
      look: { yaw: 6, pitch: -14, tilt: -4 },
      mood: { open: 0.6, smile: 0.25, lean: 0, frown: -0.7, brow: 0.3, blush: 0.9, gaze: [0, 0.8] },
      reach: [
        { to: [190, 810], hold: 'clasp', angle: -20 },
        { to: [560, 810], hold: 'clasp', angle: 200 },
      ],
      held: at(375, 770, slip(), 0.8, 2),
      light: 'day',
    }),
  );

/** Nobody has asked her whether she is afraid of thunder. */
const against = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#5a6488', '#39406a'),
    glow(380, 420, 460, '#9fd4ff', 0.4),
    at(375, 250, keyboard(330, 300, 170, true)),
    at(340, 700, headset('#3f7fd8'), 1.5, -6),
    closeHand('teoric', {
      wearing: 'club',
      hold: 'rest',
      wrist: [700, 770],
      angle: 196,
      arm: 40,
      long: 230,
      left: true,
      shadow: 0.4,
    }),
  );

/**
 * Hears is the same scene as steps with another face: hers is spread last into the mood, so gaze,
 * frown and smile are replaced, while open 1.15, brow 0.6 and blush 0.6 stay. Because she is drawn
 * at the same place and size, the piece, 350 by 330 from 130, 400, fits over the whole picture;
 * move her and that frame has to move too. The arrow around steps calls it with no argument, so
 * that its default applies, whereas listen, folds and against take none and are passed as they
 * are. Names must differ between the two folders, since both results are spread into one object.
 */
export const team = {
  ...inFolder('pack/chapter5/bg_1/team', {
    steps: whole(() => steps()),
    hears: piece([130, 400, 350, 330], () => steps({ gaze: [-0.9, 0.2], frown: 0.2, smile: 0.1 })),
  }),
  ...inFolder('pack/chapter5/bg_2/team', {
    listen: whole(listen),
    folds: whole(folds),
    lights: whole(() => inTheHall(slip('灯，关一半。'))),
    thunder: whole(against),
  }),
};
