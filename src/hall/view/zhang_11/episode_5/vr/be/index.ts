import { wipe } from '#game/common/kit/Transition';
import type { Ending } from '../../Ending';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';

export const ending: Ending = {
  scenes: { 1: DialogView1, 2: DialogView2, 3: DialogView3, 4: DialogView4 },
  entries: { 100: 1, 120: 2, 160: 3, 200: { scene: 2, by: wipe }, 220: 4 },
};
