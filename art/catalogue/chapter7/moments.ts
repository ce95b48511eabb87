/** What everybody looks at while nobody speaks: a cake in its box, a pool at night, one candle. */
import { halfDinosaur } from '#art/catalogue/album/story/chapters5to8';
import { focusLines } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { splash } from '#art/kit/effects/weather';
import { glow } from '#art/kit/light';
import { behind, piece, whole } from '#art/kit/moment';
import { rain } from '#art/kit/outdoors/sky';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { inLight } from '#art/kit/places/inLight';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';
import { dinosaur } from './dinosaur';
import { cakeBox } from './underTheUmbrella';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter7/bg_2/${name}.png`;

// The flag stays clear of the player's buttons, also on a short screen.
const openBox = (half = false): Drawing =>
  stack(
    dim(750, HIGH, 0.55, '#1a1038'),
    glow(375, 620, 460, '#ffe6a0', 0.9),
    surface(path('96,300! 654,300! 630,800! 120,800!'), dyed('#ffc4d0'), { depth: 22 }),
    surface(path('130,336! 620,336! 604,800! 146,800!'), dyed('#ffe0e4'), { depth: 12 }),
    half ? inside('M0 0H750V880H0z', at(300, 976, dinosaur())) : at(300, 842, dinosaur()),
    surface(path('64,812! 686,812! 668,960! 82,960!'), dyed('#ffd0d8'), { depth: 14 }),
    '<path d="M68 846H682L678 880H72z" fill="#ff7f98"/>',
  );

/** He has had it behind his back. */
const gives = (his: Partial<Expression> = {}): Drawing =>
  stack(
    behind('bedroomAfterFire', 6, { time: 'night', rains: true, at: [1700, 812] }),
    closeUp('varen', {
      wearing: 'modern',
      at: [365, 370],
      head: 350,
      look: { yaw: 8, pitch: -6, tilt: -4 },
      mood: { open: 0.8, brow: 0.4, frown: -0.6, smile: 0.3, lean: 0, blush: 0.4, ...his },
      reach: [
        { to: [215, 900], hold: 'cup', angle: -50 },
        { to: [535, 900], hold: 'cup', angle: 230 },
      ],
      held: at(375, 700, cakeBox(), 0.9),
      light: 'room',
    }),
  );

/** Nobody sees the ground, and nobody sees her any more. */
const water = (): Drawing =>
  stack(
    flood(750, HIGH, '#1a2a6c', '#050a24'),
    focusLines(750, HIGH, [375, 640], '#2f4a9c', 0.7),
    closeHand('mirela', { hold: 'reach', wrist: [380, 700], angle: -84, long: 230, light: 'night' }),
    '<path d="M-20 800Q375 740 770 800V1624H-20z" fill="#0a1440"/>',
    [1.9, 1.4, 0.9]
      .map(
        size =>
          `<ellipse cx="375" cy="780" rx="${240 * size}" ry="${74 * size}" fill="none" stroke="#8fb8ff" stroke-width="9" stroke-opacity="${1.1 - size / 2.2}"/>`,
      )
      .join(''),
    splash(375, 780, 300, 5),
    '<path d="M150 780Q375 690 600 780Q560 860 375 866Q190 860 150 780z" fill="#16246a" fill-opacity=".8"/><path d="M210 776Q375 724 540 776" fill="none" stroke="#cfe0ff" stroke-width="9" stroke-linecap="round"/>',
    at(375, 350, soundWord('扑通！', 160, { fill: '#bfe0ff', rim: '#14205a' })),
    rain(750, HIGH, 130, 8, 80, 4),
  );

const onTheWall = (): Drawing =>
  stack(
    flood(750, HIGH, '#141a4c', '#2a3068'),
    glow(375, 560, 430, '#ffdf9e', 0.55),
    at(300, 812, dinosaur()),
    `<path d="M-20 812H770V900H-20z" fill="#8a90b8" ${pen(8)}/><path d="M0 900H750V${HIGH}H0z" fill="#5a608c"/><path d="M0 1080H750M0 1260H750M0 1440H750M200 900v180M520 900v180M90 1080v180M400 1080v180M660 1080v180" stroke="#3f4574" stroke-width="7"/>`,
    rain(750, HIGH, 190, 3, 90, 4),
  );

export const moments: Catalogue = {
  [file('cake')]: view(750, HIGH, () => openBox()),
  [file('half')]: view(750, HIGH, () => openBox(true)),
  [file('gives')]: whole(() => gives()),
  [file('looksAway')]: piece([180, 180, 400, 420], () => gives({ gaze: [0.9, 0.1], smile: 0, blush: 0.9 })),
  [file('water')]: view(750, HIGH, water),
  [file('wall')]: inLight([375, 560], onTheWall, '#6a6ab0'),
  [file('candle')]: picture(750, HIGH, () =>
    stack(
      glow(375, 510, 430, '#ffb45a', 0.7),
      surface(path(`-20,740! 770,740! 770,${HIGH + 20}! -20,${HIGH + 20}!`), dyed('#3e3052'), { depth: 8 }),
      '<path d="M-20 736H770V752H-20z" fill="#a07a80"/>',
      glow(375, 790, 400, '#ffb45a', 0.6, 0.3),
      at(375, 740, halfDinosaur(), 1.3),
    ),
  ),
};
