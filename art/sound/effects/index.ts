/** Every effect by the name of its file. */
import type { Effect } from '../kit/effect.ts';
import { battleEffects } from './battle.ts';
import { interfaceEffects } from './interface.ts';
import { livingEffects } from './living.ts';
import { placeEffects } from './places.ts';
import { thingEffects } from './things.ts';

export const effects: Record<string, Effect> = {
  ...interfaceEffects,
  ...battleEffects,
  ...livingEffects,
  ...thingEffects,
  ...placeEffects,
};
