/** The pictures that every chapter uses: title, menus, dialogue box, choices. */
import type { Catalogue } from '../picture';

export const common: Catalogue = {};
