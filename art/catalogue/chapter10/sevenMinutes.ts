/** Episode 1: somebody stands at her left; he pales, and uses his seven minutes to stand behind her chair. */
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { distant, inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { dark } from '#art/kit/people/silhouette';
import { at, pen, stack } from '#art/kit/shapes';
import { chairBack, keyboard } from '#art/kit/things/desk';
import type { Drawing } from '#art/picture';

const evening = { rim: '#ffd8a0', air: '#7a4a8c', strength: 0.3 };

const his = { wearing: 'modern', hold: 'open', wrist: [236, 890], angle: -92, arm: 116, long: 350 } as const;

/** On Saturday, after the match: the lamps of the street shine through it. */
const pales = (): Drawing =>
  stack(
    behind('shoppingStreet', 5, { time: 'night', at: [1353, 812], zoom: 1.2 }),
    closeUp('varen', {
      wearing: 'modern',
      at: [470, 385],
      head: 350,
      reach: [{ to: [150, 1060], hold: 'fist', angle: -60 }],
      look: { yaw: 26, pitch: -12, tilt: 5 },
      mood: { open: 0.6, smile: 0, lean: 0, frown: -0.7, brow: 0.3, gaze: [-0.7, 0.5] },
      light: evening,
    }),
    `<g opacity=".4">${closeHand('varen', his)}</g>`,
    inside('M-20 894H770V1640H-20z', closeHand('varen', his)),
  );

/** Thirty people are in this room. While `light` lasts him, all of them see him. */
export const behindHer = (hers: Partial<Expression> = {}, light = 0.66, knocks: Drawing = ''): Drawing =>
  stack(
    behind('campHall', 7, { time: 'day', at: [1353, 812], zoom: 1.2 }),
    `<g opacity="${light}">${closeUp('varen', {
      wearing: 'modern',
      at: [500, 345],
      head: 300,
      look: { yaw: 20, pitch: -16, tilt: -6 },
      mood: { open: 0.6, smile: 0.2, lean: 0, frown: -0.3, brow: 0.2, gaze: [-0.5, 0.6] },
      light: 'day',
    })}</g>`,
    at(290, 760, chairBack('#6a4a8c'), 1.5),
    knocks,
    closeUp('lira', {
      at: [260, 520],
      head: 350,
      look: { yaw: -6, pitch: -14, tilt: 4 },
      mood: { open: 0.85, smile: 0.4, lean: 0, brow: 0.3, gaze: [0, 0.7], ...hers },
      light: 'screen',
    }),
    `<path d="M-20 1120H770V1640H-20z" fill="#fff0dc" ${pen(7)}/>`,
    at(270, 1200, keyboard(330, 300, 230, true)),
  );

/** It is only a window. */
const atHerLeft = (): Drawing =>
  stack(
    behind('campHall', 3, { time: 'day', at: [700, 812], zoom: 1.3 }),
    `<g opacity=".55">${distant(dark(person('student', { at: [190, 1240], height: 980, from: 20 }), '#fff6dc'), 5)}</g>`,
    closeUp('lira', {
      at: [500, 520],
      head: 390,
      look: { yaw: 50, pitch: 4 },
      eyes: 'ahead',
      mood: { open: 1, smile: 0, lean: 0, brow: 0.4, frown: -0.6, blush: 0.3 },
      light: 'day',
    }),
  );

export const sevenMinutes = inFolder('pack/chapter10/bg_1/minutes', {
  atHerLeft: whole(atHerLeft),
  pales: whole(pales),
  behindHer: whole(() => behindHer()),
  looksUp: piece([90, 330, 340, 360], () => behindHer({ gaze: [0.7, -0.5], open: 1, brow: 0.6 })),
});
