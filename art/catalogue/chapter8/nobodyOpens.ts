/** Episodes 2 and 3: she knocks on the glass as he does, and on the other side there is only a lamp. */
import { glow } from '#art/kit/light';
import { behind, inFolder, whole } from '#art/kit/moment';
import { closeHand } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { type Drawing, through } from '#art/picture';

const telephone = (): Drawing =>
  stack(
    `<path d="M-200 -330Q-200 -370 -160 -370H160Q200 -370 200 -330V330Q200 370 160 370H-160Q-200 370 -200 330z" fill="#1c1834" ${pen(8)}/>`,
    at(
      -176,
      -336,
      through(
        352,
        672,
        stack(
          place('gameCity', { width: 352, height: 672, time: 'night', at: [1353, 900], zoom: 0.9 }),
          dim(352, 672, 0.3, '#0c1440'),
        ),
        fill => `<rect width="352" height="672" fill="${fill}"/>`,
      ),
    ),
    '<path d="M-60 110q-26 -30 -60 -22M-10 96q4 -40 -14 -66M50 120q34 -20 62 -6" fill="none" stroke="#dfe8ff" stroke-width="8" stroke-linecap="round"/>',
  );

const knocks = (around: Drawing, light: 'night' | 'day'): Drawing => {
  const holds = {
    left: true,
    hold: 'pinch',
    wrist: [70, 766],
    angle: -54,
    arm: 124,
    long: 260,
    light,
  } as const;
  return stack(
    around,
    glow(350, 480, 480, '#8fa8ff', 0.5),
    closeHand('lira', holds),
    at(350, 480, telephone(), 1, -5),
    closeHand('lira', { ...holds, part: 'thumb' }),
    closeHand('lira', { hold: 'point', wrist: [520, 830], angle: -122, arm: 54, long: 270, light }),
  );
};

export const nobodyOpens = inFolder('pack/chapter8/bg_2/nobodyOpens', {
  night: whole(() => knocks(flood(750, 1624, '#343a78', '#1c1c4a'), 'night')),
  day: whole(() => knocks(behind('campGround', 7, { time: 'day', at: [900, 812] }), 'day')),
});
