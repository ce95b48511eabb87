/** Teoric's route: he is back, and asks a chair first; and before that, a suitcase that sat beside him. */

import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const moonlight = { rim: '#a8c4ff', air: '#1c1c54', strength: 0.5, left: true };
const noon = { rim: '#fff0c8', air: '#a8b0e0', strength: 0.2 };

/** Somebody has wiped it every day. */
const chair = (): Drawing =>
  stack(
    surface(path('-40,1010! 420,1010 470,1060 480,1624! -40,1624!'), dyed('#3c3a70'), { depth: 26 }),
    surface(
      path('150,1250 190,1222 640,1218 690,1250 694,1300 650,1326 190,1330 150,1300'),
      dyed('#8a88c0'),
      {
        depth: 20,
        more: '<path d="M210 1240Q420 1228 630 1238" fill="none" stroke="#e8ecff" stroke-width="9" stroke-linecap="round" stroke-opacity=".8"/>',
      },
    ),
    surface(path('400,1324! 470,1324! 480,1624! 390,1624!'), dyed('#2c2a58'), { depth: 14 }),
  );

const inTheDark = (his: Partial<Expression> = {}): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#1a1a4c', '#0e0e30'),
    distant(
      '<path d="M60 120H300V480H60z" fill="#3c58a0"/><path d="M172 120H188V480H172z M60 292H300V306H60z" fill="#1a1a4c"/><path d="M470 560h220v130h-220z" fill="#12123a"/><path d="M664 672h10v8h-10z" fill="#6cf0b0"/><path d="M-20 720H770V1640H-20z" fill="#0c0c2c"/>',
      5,
    ),
    glow(170, 260, 300, '#a8c8ff', 0.45),
    closeUp('teoric', {
      wearing: 'private',
      at: [410, 400],
      head: 440,
      look: { yaw: 30, pitch: -14, tilt: -6 },
      eyes: 'ahead',
      mood: { open: 0.55, smile: 0.15, lean: 0, frown: -0.7, brow: 0.2, blush: 0.3, gaze: [0, 0.6], ...his },
      light: moonlight,
    }),
    chair(),
    closeHand('teoric', {
      wearing: 'private',
      hold: 'rest',
      wrist: [590, 1236],
      angle: 172,
      arm: -40,
      long: 230,
      light: moonlight,
    }),
  );

/** Her suitcase has three wheels left, and a belt. */
const passenger = (): Drawing =>
  stack(
    `<path d="M120 430V360Q120 330 150 330H250Q280 330 280 360V430" fill="none" ${pen(18, '#4a3a54')}/>`,
    surface(path('50,430! 350,430! 356,900! 44,900!'), dyed('#f0b040'), {
      depth: 24,
      more: '<path d="M110 460V880M200 460V880M290 460V880" stroke="#a86a20" stroke-width="9" stroke-opacity=".6"/>',
    }),
    `<path d="M20 420L70 400L372 800L340 840z" fill="#3a3a5c" ${pen(5)}/>`,
    `<path d="M20 790H380V840H20z" fill="#3a3a5c" ${pen(5)}/><path d="M318 770h58v86h-58z" fill="#d8384a" ${pen(5)}/>`,
  );

const WINDOW = 'M20 210Q20 150 80 150H670Q730 150 730 210V790H20z';

/** Where her suitcase sits: not there yet, beside him, or further in. */
type Seat = 'none' | 'beside' | 'inside';
const suitcase: Record<Seat, () => Drawing> = {
  none: () => '',
  beside: passenger,
  inside: () => at(-210, 0, passenger()),
};

const inTheCar = (seat: Seat = 'none', his: Partial<Expression> = {}): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#231d38', '#120e24'),
    `<path d="M-20 840H770" ${pen(8, '#4a4268')}/><path d="M560 900h130v34h-130z" fill="#6a6290" ${pen(5, '#0c0a1c')}/>`,
    inside(
      WINDOW,
      stack(
        flood(WIDTH, 900, '#6f7cb8', '#4a4478'),
        glow(620, 200, 260, '#fff0c8', 0.5),
        closeUp('teoric', {
          wearing: 'club',
          at: [seat === 'inside' ? 370 : 540, 440],
          head: 350,
          look: { yaw: seat === 'inside' ? -4 : 16, pitch: 0, tilt: -2 },
          mood: { open: 0.9, smile: 0, lean: 0, frown: -0.2, brow: 0.2, blush: 0.3, ...his },
          light: noon,
          bottom: 860,
        }),
        suitcase[seat](),
      ),
    ),
    `<path d="${WINDOW}" fill="none" ${pen(22, '#0c0a1c')}/>`,
    // three wheels, and one that she had to pick up
    '<path d="M-20 1180H770V1640H-20z" fill="#a8a4b8"/><path d="M-20 1170H770V1200H-20z" fill="#6c6884"/>',
    at(
      380,
      1330,
      `<ellipse cx="10" cy="66" rx="96" ry="18" fill="#5a5674" fill-opacity=".6"/><circle r="64" fill="#3a3658" ${pen(7)}/><circle r="26" fill="#c8c4dc" ${pen(6)}/><path d="M-10 -92H10V0H-10z" fill="#c8c4dc" ${pen(5)}/>`,
    ),
  );

export const armrest = inFolder('pack/chapter11/bg_8/chair', {
  asks: whole(() => inTheDark()),
  shut: piece([240, 280, 340, 340], () => inTheDark({ open: 0, smile: 0.35 })),
  window: whole(() => inTheCar()),
  belt: piece([10, 140, 400, 670], () => inTheCar('beside')),
  movesUp: piece([0, 130, WIDTH, 700], () => inTheCar('inside', { smile: 0.3, blush: 0.7 })),
});
