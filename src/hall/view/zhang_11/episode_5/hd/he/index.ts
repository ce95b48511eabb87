import type { Ending } from '../../Ending';
import { DialogView19 } from './DialogView19';

export const ending: Ending = {
  scenes: { 19: DialogView19 },
  entries: { 900: 19 },
};
