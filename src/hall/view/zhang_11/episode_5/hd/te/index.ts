import type { Episode } from '#game/common/chapter/BaseEpisodeContext';
import { DialogView24 } from './DialogView24';
import { DialogView25 } from './DialogView25';
import { DialogView26 } from './DialogView26';
import { DialogView27 } from './DialogView27';

export const ending: Episode['entries'] = {
  1100: DialogView24,
  1120: DialogView25,
  1140: DialogView26,
  1180: DialogView27,
};
