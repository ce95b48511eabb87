/** Halden's story: from upstairs everybody can see who stands there, because it says so on the back. */

import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { at, flood, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const october = { rim: '#ffe8c0', air: '#a8b4e0', strength: 0.18 };

/** It ends at his elbows. */
const jersey = (): Drawing =>
  at(
    375,
    850,
    stack(
      surface(
        path(
          '-130,-230 -60,-262 60,-262 130,-230 270,-170 330,60! 236,96! 210,0 214,330! -214,330! -210,0 -236,96! -330,60! -270,-170',
        ),
        dyed('#f4f8fc'),
        {
          depth: 30,
          more: '<path d="M-330 20L-230 62M330 20L230 62" stroke="#45b4e6" stroke-width="26"/><path d="M-214 280H214" stroke="#45b4e6" stroke-width="30"/>',
        },
      ),
      words('五月', 0, -40, 170, '#2f6fb0'),
    ),
    0.9,
  );

const seen = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#b8c4e4', '#e8c8a8'),
    distant(
      stack(
        '<path d="M-20 -20H770V420H-20z" fill="#5f7cc0"/><path d="M60 40H250V330H60z M300 40H490V330H300z M540 40H730V330H540z" fill="#a8d0ec"/><path d="M-20 420H770V1640H-20z" fill="#d8ccc8"/>',
        Array.from(
          { length: 14 },
          (_, i) =>
            `<ellipse cx="${(i * 137) % 750}" cy="${480 + ((i * 89) % 420)}" rx="24" ry="11" fill="${i % 2 ? '#f0a048' : '#e07840'}"/>`,
        ).join(''),
      ),
      4,
    ),
    glow(620, 140, 300, '#fff2d0', 0.6),
    closeUp('halden', { wearing: 'private', seen: 'back', at: [375, 350], head: 350, light: october }),
    jersey(),
  );

export const tallerToday = inFolder('pack/chapter11/bg_5/hd/jersey', {
  back: whole(seen),
});
