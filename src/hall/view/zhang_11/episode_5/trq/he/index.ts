import type { Episode } from '#game/common/chapter/BaseEpisodeContext';
import { DialogView32 } from './DialogView32';
import { DialogView33 } from './DialogView33';
import { DialogView34 } from './DialogView34';
import { DialogView35 } from './DialogView35';
import { DialogView36 } from './DialogView36';

export const ending: Episode['entries'] = {
  1500: DialogView32,
  1520: DialogView33,
  1540: DialogView34,
  1570: DialogView33,
  1610: DialogView35,
  1630: DialogView36,
};
