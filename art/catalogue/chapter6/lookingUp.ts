/** Home from the arena: she has turned off the light, and yet there is some. */
import { glow } from '#art/kit/light';
import { inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { nightSky, stars } from '#art/kit/outdoors/sky';
import { person } from '#art/kit/people/person';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const frame = '#5a5a92';

/** 300 wide and 400 high, its sill on 0, 0. */
const dormWindow = (inside = '', isOpen = false): Drawing =>
  stack(
    `<path d="M-150 -400H150V0H-150z" fill="#12122e" ${pen(7)}/>`,
    isOpen
      ? '<path d="M-146 -396H-70Q-100 -200 -118 -4H-146z M146 -396H84Q96 -200 122 -4H146z" fill="#3c3c70"/>'
      : '<path d="M-146 -396H-10V-4H-146z M10 -396H146V-4H10z" fill="#2c2c5a"/><path d="M-110 -396V-4M-60 -396V-4M60 -396V-4M110 -396V-4" stroke="#1e1e46" stroke-width="9"/><path d="M-146 -250L-60 -396H0L-146 -120z" fill="#8f9ce0" fill-opacity=".14"/>',
    `<path d="M-150 -400H150V0H-150z" fill="none" stroke="${frame}" stroke-width="17"/>`,
    isOpen ? '' : `<path d="M0 -400V0" stroke="${frame}" stroke-width="13"/>`,
    inside,
    `<path d="M-172 -4H172V26H-172z" fill="#7a7ab4" ${pen(6)}/>`,
  );

const him = (): Drawing =>
  stack(
    glow(0, -170, 330, '#ff9a4a', 0.85),
    person('varen', {
      wearing: 'modern',
      stance: 'knees',
      furniture: false,
      at: [10, 0],
      height: 610,
      above: -14,
      look: { yaw: 10, pitch: -16 },
      mood: { smile: 0.3, open: 0.8, lean: 0 },
      light: { rim: '#ffd88a', air: '#b0402c', strength: 0.55 },
    }),
  );

const house = (somebody = ''): Drawing =>
  stack(
    nightSky(WIDTH, 400, '#4a3f8c'),
    stars(WIDTH, 200, 30, 4),
    at(0, 130, flood(WIDTH, 1494, '#3a3a72', '#1e1c44')),
    `<path d="M-10 118H760V160H-10z" fill="#56568e" ${pen(6)}/>`,
    [0, 1, 2]
      .map(floor =>
        stack(
          `<path d="M-10 ${790 + floor * 600}H760v22H-10z" fill="#4c4c84"/>`,
          [-1, 1].map(side => at(375 + side * 400, 700 + floor * 600, dormWindow())).join(''),
          floor ? at(375, 700 + floor * 600, dormWindow()) : '',
        ),
      )
      .join(''),
    at(375, 700, dormWindow(somebody, true)),
  );

export const lookingUp = inFolder('pack/chapter6/bg_2/window', {
  dark: whole(() => house()),
  him: piece([60, 190, 630, 620], () => house(him())),
});
