/** Picture cards 26 to 34: how it can end, with each of the three. */
import type { Moment } from '#art/kit/interface/picture-card';
import { haldenEndings } from './endings/halden';
import { teoricEndings } from './endings/teoric';
import { varenEndings } from './endings/varen';

export const endings: Moment[] = [...haldenEndings, ...varenEndings, ...teoricEndings];
