/** Teoric's route and endings. */
import type { Catalogue } from '#art/picture';

export const teoric: Catalogue = {};
