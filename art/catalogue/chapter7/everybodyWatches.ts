/** Episode 2, the training room: a lunch that has been arriving for forty minutes, and somebody who is happy to lose. */
import { behind, inFolder, whole } from '#art/kit/moment';
import { closeUp } from '#art/kit/people/person';
import { shoulder } from '#art/kit/people/shots';
import { at, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const hall = (x: number): Drawing => behind('newTrainingRoom', 7, { time: 'day', at: [x, 812] });

const lunchbox = (): Drawing =>
  `<path d="M-130 -70H130V70Q0 92 -130 70z" fill="#e8583c" ${pen(7)}/><path d="M-140 -96H140V-60H-140z" fill="#ffb04a" ${pen(7)}/><path d="M-100 -30V50" ${pen(9, '#ffb09a')}/><path d="M-80 -96Q0 -190 80 -96" fill="none" ${pen(13)}/>`;

/** He measures how far it is from one chair to the other. */
const delivery = (): Drawing =>
  stack(
    hall(2300),
    closeUp('varen', {
      wearing: 'modern',
      at: [375, 330],
      head: 300,
      look: { yaw: 0, pitch: -6 },
      mood: { open: 0.62, frown: 0.8, brow: -0.4, smile: -0.3, lean: 0 },
      reach: [
        { to: [250, 770], hold: 'cup', angle: 10 },
        { to: [500, 770], hold: 'cup', angle: 170 },
      ],
      held: at(375, 750, lunchbox()),
      light: 'screen',
    }),
    shoulder('teoric', { wearing: 'club', at: [90, 1000], head: 460, soft: 4, light: 'screen' }),
    shoulder('lira', { at: [660, 1040], head: 430, soft: 4, light: 'screen' }),
  );

/** Two years ago he had not seen it. */
const witness = (): Drawing =>
  stack(
    hall(900),
    closeUp('jory', {
      at: [360, 450],
      head: 310,
      look: { yaw: 4, pitch: 4, tilt: -6 },
      reach: [undefined, { to: [610, 600], hold: 'fist', angle: -100 }],
      mood: { open: 0.6, squint: 0.7, smile: 1, gape: 0.9, teeth: 1, tears: 1, blush: 0.8, brow: 0.7 },
      light: 'screen',
    }),
  );

export const everybodyWatches = inFolder('pack/chapter7/bg_2/watched', {
  delivery: whole(delivery),
  witness: whole(witness),
});
