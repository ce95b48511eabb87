import type { Ending } from '../../Ending';
import { DialogView37 } from './DialogView37';

export const ending: Ending = {
  scenes: { 37: DialogView37 },
  entries: { 1700: 37 },
};
