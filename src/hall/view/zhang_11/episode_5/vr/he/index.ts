import type { Ending } from '../../Ending';
import { DialogView5 } from './DialogView5';

export const ending: Ending = {
  scenes: { 5: DialogView5 },
  entries: { 300: 5 },
};
