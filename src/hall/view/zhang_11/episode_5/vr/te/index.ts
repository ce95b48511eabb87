import type { Episode } from '#game/common/chapter/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { DialogView9 } from './DialogView9';
import { DialogView10 } from './DialogView10';
import { DialogView11 } from './DialogView11';
import { DialogView12 } from './DialogView12';
import { DialogView13 } from './DialogView13';

export const ending: Episode['entries'] = {
  500: DialogView9,
  530: DialogView10,
  540: DialogView11,
  550: { scene: DialogView9, by: wipe },
  580: DialogView12,
  600: { scene: DialogView13, zooms: true },
  620: { scene: DialogView9, by: wipe },
  640: { scene: DialogView13, by: wipe },
};
