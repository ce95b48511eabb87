/** Who plays in the finals, who shouts about it, and how a panel shows them. */
import { focusLines } from '#art/kit/effects/lines';
import type { Mood } from '#art/kit/people/head/moods';
import { closeUp, type PersonName } from '#art/kit/people/person';
import { scenery } from '#art/kit/places/place';
import { flood, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

export const hall = scenery('arena', 'night');
export const team = { wearing: 'team' } as const;
export const player = { wearing: 'finals' } as const;
export const light = 'stage';

/** Who sits on the stage, and in what. */
export const five: readonly [name: PersonName, wears: { wearing?: 'team' | 'finals' }][] = [
  ['fenno', {}],
  ['dorin', team],
  ['lira', player],
  ['ostan', {}],
  ['jory', {}],
];

export const kexa = (width: number, height: number, mood: Mood, head = 420): Drawing =>
  stack(
    flood(width, height, '#7a3fb8', '#ff8a6a', 20),
    focusLines(width, height, [width * 0.56, height * 0.5], '#ffe6b0', 0.8),
    closeUp('kexa', {
      mood,
      look: { yaw: 12, tilt: -6 },
      at: [width * 0.56, height * 0.5],
      head,
      bottom: height,
    }),
  );

export const lira = (
  width: number,
  height: number,
  mood: Mood,
  look: { yaw?: number; pitch?: number; tilt?: number },
  head: number,
  spot: readonly [number, number] = [width / 2, height * 0.54],
): Drawing =>
  closeUp('lira', { ...player, mood, look, eyes: 'ahead', at: spot, head, bottom: height, light: 'screen' });

export const blue = (
  width: number,
  height: number,
  spot: readonly [number, number],
  strength = 0.7,
): Drawing =>
  stack(flood(width, height, '#16205c', '#3f78c0', 20), focusLines(width, height, spot, '#8fd8ff', strength));
export const fire = (width: number, height: number, spot: readonly [number, number]): Drawing =>
  stack(flood(width, height, '#ff7a4a', '#ffd86a', 20), focusLines(width, height, spot, '#ffffff', 0.8));
