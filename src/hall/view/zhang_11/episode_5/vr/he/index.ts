import type { Episode } from '#game/common/chapter/BaseEpisodeContext';
import { DialogView5 } from './DialogView5';
import { DialogView6 } from './DialogView6';
import { DialogView7 } from './DialogView7';
import { DialogView8 } from './DialogView8';

export const ending: Episode['entries'] = {
  300: DialogView5,
  330: DialogView6,
  340: DialogView7,
  390: DialogView8,
};
