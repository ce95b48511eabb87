import type { Ending } from '../../Ending';
import { DialogView32 } from './DialogView32';

export const ending: Ending = {
  scenes: { 32: DialogView32 },
  entries: { 1500: 32 },
};
