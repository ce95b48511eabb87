/** Teoric's route: he has left, and she stands on a roof and is angry with every aeroplane. */

import { sparkle } from '#art/kit/effects/marks';
import { HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { recording } from './machineFive';

const dusk = { rim: '#ffe0a0', air: '#ff8a6a', strength: 0.25 };

/** The town far below, the edge of the roof, and the shadow of the third one. */
const roof = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#6a3f88', '#8a4a80'),
    distant(
      stack(
        [0, 1, 2, 3]
          .map(
            i =>
              `<path d="M${i * 230 - 150} -20h150l70 190h-170z M${i * 250 - 240} 200h180l80 260h-210z" fill="${i % 2 ? '#a86a94' : '#8f5a94'}"/>`,
          )
          .join(''),
        '<path d="M-20 186L770 180M210 -20L330 560M-40 -20L60 560M450 -20L600 560" stroke="#ffc070" stroke-width="14" stroke-opacity=".8"/>',
        sparkle(750, 560, 40, ['#fff0c0', '#ff9a7a', '#ffe8b0'], 7, 12),
      ),
      5,
    ),
    '<path d="M-20 560L770 430V1700H-20z" fill="#d88a88"/><path d="M-20 548L770 418V500L-20 636z" fill="#ffc89c"/><path d="M-20 636L770 500V526L-20 664z" fill="#a85a78"/>',
    '<path d="M-20 960L770 800M-20 1300L770 1130M90 640L20 1624M640 540L740 1624" stroke="#b86c7c" stroke-width="5"/>',
    distant(
      at(
        686,
        640,
        '<path d="M-100 -6Q0 -18 96 0Q0 16 -100 10z M-20 0L-60 -92H-36L28 -2L-36 92H-60z M-90 0L-112 -34H-96L-72 0L-96 34H-112z" fill="#5a2c60" fill-opacity=".7"/>',
        0.8,
        -24,
      ),
      3,
    ),
  );

/** It is for the drawer. */
const key = (): Drawing =>
  stack(
    '<path d="M364 716Q392 786 430 822M508 706Q484 782 442 822" fill="none" stroke="#b8283c" stroke-width="8" stroke-linecap="round"/>',
    at(
      436,
      838,
      `<path d="M-8 20H8V112H-8z M8 76H32V92H8z M8 98H26V112H8z" fill="#e8f0fa" ${pen(6)}/><circle r="30" fill="#e8f0fa" ${pen(6)}/><circle r="12" fill="#c86a5a" ${pen(5)}/>`,
      0.66,
      6,
    ),
  );

/** Whoever is up there may see that she waves, and how she looks. */
const her = (waves: boolean): Drawing =>
  stack(
    closeUp('lira', {
      stance: waves ? 'greeting' : 'standing',
      facing: 'left',
      at: [480, 460],
      head: 410,
      look: { yaw: 10, pitch: 20, tilt: 6 },
      mood: {
        open: 0.95,
        smile: -0.7,
        lean: 0,
        frown: waves ? 0.2 : 0.8,
        brow: 0,
        blush: 0.9,
        tears: waves ? 1 : 0,
        gape: waves ? 0.1 : 0,
      },
      light: dusk,
    }),
    at(89, 32, key(), 0.93),
    at(330, 1330, recording(), 1, -7),
    closeHand('lira', { hold: 'take', wrist: [620, 1450], angle: -160, arm: 20, long: 220, light: dusk }),
  );

const angry = (waves: boolean) => () => stack(roof(), her(waves));

export const threePlanes = inFolder('pack/chapter11/bg_8/roof', {
  sulks: whole(angry(false)),
  waves: whole(angry(true)),
});
