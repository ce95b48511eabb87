/** Episode 2, what Mirela does not say aloud: a door two years ago, and the second sweet. */
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, inside } from '#art/kit/people/draw/paint';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { dark } from '#art/kit/people/silhouette';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { lounge } from './scenes';

/** "The other one? Only somebody to practise with." */
const atTheDoor = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#2a2450', '#141638'),
    '<path d="M440 60H700V1624H440z" fill="#ffe6a8"/>',
    dark(person('bram', { stance: 'crossed', at: [610, 1010], height: 720 }), '#b8845a'),
    dark(person('staff', { stance: 'holding', at: [500, 1000], height: 680 }), '#8a5a4a'),
    `<path d="M640 40H760V1624H640z" fill="#4a3a68" ${pen(8)}/><circle cx="672" cy="800" r="17" fill="#ffd27a" ${pen(5)}/><path d="M400 20H446V1624H400z" fill="#3a2f58" ${pen(8)}/>`,
    glow(520, 560, 460, '#ffe0a0', 0.45),
    closeUp('mirela', {
      at: [235, 430],
      head: 380,
      look: { yaw: -58, pitch: -8, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 1.05, frown: -1.3, brow: 0.5, smile: -0.6, lean: 0, tears: 1 },
      light: { rim: '#ffe0a0', air: '#2c3a9c', strength: 0.4 },
    }),
  );

const sweet = (colour: string): Drawing =>
  stack(
    surface(path('-60,0 -120,-44! -108,0 -120,44!'), dyed(colour), { depth: 6 }),
    surface(path('60,0 120,-44! 108,0 120,44!'), dyed(colour), { depth: 6 }),
    surface(path('-64,0 -40,-44 0,-52 40,-44 64,0 40,44 0,52 -40,44'), dyed(colour), { depth: 12 }),
    '<path d="M-30 -36Q-10 0 -30 36M6 -48Q26 0 6 48" fill="none" stroke="#ffffff" stroke-width="9" stroke-opacity=".7"/>',
  );

/** There were always two in a bag. */
const secondSweet = (): Drawing =>
  stack(
    distant(lounge(), 7),
    closeUp('mirela', {
      at: [430, 310],
      head: 320,
      look: { yaw: -36, pitch: -4, tilt: 5 },
      eyes: 'ahead',
      mood: { open: 0.75, smile: 0, frown: -0.3, lean: 0, blush: 0.3 },
      light: 'day',
    }),
    at(0, 590, flood(WIDTH, HEIGHT - 590, '#fffaf2', '#d8c0b0')),
    `<path d="M-10 586H760v18H-10z" fill="#ffffff" ${pen(5)}/>`,
    at(
      400,
      1320,
      `<path d="M-150 -110L-120 -80L-96 -112L-70 -84L-40 -114L-10 -82L30 -112L60 -84L96 -110L124 -78L150 -104L166 110H-166z" fill="#ffcf6a" ${pen(6)}/><path d="M-158 60H160" ${pen(14, '#f0703a')}/>${words('两颗装', 0, 26, 76, '#c8403a')}`,
      1,
      -9,
    ),
    at(640, 740, sweet('#8fd0a0'), 0.8, 12),
    at(190, 710, sweet('#ff8fa0'), 0.95, -14),
    // it comes over the edge of the table
    inside(
      `M0 590H${WIDTH}V${HEIGHT}H0z`,
      closeHand('mirela', {
        hold: 'point',
        wrist: [420, 640],
        angle: 158,
        arm: -52,
        long: 190,
        light: 'day',
      }),
    ),
  );

export const theOtherOne = inFolder('pack/chapter7/bg_2/mirela', {
  atTheDoor: whole(atTheDoor),
  secondSweet: whole(secondSweet),
});
