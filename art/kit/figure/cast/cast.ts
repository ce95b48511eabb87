/** Everybody who can be drawn, by name. */
import { club } from './club';
import { guests } from './guests';
import { leads } from './leads';
import type { Look } from './look';
import { town } from './town';

export const cast = { ...leads, ...club, ...town, ...guests } satisfies Record<string, Look>;

export type PersonName = keyof typeof cast;
