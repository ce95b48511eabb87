/** The ice story: two feet that go to different places, a rail that runs, and a hand that stays. */
import { glow } from '#art/kit/light';
import { behind, inFolder, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { blurred } from '#art/kit/people/draw/paint';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import type { Couple } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { place } from '#art/kit/places/place';
import { at, flood, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { penguin } from '../album/keepsakes';

const ice = { rim: '#ffffff', air: '#a8d0ff', strength: 0.2 };
const rink = (): Drawing =>
  stack(
    behind('iceRink', 7, { height: 760, time: 'day', at: [1350, 600], zoom: 1.4 }),
    at(0, 600, flood(750, 1024, '#e4f4ff', '#a8cdec')),
    '<path d="M-20 800Q300 880 770 760M-20 1100Q420 980 770 1160M60 1430Q360 1280 770 1400" fill="none" stroke="#ffffff" stroke-width="8"/>',
  );

/** What stands round the ice: behind them, or nearest to us. */
const rail = (y: number): Drawing =>
  `<path d="M-20 ${y}H770V${y + 250}H-20z" fill="#ffffff"/><path d="M-20 ${y}H770V${y + 36}H-20z" fill="#e8604f"/><path d="M-20 ${y + 216}H770V${y + 250}H-20z" fill="#c8dcf0"/>`;
const nearest = (): Drawing => `${rail(930)}<path d="M-20 1180H770V1640H-20z" fill="#e4eef8"/>`;

/** Each foot has an idea of its own; somebody has time to watch. */
const apart: Couple = {
  from: 10,
  his: {
    feels: 'surprised',
    act: {
      hips: '0,2.7,0',
      lean: [6, 4, 0],
      sway: [-6, 8, 4],
      look: [0, 0, 0],
      right: ['0.3,6.2,-2.6', 'open', '0,0.4,-1'],
      left: ['0.3,5.4,2.7', 'open', '0,-0.6,1'],
      feet: [
        ['0,0.3,-2.5', '0.4,0,-1'],
        ['0,0.3,2.5', '0.4,0,1'],
      ],
    },
  },
  hers: {
    at: '-1.4,0,3.2',
    heading: 60,
    feels: 'surprised',
    act: {
      hips: '0,4,0',
      lean: [0, 2, 4],
      right: ['0,3.4,-1', 'hanging'],
      left: ['0,3.4,1', 'hanging'],
      feet: [
        ['0,0.3,-0.3', '1,0,0'],
        ['0,0.3,0.3', '1,0,0'],
      ],
    },
  },
  order: 'hers his',
};

const slides = (): Drawing =>
  stack(
    rink(),
    '<ellipse cx="350" cy="846" rx="300" ry="22" fill="#5f86b8" fill-opacity=".4"/>',
    together(apart, {
      who: ['varen', 'littleSkater'],
      wearing: ['ice'],
      at: [336, 830],
      height: 720,
      light: ice,
    }),
    at(530, 764, penguin(), 0.9),
  );

/** The rail runs, too. There is a penguin on offer. */
const holdsOn = (): Drawing =>
  stack(
    rink(),
    at(
      70,
      170,
      stack(
        '<ellipse cx="480" cy="836" rx="220" ry="18" fill="#5f86b8" fill-opacity=".4"/>',
        '<path d="M-120 396H244V850H-120z" fill="#ffffff"/><path d="M244 396L262 420V842L244 850z" fill="#bcd4ec"/><path d="M-120 396H250V428H-120z" fill="#e8604f"/><path d="M-120 800H244V850H-120z" fill="#c8dcf0"/>',
        at(
          232,
          396,
          at(
            -232,
            -396,
            person('varen', {
              wearing: 'ice',
              stance: 'railing',
              furniture: false,
              look: { yaw: -10, tilt: 4 },
              mood: { open: 1.15, brow: 0.9, frown: -0.8, smile: -0.4, lean: 0, wide: 0.8 },
              at: [440, 840],
              height: 780,
              light: ice,
            }),
          ),
          1,
          -13,
        ),
        surface(path('288,214 326,198 374,202 390,222 376,246 322,252 286,240'), dyed('#f3ead8'), {
          depth: 10,
          folds: [[path('300,228 340,234 380,222'), 8]],
        }),
      ),
      0.78,
    ),
    person('littleSkater', {
      facing: 'right',
      mood: 'joking',
      look: { yaw: -40, pitch: 14 },
      eyes: 'ahead',
      at: [130, 880],
      height: 400,
      light: ice,
    }),
    at(250, 886, penguin(), 1.2),
  );

/** “别看脚，看我。” */
const led = (): Drawing =>
  stack(
    rink(),
    glow(375, 420, 400, '#ffffff', 0.6),
    closeUp('varen', {
      wearing: 'ice',
      at: [520, 330],
      head: 390,
      look: { yaw: 36, pitch: -8, tilt: 8 },
      eyes: 'ahead',
      mood: { open: 0.95, brow: 0.4, frown: -0.5, smile: 0.2, lean: 0, blush: 0.6 },
      light: ice,
      bottom: 1000,
    }),
    closeUp('lira', {
      at: [220, 470],
      head: 380,
      look: { yaw: -40, pitch: 10, tilt: -4 },
      eyes: 'ahead',
      mood: { open: 0.9, smile: 0.8, lean: 0, blush: 0.7, brow: 0.4 },
      light: ice,
      bottom: 1000,
    }),
    closeHand('lira', { hold: 'offer', wrist: [250, 850], angle: -10, arm: 150, long: 200, light: ice }),
    closeHand('varen', {
      wearing: 'ice',
      hold: 'take',
      wrist: [560, 830],
      angle: 186,
      arm: 20,
      long: 220,
      light: ice,
    }),
    nearest(),
  );

/** The fourth step. */
const onTheIce = (): Drawing =>
  stack(
    rink(),
    '<ellipse cx="300" cy="856" rx="250" ry="24" fill="#5f86b8" fill-opacity=".4"/><ellipse cx="590" cy="690" rx="90" ry="10" fill="#5f86b8" fill-opacity=".4"/>',
    person('varen', {
      wearing: 'ice',
      stance: 'standing',
      facing: 'left',
      look: { yaw: 40, pitch: -6 },
      eyes: 'ahead',
      mood: 'smile',
      at: [590, 686],
      height: 470,
      light: ice,
    }),
    person('lira', {
      wearing: 'ice',
      stance: 'crossLegged',
      furniture: false,
      facing: 'right',
      mood: { open: 0.9, frown: 0.8, smile: -0.6, lean: 0, blush: 0.9 },
      at: [290, 860],
      height: 1060,
      light: ice,
    }),
  );

/** Nobody is thinking of anything. */
const bump = (): Drawing =>
  stack(
    rink(),
    rail(600),
    closeUp('varen', {
      wearing: 'ice',
      at: [440, 330],
      head: 390,
      look: { yaw: -34, pitch: 10, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 0.9, brow: 0.4, smile: 0.2, lean: 0, blush: 0.9 },
      light: ice,
      bottom: 1000,
    }),
    closeUp('lira', {
      at: [180, 490],
      head: 370,
      look: { yaw: 34, pitch: 10, tilt: -4 },
      eyes: 'ahead',
      mood: { open: 0.9, brow: 0.5, smile: 0.2, lean: 0, blush: 1 },
      light: ice,
      bottom: 1000,
    }),
    closeHand('lira', { hold: 'relaxed', wrist: [270, 820], angle: -10, arm: 150, long: 200, light: ice }),
    closeHand('varen', {
      wearing: 'ice',
      hold: 'take',
      wrist: [560, 800],
      angle: 186,
      arm: 20,
      long: 220,
      light: ice,
    }),
    nearest(),
  );

/** Whatever they have written into the ice goes. */
const newIce = (): Drawing =>
  stack(
    place('emptyIceRink', { width: 750, height: 860, time: 'day', at: [1900, 1010], zoom: 1 }),
    at(0, 850, flood(750, 774, '#f4f7fb', '#c4d4e8')),
    '<path d="M-20 1190H770V1240H-20z" fill="#e8604f"/>',
  );

/** In the ice they have already done it. */
const reflected = (): Drawing =>
  stack(
    flood(750, 1624, '#f0f9ff', '#9cc4e8'),
    `<g opacity=".62" transform="translate(0 965) scale(1 -1)">${blurred(
      together('handInHand', {
        who: ['varen', 'lira'],
        wearing: ['ice', 'ice'],
        at: [290, 900],
        height: 780,
        light: ice,
      }),
      1.5,
    )}</g>`,
    '<path d="M60 200L330 90M480 330L700 250M40 640L260 560M420 820L720 700" stroke="#ffffff" stroke-width="12" stroke-linecap="round" stroke-opacity=".8"/>',
  );

export const onFirstSteps = inFolder('pack/chapter13/steps', {
  slides: whole(slides),
  rail: whole(holdsOn),
  led: whole(led),
  sat: whole(onTheIce),
  bump: whole(bump),
  newIce: whole(newIce),
  reflected: whole(reflected),
});
