/** Episode 2: she has seen this hand before, and then these eyes. */
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

/**
 * Used for the strips, their clipping frame, the dimming and the cut in eyes, so that all of them
 * end at the same edge.
 */
const WIDTH = 750;

/** A strip across the screen, as in a comic. */
const strip = (y: number, height: number, ...on: Drawing[]): Drawing =>
  at(
    0,
    y,
    stack(
      `<svg width="${WIDTH}" height="${height}" viewBox="0 0 ${WIDTH} ${height}">${stack(flood(WIDTH, height, '#26346c', '#5a86c4'), ...on)}</svg>`,
      `<path d="M-20 0H770M-20 ${height}H770" stroke="#ffffff" stroke-width="12"/>`,
    ),
  );

const hand = (): Drawing =>
  strip(
    500,
    330,
    `<path d="M-20 210Q375 150 770 210V340H-20z" fill="#4a4468" ${pen(8)}/>`,
    closeHand('teoric', {
      wearing: 'club',
      hold: 'rest',
      wrist: [470, 130],
      angle: 166,
      arm: -24,
      long: 270,
    }),
  );

/**
 * A head of 860 is far taller than the strip of 270. The inner svg clips it, so only a band of the
 * face is left.
 */
const eyes = (): Drawing =>
  strip(
    190,
    270,
    closeUp('teoric', {
      wearing: 'club',
      at: [375, 90],
      head: 860,
      look: { yaw: 0, pitch: 0 },
      mood: { open: 0.9, smile: 0 },
      light: 'screen',
    }),
  );

const seen = (...strips: Drawing[]): Drawing =>
  stack(
    behind('trainingRoom', 8, { time: 'day', at: [375, 812] }),
    dim(WIDTH, 1624, 0.45, '#101440'),
    ...strips,
  );

/**
 * Eyes draws the hand again although its cut stops at 150 + 346 = 496: the white border of that
 * strip, 12 wide around 500, begins at 494 and so still shows.
 */
export const thirdTime = inFolder('pack/chapter5/bg_2/thirdTime', {
  hand: whole(() => seen(hand())),
  eyes: piece([0, 150, WIDTH, 346], () => seen(eyes(), hand())),
});
