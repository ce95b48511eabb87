import type { Ending } from '../../Ending';
import { DialogView19 } from './DialogView19';
import { DialogView20 } from './DialogView20';
import { DialogView21 } from './DialogView21';
import { DialogView22 } from './DialogView22';
import { DialogView23 } from './DialogView23';

export const ending: Ending = {
  scenes: { 19: DialogView19, 20: DialogView20, 21: DialogView21, 22: DialogView22, 23: DialogView23 },
  entries: { 900: 19, 920: 20, 940: 21, 970: 22, 1000: 23 },
};
