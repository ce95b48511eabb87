import type { Episode } from '#game/common/chapter/BaseEpisodeContext';
import { DialogView14 } from './DialogView14';
import { DialogView15 } from './DialogView15';
import { DialogView16 } from './DialogView16';
import { DialogView17 } from './DialogView17';
import { DialogView18 } from './DialogView18';

export const ending: Episode['entries'] = {
  700: DialogView14,
  730: DialogView15,
  740: DialogView16,
  770: DialogView17,
  810: DialogView18,
};
