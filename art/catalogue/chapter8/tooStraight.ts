/** Two who give themselves away: one of them stands too straight, the other one sits too straight. */
import { backdrop } from '#art/catalogue/album/story/backdrop';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { person, type Reaching } from '#art/kit/people/person';
import { at, flood, stack } from '#art/kit/shapes';
import type { Catalogue, Drawing } from '#art/picture';

/** He has eaten, he says. She has known him for as long as he can't lie. */
const stands = (): Drawing =>
  stack(
    backdrop('bureau', 'day', { x: 1500, zoom: 1.2 }),
    distant('<ellipse cx="400" cy="1530" rx="330" ry="34" fill="#2a3a4c" fill-opacity=".4"/>', 8),
    person('halden', {
      wearing: 'officer',
      stance: 'attention',
      look: { pitch: 6 },
      mood: { open: 0.95, gaze: [0, -0.9], brow: 0.5, smile: -0.2, lean: 0, blush: 0.7 },
      at: [490, 1530],
      height: 1250,
      light: 'day',
    }),
    person('quorin', {
      stance: 'holding',
      facing: 'right',
      look: { yaw: -44, pitch: 8 },
      eyes: 'ahead',
      at: [180, 1550],
      height: 1085,
      light: 'day',
    }),
  );

/** The best of the camp, at his desk. Nobody is meant to see that hand. */
const sits = (mood: Partial<Expression> = {}, wipes?: Reaching): Drawing =>
  stack(
    behind('campHall', 5, { time: 'day', at: [1250, 600], zoom: 1.12 }),
    at(0, 1000, flood(750, 624, '#d0a684', '#8f6454')),
    distant('<ellipse cx="420" cy="1030" rx="330" ry="26" fill="#3a2848" fill-opacity=".5"/>', 8),
    person('ivo', {
      stance: 'stiff',
      facing: 'right',
      mood: { open: 0.95, frown: 0.3, lean: 0, ...mood },
      reach: [wipes],
      at: [250, 1030],
      height: 1060,
      light: 'day',
    }),
  );

const CAUGHT: Partial<Expression> = { gaze: [0.9, 0.2], brow: 0.6, frown: -0.3, blush: 1 };

export const tooStraight: Catalogue = {
  ...inFolder('pack/chapter8/bg_1/straight', { stands: whole(stands) }),
  ...inFolder('pack/chapter8/bg_3/straight', {
    sits: whole(() => sits()),
    caught: piece([120, 190, 260, 220], () => sits(CAUGHT)),
    wipes: piece([120, 190, 570, 640], () => sits(CAUGHT, { to: [434, 706], hold: 'rest', angle: 12 })),
  }),
};
