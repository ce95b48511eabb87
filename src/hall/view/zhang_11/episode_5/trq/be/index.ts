import type { Ending } from '../../Ending';
import { DialogView28 } from './DialogView28';

export const ending: Ending = {
  scenes: { 28: DialogView28 },
  entries: { 1300: 28 },
};
