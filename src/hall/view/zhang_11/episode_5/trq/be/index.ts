import type { Episode } from '#game/common/chapter/BaseEpisodeContext';
import { wipe } from '#game/common/kit/Transition';
import { DialogView28 } from './DialogView28';
import { DialogView29 } from './DialogView29';
import { DialogView30 } from './DialogView30';
import { DialogView31 } from './DialogView31';

export const ending: Episode['entries'] = {
  1300: DialogView28,
  1310: DialogView29,
  1320: DialogView28,
  1340: DialogView30,
  1350: DialogView29,
  1390: { scene: DialogView30, by: wipe },
  1410: DialogView31,
};
