/** Every effect by the name of its file. */
import type { Effect } from '../kit/effect';
import { battleEffects } from './battle';
import { deviceEffects } from './devices';
import { interfaceEffects } from './interface';
import { livingEffects } from './living';
import { matterEffects } from './matter';
import { outsideEffects } from './outside';
import { placeEffects } from './places';
import { roomEffects } from './rooms';

export const effects: Record<string, Effect> = {
  ...interfaceEffects,
  ...battleEffects,
  ...livingEffects,
  ...roomEffects,
  ...deviceEffects,
  ...matterEffects,
  ...outsideEffects,
  ...placeEffects,
};
