/** The common episodes. */
import type { Catalogue } from '#art/picture';

export const common: Catalogue = {};
