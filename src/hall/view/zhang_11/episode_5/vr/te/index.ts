import { wipe } from '#game/common/kit/Transition';
import type { Ending } from '../../Ending';
import { DialogView9 } from './DialogView9';
import { DialogView10 } from './DialogView10';
import { DialogView11 } from './DialogView11';
import { DialogView12 } from './DialogView12';
import { DialogView13 } from './DialogView13';

export const ending: Ending = {
  scenes: { 9: DialogView9, 10: DialogView10, 11: DialogView11, 12: DialogView12, 13: DialogView13 },
  entries: {
    500: 9,
    530: 10,
    540: 11,
    550: { scene: 9, by: wipe },
    580: 12,
    600: { scene: 13, zooms: true },
    620: { scene: 9, by: wipe },
    640: { scene: 13, by: wipe },
  },
};
