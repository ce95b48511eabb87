import type { Ending } from '../../Ending';
import { DialogView9 } from './DialogView9';

export const ending: Ending = {
  scenes: { 9: DialogView9 },
  entries: { 500: 9 },
};
