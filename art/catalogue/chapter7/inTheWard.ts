/** Episode 2, the ward: what an X-ray says, and a wall that two friends look at. */
import { glow } from '#art/kit/light';
import { behind, inFolder, whole } from '#art/kit/moment';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const ward = (x: number): Drawing => behind('ward', 8, { time: 'dusk', rains: true, at: [x, 812] });

/** Where the joints are, along a finger. */
const joints = [
  [0, 0.4],
  [0.45, 0.68],
  [0.73, 0.86],
  [0.91, 1],
] as const;
const finger = (x: number, y: number, turn: number, long: number): Drawing =>
  at(
    x,
    y,
    joints
      .map(([from, to], i) => `<path d="M0 ${-from * long}V${-to * long}" stroke-width="${22 - i * 3}"/>`)
      .join(''),
    1,
    turn,
  );

/** The right hand, and the place that it is about. */
const bones = (): Drawing =>
  stack(
    '<g stroke="#dff4ff" stroke-linecap="round" fill="none">',
    finger(-44, 0, -16, 260),
    finger(-14, -8, -4, 300),
    finger(16, -6, 7, 280),
    finger(44, 4, 18, 220),
    finger(-64, 40, -52, 160),
    '<path d="M-40 40h14M-8 34h16M26 38h14M-26 64h14M8 66h16" stroke-width="26"/><path d="M-24 110V250" stroke-width="34"/><path d="M26 112V250" stroke-width="26"/></g>',
    '<ellipse cx="2" cy="62" rx="84" ry="48" fill="none" stroke="#ff6a5a" stroke-width="9" stroke-dasharray="20 13"/>',
  );

/** He has looked at it all night for a kinder word. */
const xray = (): Drawing =>
  stack(
    ward(1500),
    closeUp('halden', {
      wearing: 'white',
      at: [520, 360],
      head: 350,
      look: { yaw: 30, pitch: -8 },
      eyes: 'ahead',
      mood: { open: 0.7, frown: -0.7, smile: -0.3, lean: 0, brow: 0.1 },
      light: 'lamp',
    }),
    glow(200, 620, 330, '#9fe0ff', 0.6),
    at(
      205,
      610,
      '<path d="M-160 -280H150V300H-154z" fill="#12305a" stroke="#0c1a38" stroke-width="8"/>' +
        at(0, 50, bones(), 0.85),
      1,
      -4,
    ),
    closeHand('halden', {
      wearing: 'white',
      hold: 'pinch',
      wrist: [450, 870],
      angle: 200,
      arm: 30,
      long: 230,
      light: 'lamp',
    }),
  );

/** As if the next line were written there. */
const sameWall = (): Drawing => {
  const lost = { open: 0.9, gaze: [0.5, -0.6], smile: -0.1, lean: 0 } as const;
  return stack(
    ward(900),
    closeUp('halden', {
      wearing: 'white',
      at: [540, 350],
      head: 340,
      look: { yaw: -8, pitch: 3 },
      mood: lost,
      light: 'lamp',
    }),
    closeUp('teoric', {
      wearing: 'private',
      at: [210, 500],
      head: 340,
      look: { yaw: -12, pitch: 3 },
      mood: { ...lost, blush: 0.8 },
      light: 'lamp',
    }),
  );
};

export const inTheWard = inFolder('pack/chapter7/bg_2/ward', {
  xray: whole(xray),
  sameWall: whole(sameWall),
});
