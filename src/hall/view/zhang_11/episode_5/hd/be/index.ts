import type { Ending } from '../../Ending';
import { DialogView14 } from './DialogView14';
import { DialogView15 } from './DialogView15';
import { DialogView16 } from './DialogView16';
import { DialogView17 } from './DialogView17';
import { DialogView18 } from './DialogView18';

export const ending: Ending = {
  scenes: { 14: DialogView14, 15: DialogView15, 16: DialogView16, 17: DialogView17, 18: DialogView18 },
  entries: { 700: 14, 730: 15, 740: 16, 770: 17, 810: 18 },
};
