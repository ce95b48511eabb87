/** Every effect by the name of its file. */
import type { Effect } from '../kit/effect';
import { battleEffects } from './battle';
import { interfaceEffects } from './interface';
import { livingEffects } from './living';
import { placeEffects } from './places';
import { thingEffects } from './things';

export const effects: Record<string, Effect> = {
  ...interfaceEffects,
  ...battleEffects,
  ...livingEffects,
  ...thingEffects,
  ...placeEffects,
};
