import type { Ending } from '../../Ending';
import { DialogView5 } from './DialogView5';
import { DialogView6 } from './DialogView6';
import { DialogView7 } from './DialogView7';
import { DialogView8 } from './DialogView8';

export const ending: Ending = {
  scenes: { 5: DialogView5, 6: DialogView6, 7: DialogView7, 8: DialogView8 },
  entries: { 300: 5, 330: 6, 340: 7, 390: 8 },
};
