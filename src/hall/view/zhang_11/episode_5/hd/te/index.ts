import type { Ending } from '../../Ending';
import { DialogView24 } from './DialogView24';
import { DialogView25 } from './DialogView25';
import { DialogView26 } from './DialogView26';
import { DialogView27 } from './DialogView27';

export const ending: Ending = {
  scenes: { 24: DialogView24, 25: DialogView25, 26: DialogView26, 27: DialogView27 },
  entries: { 1100: 24, 1120: 25, 1140: 26, 1180: 27 },
};
