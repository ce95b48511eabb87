import { pack3 } from '../chapter4';

/** The pictures of the way home. */
export const pack = (picture: string): string => pack3(`man2/${picture}.png`);
