import type { Ending } from '../../Ending';
import { DialogView1 } from './DialogView1';

export const ending: Ending = {
  scenes: { 1: DialogView1 },
  entries: { 100: 1 },
};
