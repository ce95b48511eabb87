import { wipe } from '#game/common/kit/Transition';
import type { Ending } from '../../Ending';
import { DialogView28 } from './DialogView28';
import { DialogView29 } from './DialogView29';
import { DialogView30 } from './DialogView30';
import { DialogView31 } from './DialogView31';

export const ending: Ending = {
  scenes: { 28: DialogView28, 29: DialogView29, 30: DialogView30, 31: DialogView31 },
  entries: {
    1300: 28,
    1310: 29,
    1320: 28,
    1340: 30,
    1350: 29,
    1390: { scene: 30, by: wipe },
    1410: 31,
  },
};
