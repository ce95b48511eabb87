import { pack3 } from '../chapter4';

/** The pictures of two years ago. */
export const pack = (picture: string): string => pack3(`man1/${picture}.png`);
