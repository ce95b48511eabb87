/** Two years ago: what the panels of the memory have in common. */
import { scenery } from '#art/kit/places/place';

/** A picture of the memory. */
export const file = (name: string): string => `pack/chapter4/bg_3/man1/${name}.png`;
export const tessel = scenery('cafe', 'night');
/** What she wore when she was eighteen. */
export const eighteen = { wearing: 'dress' } as const;
export const warm = { light: 'lamp' } as const;
