import type { Episode } from '#game/common/chapter/BaseEpisodeContext';
import { DialogView19 } from './DialogView19';
import { DialogView20 } from './DialogView20';
import { DialogView21 } from './DialogView21';
import { DialogView22 } from './DialogView22';
import { DialogView23 } from './DialogView23';

export const ending: Episode['entries'] = {
  900: DialogView19,
  920: DialogView20,
  940: DialogView21,
  970: DialogView22,
  1000: DialogView23,
};
