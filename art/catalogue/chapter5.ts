/** Every picture that chapter 5 shows, in the order in which the reader meets them. */
import type { Catalogue } from '../picture';
import { confessionComic } from './chapter5/confession';

export const chapter5: Catalogue = { ...confessionComic };
