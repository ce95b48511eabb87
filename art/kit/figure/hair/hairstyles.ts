/** All cuts by name. */
import { longHair } from './long';
import { shortHair } from './short';

export const hairstyles = { ...longHair, ...shortHair };
