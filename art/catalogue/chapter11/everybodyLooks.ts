/** Teoric's sad ending: he says that he will go, and waits for one of them to say something. */
import { behind, HEIGHT, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeUp } from '#art/kit/people/person';
import { at, dim, stack } from '#art/kit/shapes';
import { keyboard } from '#art/kit/things/desk';
import type { Catalogue, Drawing } from '#art/picture';

const mates = [
  ['fenno', 262, 230, -3],
  ['jory', 440, 226, 4],
  ['bram', 100, 350, -6],
  ['ostan', 588, 360, 8],
] as const;

/** They have followed his eyes. */
const atHer = (): Drawing =>
  stack(
    behind('newTrainingRoom', 6, { time: 'day', at: [1400, 700], zoom: 1.2 }),
    mates
      .map(([who, x, y, yaw]) =>
        closeUp(who, {
          at: [x, y],
          head: 225,
          look: { yaw, pitch: 0 },
          mood: { open: 1.15, smile: 0, lean: 0, brow: 0.6, frown: -0.5 },
          light: 'room',
          bottom: HEIGHT,
        }),
      )
      .join(''),
    dim(WIDTH, HEIGHT, 0.16, '#1c2458'),
    closeUp('teoric', {
      wearing: 'club',
      at: [340, 570],
      head: 330,
      look: { yaw: 3, pitch: 0, tilt: -3 },
      mood: { open: 0.95, smile: 0.1, lean: 0, frown: -0.8, brow: 0.3, blush: 0.4 },
      light: 'room',
    }),
    surface(path(`-20,940! 770,940! 770,${HEIGHT + 60}! -20,${HEIGHT + 60}!`), dyed('#4f5896'), {
      depth: 14,
    }),
    at(375, 1290, keyboard(250, 220, 150, false)),
  );

export const everybodyLooks: Catalogue = { 'pack/chapter11/bg_5/trq/looks.png': whole(atHer) };
