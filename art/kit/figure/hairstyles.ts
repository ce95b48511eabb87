/** All cuts by name. */
import { longHair } from './hair-long';
import { shortHair } from './hair-short';

export const hairstyles = { ...longHair, ...shortHair };
