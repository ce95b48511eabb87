/** Episode 1: through his shoulder she sees what he has kept. */
import { glow } from '#art/kit/light';
import { behind, inFolder, whole } from '#art/kit/moment';
import { closeUp } from '#art/kit/people/person';
import { at, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const book = (x: number, high: number, colour: string): Drawing =>
  `<path d="M${x} ${850 - high}h52V850h-52z" fill="${colour}" ${pen(6)}/><path d="M${x + 4} ${880 - high}h44" stroke="#ffe0a0" stroke-width="6"/>`;

/** Folded three times. */
const slip = (x: number, y: number, turn: number, text = ''): Drawing =>
  at(
    x,
    y,
    `<path d="M-84 -22H84V22H-84z" fill="#fffaf0" ${pen(6)}/><path d="M-28 -22V22M28 -22V22" stroke="#c8b8c8" stroke-width="5"/>${text && words(text, 0, 11, 30, '#c8382c')}`,
    1,
    turn,
  );

const receipts = (): Drawing =>
  stack(
    behind('bedroomAfterFire', 6, { time: 'night', at: [1900, 700], zoom: 1.5 }),
    `<path d="M-20 850H770V886H-20z" fill="#8a5648" ${pen(7)}/>`,
    book(30, 190, '#5a6ab0'),
    book(86, 220, '#b05a6a'),
    book(142, 170, '#4f8a78'),
    glow(510, 770, 190, '#ffe0a0', 0.8),
    slip(500, 822, -4),
    slip(508, 776, 0),
    slip(516, 730, 4, '5月7日'),
    `<g opacity=".5">${closeUp('varen', {
      wearing: 'modern',
      at: [340, 390],
      head: 360,
      look: { yaw: 20, pitch: -4, tilt: 4 },
      mood: { open: 0.75, smile: 0.8, lean: 0.2, brow: 0.2 },
      light: 'lamp',
    })}</g>`,
  );

export const keptSlips = inFolder('pack/chapter3/bg_1', { receipts: whole(receipts) });
