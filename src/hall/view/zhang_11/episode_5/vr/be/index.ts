import type { Episode } from '#game/common/chapter/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { DialogView1 } from './DialogView1';
import { DialogView2 } from './DialogView2';
import { DialogView3 } from './DialogView3';
import { DialogView4 } from './DialogView4';

export const ending: Episode['entries'] = {
  100: DialogView1,
  120: DialogView2,
  160: DialogView3,
  200: { scene: DialogView2, by: wipe },
  220: DialogView4,
};
