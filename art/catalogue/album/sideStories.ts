/** Picture cards 35 to 43: the year after, three days with each of them. */
import type { Moment } from '#art/kit/interface/picture-card';
import { haldenStories } from './sideStories/halden';
import { teoricStories } from './sideStories/teoric';
import { varenStories } from './sideStories/varen';

export const sideStories: Moment[] = [...varenStories, ...haldenStories, ...teoricStories];
