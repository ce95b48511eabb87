/** What both scenes of the cake story share. */
import { folder } from '#game/common/kit/parts';
import { sideScene } from '#game/common/kit/sideStory';
import { SoundInfo12 } from '#game/common/soundinfo/SoundInfos';
import { StepInfo12 } from './StepInfo12';

export const chapter12 = sideScene(StepInfo12, SoundInfo12);

const pack = folder('pack/chapter12');
/** In her room, in the shop, and from one fork on. */
export const morning = folder(pack('morning'), '.png');
export const shop = folder(pack('shop'), '.png');
export const fork = folder(pack('fork'), '.png');
