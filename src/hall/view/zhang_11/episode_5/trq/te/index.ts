import type { Episode } from '#game/common/chapter/BaseEpisodeContext';
import { DialogView37 } from './DialogView37';
import { DialogView38 } from './DialogView38';
import { DialogView39 } from './DialogView39';

export const ending: Episode['entries'] = { 1700: DialogView37, 1780: DialogView38, 1790: DialogView39 };
