/** Things that people give each other, and what a hero makes of a word: a chair, and a hot pot in the family. */
import { flame } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { behind, inFolder, whole } from '#art/kit/moment';
import { closeUp } from '#art/kit/people/person';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { chairBack } from '#art/kit/things/desk';
import { soup } from '#art/kit/things/table';
import { type Drawing, through } from '#art/picture';

/** He gives her more than a seat, and says less. */
const herChair = (): Drawing =>
  stack(
    behind('cafe', 6, { time: 'day', rains: true, at: [1500, 780], zoom: 1.5 }),
    glow(480, 520, 420, '#ffd8a0', 0.5),
    closeUp('teoric', {
      wearing: 'unknown',
      at: [390, 325],
      head: 260,
      look: { yaw: -10, pitch: -4 },
      mood: { open: 0.75, lean: 0 },
      reach: [
        { to: [280, 750], hold: 'rest', angle: 5 },
        { to: [508, 754], hold: 'rest', angle: 182 },
      ],
      held: at(390, 940, chairBack('#ff6a8a'), 1.3),
      light: 'room',
    }),
  );

/** Fire and pot: it sounds like a relative. */
const relative = (): Drawing =>
  stack(
    behind('bedroomAfterFire', 7, { time: 'night', rains: true, at: [1900, 780], zoom: 1.3 }),
    at(
      56,
      40,
      stack(
        through(
          560,
          600,
          stack(
            flood(560, 600, '#7a2a44', '#3a1430'),
            glow(290, 260, 320, '#ffb45a', 0.5),
            closeUp('varen', {
              wearing: 'game',
              at: [160, 230],
              head: 250,
              look: { yaw: -8, pitch: 4 },
              mood: { smile: 0.6, open: 0.8, lean: 0.2 },
              light: 'lamp',
              bottom: 640,
            }),
            at(395, 592, flame(140)),
            at(315, 592, flame(100)),
            at(475, 592, flame(100)),
            at(395, 490, soup(150, '#c4281f', ['#ff6a2c', '#7a1418', '#ffb04a', '#e8382c'], '#d8a04c')),
          ),
          fill =>
            `<path transform="translate(95 190)" d="M0 0H560V600H0z" fill="${fill}" ${pen(34, '#8a5a20')}/><path d="M95 190H655V790H95z" fill="none" stroke="#e8b85a" stroke-width="18"/>`,
        ),
        `<path d="M255 786H495V866H255z" fill="#f4d080" ${pen(6)}/>`,
        words('一家人', 375, 846, 54, '#5a2a1c'),
      ),
      // The plate, too, is above the words.
      0.83,
    ),
  );

export const asIfHeKnewThem = {
  ...inFolder('pack/big', { herChair: whole(herChair) }),
  ...inFolder('pack/bg_1_3', { relative: whole(relative) }),
};
