import type { Ending } from '../../Ending';
import { DialogView37 } from './DialogView37';
import { DialogView38 } from './DialogView38';
import { DialogView39 } from './DialogView39';

export const ending: Ending = {
  scenes: { 37: DialogView37, 38: DialogView38, 39: DialogView39 },
  entries: { 1700: 37, 1780: 38, 1790: 39 },
};
