import type { Ending } from '../../Ending';
import { DialogView14 } from './DialogView14';

export const ending: Ending = {
  scenes: { 14: DialogView14 },
  entries: { 700: 14 },
};
