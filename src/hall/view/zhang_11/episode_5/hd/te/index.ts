import type { Ending } from '../../Ending';
import { DialogView24 } from './DialogView24';

export const ending: Ending = {
  scenes: { 24: DialogView24 },
  entries: { 1100: 24 },
};
