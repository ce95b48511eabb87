/** Teoric's best ending: what nobody could see from the roof. */

import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { distant, inside } from '#art/kit/people/draw/paint';
import { closeUp, person } from '#art/kit/people/person';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { hurtHand } from './machineFive';

const cabin = { rim: '#ffc890', air: '#ff9a7a', strength: 0.24, left: true };
const PANE = 'M120 330Q120 120 380 120Q640 120 640 330V600Q640 810 380 810Q120 810 120 600z';

/** The town in the evening, and a roof on which somebody stands. */
const below = (): Drawing =>
  stack(
    at(0, 880, flood(WIDTH, HEIGHT - 880, '#e88a7c', '#5a3f8c')),
    distant(
      stack(
        Array.from({ length: 26 }, (_, i) => {
          const [x, y] = [((i * 173) % 800) - 40, 1130 + ((i * 97) % 480)];
          return `<path d="M${x} ${y}h${70 + ((i * 31) % 50)}v${50 + ((i * 17) % 40)}h-${70 + ((i * 31) % 50)}z" fill="${i % 2 ? '#7a5098' : '#94609c'}"/><path d="M${x + 14} ${y + 16}h14v12h-14z" fill="#ffd890"/>`;
        }).join(''),
        '<path d="M-20 1500L770 1240M180 1120L330 1640" stroke="#ffb870" stroke-width="9" stroke-opacity=".8"/>',
      ),
      2.5,
    ),
    `<path d="M250 1300L480 1270L530 1420L290 1460z" fill="#f0a89c" ${pen(5, '#6a3a78')}/><path d="M290 1460L530 1420V1500L290 1545z" fill="#8a5090"/>`,
    glow(386, 1330, 120, '#fff0b8', 0.8),
    person('lira', { stance: 'waving', at: [388, 1420], height: 150, light: 'dusk' }),
  );

const cloud = (x: number, y: number, size: number): Drawing =>
  at(
    x,
    y,
    '<path d="M-260 40Q-250 -20 -170 -16Q-130 -80 -50 -56Q10 -110 80 -54Q170 -70 190 -10Q260 -10 262 40z" fill="#ffd0bc"/>',
    size,
  );

const wall = (): Drawing =>
  stack(
    flood(WIDTH, 900, '#f6ecf0', '#c8a8c8'),
    '<path d="M-20 60H770M-20 870H770" stroke="#a88cb0" stroke-width="5" stroke-dasharray="2 26" stroke-linecap="round"/>',
    `<path d="${PANE}" fill="#fffaf6" stroke="#8c74a0" stroke-width="44"/><path d="${PANE}" fill="none" stroke="#fffaf6" stroke-width="26"/>`,
  );

/** He can't see her, either. */
const him = (): Drawing =>
  inside(
    PANE,
    stack(
      flood(WIDTH, 900, '#6a4a78', '#a8688c'),
      glow(560, 200, 260, '#ffe0a8', 0.8),
      closeUp('teoric', {
        wearing: 'club',
        at: [420, 400],
        head: 400,
        look: { yaw: 14, pitch: -14, tilt: -6 },
        mood: {
          open: 0.72,
          smile: 0.15,
          lean: 0,
          frown: -1,
          brow: 0.3,
          blush: 0.6,
          gape: 0.1,
          gaze: [-0.5, 1.4],
        },
        light: cabin,
        bottom: 840,
      }),
      hurtHand(226, 700, -104, cabin),
      '<path d="M150 420L330 130H400L150 560z M150 640L470 130H492L150 690z" fill="#fffaf0" fill-opacity=".16"/>',
    ),
  );

const both = (): Drawing =>
  stack(
    below(),
    wall(),
    him(),
    distant(stack(cloud(90, 910, 1), cloud(620, 930, 1.1), cloud(360, 960, 0.9)), 2),
  );

export const thirdPlane = inFolder('pack/chapter11/bg_5/trq/plane', {
  waves: whole(both),
});
