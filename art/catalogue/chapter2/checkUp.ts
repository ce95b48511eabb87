/** A patient without a pulse worth mentioning, and an umbrella that has been looked after. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { redUmbrella } from './things';

/** Fifteen floors on foot, and he would like to have it in writing. */
const fever = (): Drawing =>
  stack(
    behind('corridor', 5, { time: 'day', at: [1353, 812], zoom: 1.3 }),
    `<g opacity=".6">${closeUp('varen', {
      wearing: 'modern',
      at: [300, 420],
      head: 390,
      look: { yaw: -18, pitch: 4, tilt: 4 },
      mood: { open: 1.05, brow: 0.6, smile: 0.3, lean: 0 },
      reach: [{ to: [200, 850], hold: 'offer', angle: -30 }],
      light: 'day',
    })}</g>`,
    closeHand('halden', {
      wearing: 'white',
      hold: 'grip',
      wrist: [690, 470],
      angle: 196,
      arm: 20,
      long: 190,
      light: 'day',
    }),
    at(
      520,
      400,
      stack(
        `<path d="M-70 -46H96Q120 -46 120 -20V40Q120 56 100 56H60L84 190H20L0 56H-70z" fill="#ffffff" ${pen()}/><path d="M-96 -30H-70V40H-96z" fill="#5a6a9c" ${pen(5)}/>`,
        `<rect x="-30" y="-30" width="130" height="66" rx="8" fill="#2a1a1c"/>`,
        words('41.0', 35, 22, 54, '#ff7a4a'),
      ),
    ),
  );

/** It has come back from the rain, and every rib is dry. */
const umbrella = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#e4f0e8', '#a8c8bc'),
    `<path d="M70 90H680V770H70z" fill="#bfe6f8" ${pen(12, '#ffffff')}/><path d="M375 90V770M70 400H680" stroke="#ffffff" stroke-width="18"/>`,
    glow(520, 260, 360, '#fff6c8', 0.9),
    `<path d="M20 770H730V820H20z" fill="#fffaf0" ${pen()}/>`,
    at(375, 790, redUmbrella(), 1.5),
    distant('<ellipse cx="380" cy="800" rx="300" ry="16" fill="#3a4a5c" fill-opacity=".4"/>', 6),
  );

export const checkUp = inFolder('pack/chapter2/bg_4', { fever: whole(fever), umbrella: whole(umbrella) });
