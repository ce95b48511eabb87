/** Episode 1: three words on his whiteboard, and three more. */
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { closeUp } from '#art/kit/people/person';
import { at, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const board = (name: Drawing): Drawing =>
  stack(
    behind('trainingRoom', 8, { time: 'night', at: [900, 760], zoom: 1.4 }),
    at(
      30,
      170,
      `<path d="M0 0H690V640H0z" fill="#c8d4f0" ${pen(14, '#2a3058')}/><path d="M20 20H420L160 620H20z" fill="#e4ecfc"/>${words('找到她', 300, 200, 150, '#1a1e44')}${name}`,
      1,
      -2,
    ),
    closeUp('teoric', {
      wearing: 'club',
      from: 165,
      at: [590, 720],
      head: 330,
      reach: [{ to: [270, 780], hold: 'pen', angle: -80 }],
      light: 'screen',
    }),
  );

export const onTheBoard = inFolder('pack/chapter4/bg_1/board', {
  lookedFor: whole(() => board('')),
  passingBy: piece([40, 430, 420, 220], () => board(words('路过的', 210, 400, 120, '#c8403a'))),
});
