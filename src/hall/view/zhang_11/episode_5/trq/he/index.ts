import type { Ending } from '../../Ending';
import { DialogView32 } from './DialogView32';
import { DialogView33 } from './DialogView33';
import { DialogView34 } from './DialogView34';
import { DialogView35 } from './DialogView35';
import { DialogView36 } from './DialogView36';

export const ending: Ending = {
  scenes: { 32: DialogView32, 33: DialogView33, 34: DialogView34, 35: DialogView35, 36: DialogView36 },
  entries: { 1500: 32, 1520: 33, 1540: 34, 1570: 33, 1610: 35, 1630: 36 },
};
