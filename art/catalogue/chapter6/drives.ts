/** In his van: by day he plays along on a telephone, at night she wakes under his name. */
import { glow } from '#art/kit/light';
import { inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { at, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { scenes } from './scenes';

const inside = (time: 'day' | 'night'): Drawing =>
  distant(scenes[`pack/chapter6/bg_1/screen${time === 'day' ? 13 : 14}.png`]?.draw() ?? '', 7);

const screen = { rim: '#cfeaff', air: '#6a9ad8', strength: 0.26 };

/** Half a second ahead of her. */
const watches = (his: Partial<Expression> = {}): Drawing =>
  stack(
    inside('day'),
    glow(400, 560, 360, '#8fd8ff', 0.6),
    closeUp('teoric', {
      wearing: 'private',
      at: [375, 365],
      head: 360,
      look: { yaw: -6, pitch: -14, tilt: 3 },
      mood: { open: 0.72, smile: -0.05, frown: 0.25, lean: 0, gaze: [0.1, 0.9], ...his },
      reach: [{ to: [290, 725], hold: 'phone', angle: -74 }],
      light: screen,
    }),
    // the one that has a season left
    at(
      290,
      725,
      '<path d="M-34 -14Q0 -4 36 -10L38 34Q2 42 -34 32z" fill="#ffffff" stroke="#8a9ab8" stroke-width="4"/><path d="M-34 4Q2 14 36 8M-32 20Q2 30 38 22" fill="none" stroke="#c4d0e4" stroke-width="4"/>',
      1,
      14,
    ),
  );

/** As large as a blanket, if one is small enough. */
const jersey = (): Drawing =>
  stack(
    surface(
      path('-40,800! 80,736 190,716 300,738 420,724 530,800 620,960 690,1180 770,1700! -40,1700!'),
      dyed('#f2f7fb'),
      {
        depth: 26,
        folds: [
          [path('90,790 70,960 110,1160'), 24],
          [path('470,780 500,960 470,1200'), 26],
          [path('300,750 320,800 300,850'), 14],
        ],
        more: '<path d="M-40 1000Q300 930 770 1090V1170Q300 1004 -40 1076z" fill="#45b4e6"/>',
      },
    ),
    at(272, 900, words('TEORIC', 0, 0, 104, '#2f7fae'), 1, 2),
  );

const wakes = (hers: Partial<Expression> = {}, his: Partial<Expression> = {}): Drawing =>
  stack(
    inside('night'),
    closeUp('teoric', {
      wearing: 'private',
      at: [570, 330],
      head: 350,
      look: { yaw: -58, pitch: 2 },
      eyes: 'ahead',
      mood: { open: 0.8, smile: 0.1, lean: 0, ...his },
      light: 'night',
    }),
    closeUp('lira', {
      wearing: 'team',
      at: [230, 520],
      head: 370,
      look: { yaw: -18, pitch: 2, tilt: 14 },
      mood: { open: 0.42, smile: 0.3, lean: 0, frown: -0.5, blush: 0.6, ...hers },
      light: 'night',
    }),
    jersey(),
  );

export const drives = inFolder('pack/chapter6/bg_2/drive', {
  watches: whole(() => watches()),
  proud: piece([235, 245, 280, 330], () =>
    watches({ open: 0.8, smile: 0.7, frown: -0.6, brow: 0.4, blush: 0.5 }),
  ),
  wakes: whole(() => wakes()),
  startled: piece([60, 160, 690, 540], () =>
    wakes(
      { open: 1.2, brow: 0.9, smile: 0, gape: 0.3, wide: 0.6 },
      { blush: 1, frown: -0.6, gaze: [0.5, 0] },
    ),
  ),
});
