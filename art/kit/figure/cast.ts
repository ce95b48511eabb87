/** Everybody who can be drawn, by name. */
import { guests } from './guests';
import { leads } from './leads';
import type { Look } from './look';
import { supporting } from './supporting';

export const cast = { ...leads, ...supporting, ...guests } satisfies Record<string, Look>;

export type PersonName = keyof typeof cast;
