/** Episode 2, her parents' table: a third bowl, somebody who used to eat three, and somebody who sleeps through it all. */
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { closeUp, person } from '#art/kit/people/person';
import { at, flood, stack } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import { chopsticks, plate, rice, slices, soup } from '#art/kit/things/table';
import type { Drawing } from '#art/picture';

const atTable = (x: number, who: Drawing, ...on: Drawing[]): Drawing =>
  stack(
    behind('livingRoom', 7, { time: 'day', at: [x, 812] }),
    who,
    at(0, 800, flood(WIDTH, HEIGHT - 800, '#d89a5c', '#9a5c3c')),
    '<path d="M0 796H750v16H0z" fill="#f8d0a0"/>',
    ...on,
    at(375, 1340, soup(180, '#b8543a', ['#f0b060', '#8fc06a', '#d87a4a'], '#9fc4e8')),
    at(90, 1490, chopsticks(190), 1, -12),
  );

const empty = (): Drawing => soup(78, '#e8dcc8', ['#e8dcc8'], '#fffaf2');

/** Nobody has asked him who he is. */
const thirdBowl = (): Drawing =>
  atTable(
    1500,
    closeUp('varen', {
      wearing: 'modern',
      at: [385, 350],
      head: 350,
      look: { yaw: 8, pitch: -8 },
      reach: [undefined, { to: [610, 700], hold: 'chopsticks', angle: -110 }],
      mood: { open: 0.95, smile: 0.3, brow: 0.6, blush: 0.6, lean: 0 },
      light: 'room',
    }),
    at(385, 860, rice(180, '#f6d0a0')),
    at(380, 700, steam(170, 120, 0.5)),
    at(110, 930, empty()),
    at(114, 880, empty()),
  );

/** Here somebody remembers how much she eats. */
const eatsSlowly = (): Drawing =>
  atTable(
    1100,
    closeUp('mirela', {
      at: [380, 380],
      head: 370,
      look: { yaw: 10, pitch: -20, tilt: 5 },
      reach: [undefined, { to: [650, 690], hold: 'chopsticks', angle: -110 }],
      mood: { open: 0.35, gaze: [0, 0.8], smile: 0, frown: -1.1, lean: 0, tears: 1 },
      light: 'room',
    }),
    at(350, 880, rice(150, '#9fc4e8')),
    at(90, 900, plate(110, slices('#b8543a'))),
  );

/** He has driven a train all night. */
const asleep = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#6a6aa0', '#3a3a68'),
    '<path d="M120 0H640V420H120z" fill="#8a7ab0"/><path d="M376 0V420M200 0V420M290 0V420M470 0V420M560 0V420" stroke="#6a5a98" stroke-width="9"/>',
    glow(378, 200, 200, '#ffe6b0', 0.7, 1.2),
    person('father', { stance: 'asleep', at: [560, 850], height: 1500, light: 'night' }),
    at(270, 330, soundWord('呼——', 96, { tilt: -10 })),
  );

export const atHerParents = inFolder('pack/chapter7/bg_2/parents', {
  thirdBowl: whole(thirdBowl),
  eatsSlowly: whole(eatsSlowly),
  asleep: whole(asleep),
});
