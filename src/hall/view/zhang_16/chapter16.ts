/** What the scenes of the hot spring story share. */

import { folder } from '#game/common/kit/parts';
import { sideScene } from '#game/common/kit/sideStory';
import { SoundInfo16 } from '#game/common/soundinfo/SoundInfos';
import { StepInfo16 } from './StepInfo16';

export const chapter16 = sideScene(StepInfo16, SoundInfo16);

export const pack = folder('pack/chapter19');
