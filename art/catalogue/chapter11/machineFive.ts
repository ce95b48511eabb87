/** Teoric's route, the morning on which he leaves: the recording that would have proved her right lay in his drawer. */

import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { wrap } from '#art/kit/people/clothes/bandage';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Point } from '#art/kit/people/draw/points';
import type { Expression } from '#art/kit/people/head/expression';
import type { Light } from '#art/kit/people/light';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { type Drawing, picture } from '#art/picture';

const morning = { rim: '#fff0c8', air: '#7f9ce0', strength: 0.22 };

/** The training room before anybody else is there. */
const room = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#4a62a8', '#8a7cc0'),
    distant(
      stack(
        '<path d="M250 120H500V520H250z" fill="#ffe9b8"/><path d="M365 120H385V520H365z M250 300H500V316H250z" fill="#5a6cb0"/>',
        '<path d="M-20 600H770V760H-20z" fill="#33407c"/>',
        [20, 560]
          .map(
            x =>
              `<path d="M${x} 430h170v120h-170z" fill="#1c2450"/><path d="M${x + 10} 440h150v100h-150z" fill="#5f9ae0"/>`,
          )
          .join(''),
      ),
      7,
    ),
    glow(375, 320, 330, '#fff2c8', 0.7),
  );

const sleeve = (): Drawing =>
  surface(path('-170,-150! 170,-150! 170,150! -170,150!'), dyed('#eaf2ff'), { depth: 10 });

/** In his own hand, and its date is very small. */
export const recording = (): Drawing =>
  stack(
    sleeve(),
    `<circle cy="30" r="100" fill="#8fc8f0" ${pen(4)}/><circle cy="30" r="26" fill="#eaf2ff" ${pen(4)}/>`,
    '<path d="M-154 -138H154V-50H-154z" fill="#fffaf0"/>',
    words('五月，五号机', 0, -88, 48, '#2a3566'),
    '<path d="M78 -64h9M92 -64h9M106 -60v1M116 -64h9M130 -64h9" stroke="#2a3566" stroke-width="9" stroke-linecap="round"/>',
  );

/** Its other side: three times somebody has sent it back. */
const sentBack = (): Drawing => {
  const stamp = (x: number, y: number, turn: number): Drawing =>
    at(
      x,
      y,
      `<rect x="-88" y="-34" width="176" height="68" rx="8" fill="none" stroke="#d8304a" stroke-width="6"/>${words('退回：剪的', 0, 12, 34, '#d8304a')}`,
      1,
      turn,
    );
  return stack(sleeve(), stamp(-58, -88, -7), stamp(60, 4, 6), stamp(-40, 92, -3));
};

/** The drawer that nobody has ever seen open. */
const drawer = (): Drawing =>
  `<path d="M-20 1090H770V${HEIGHT}H-20z" fill="#6a7ab8" ${pen(6)}/><path d="M50 1150H700L740 ${HEIGHT}H10z" fill="#2a2f62" ${pen(6)}/>`;

const found = (): Drawing =>
  stack(
    at(330, 1330, recording(), 1.1, -5),
    closeHand('lira', { hold: 'take', wrist: [90, 1480], angle: -34, arm: 150, long: 220, light: morning }),
  );

/** The hand that nobody may use, pointing this way. */
export const hurtHand = (x: number, y: number, turn: number, light: Light = morning): Drawing => {
  const way = (turn * Math.PI) / 180;
  const elbow: Point = [x - Math.cos(way) * 200, y - Math.sin(way) * 200];
  return stack(
    closeHand('teoric', {
      wearing: 'club',
      hold: 'rest',
      wrist: [x, y],
      angle: turn,
      arm: turn + 176,
      long: 190,
      light,
    }),
    wrap([elbow, elbow, [x, y]], 270, -1),
  );
};

interface Faces {
  hers?: Partial<Expression>;
  his?: Partial<Expression>;
}
const down: Partial<Expression> = { gaze: [0, 0.9], open: 0.75 };

const two = ({ hers, his }: Faces = {}): Drawing =>
  stack(
    room(),
    closeUp('teoric', {
      wearing: 'club',
      at: [556, 376],
      head: 390,
      look: { yaw: 40, pitch: 2, tilt: -5 },
      eyes: 'ahead',
      mood: { smile: -0.15, lean: 0, frown: -0.8, brow: 0.2, blush: 0.4, ...down, ...his },
      light: morning,
    }),
    closeUp('lira', {
      at: [196, 470],
      head: 376,
      facing: 'right',
      look: { yaw: -38, pitch: 2, tilt: 5 },
      eyes: 'ahead',
      mood: { smile: 1, lean: 0, brow: 0.4, blush: 0.7, gape: 0.3, ...down, ...hers },
      light: morning,
    }),
    drawer(),
    found(),
  );

/** She has gone, and now he has the first word. */
const left = (): Drawing =>
  stack(
    room(),
    closeUp('teoric', {
      wearing: 'club',
      at: [440, 400],
      head: 440,
      look: { yaw: 30, pitch: 4, tilt: -4 },
      eyes: 'ahead',
      mood: { smile: -0.2, lean: 0, frown: -1, brow: 0.4, blush: 0.5, gape: 0.35, open: 1.05 },
      light: morning,
    }),
    hurtHand(196, 800, -108),
    drawer(),
  );

const hers = [30, 330, 340, 320] as const;
const his = [380, 230, 350, 330] as const;

export const machineFive = inFolder('pack/chapter11/bg_8/drawer', {
  opened: whole(() => two()),
  date: piece(hers, () => two({ hers: { smile: 0, gape: 0.1, brow: 0, frown: -0.3 } })),
  you: piece(hers, () =>
    two({ hers: { smile: -0.2, gape: 0.35, brow: 0.9, frown: -0.6, open: 1.2, gaze: [0, 0] } }),
  ),
  why: piece(hers, () =>
    two({ hers: { smile: -0.8, gape: 0.2, brow: -0.1, frown: 0.5, open: 1, gaze: [0, 0], tears: 1 } }),
  ),
  breath: piece(his, () => two({ his: { gape: 0.4, open: 1, gaze: [0, 0], frown: -1 } })),
  left: whole(left),
  sentBack: picture(560, 500, () => at(280, 250, sentBack(), 1.5, -4)),
});
