/** What the scenes of the archery story share. */

import { folder } from '#game/common/kit/parts';
import { sideScene } from '#game/common/kit/sideStory';
import { SoundInfo19 } from '#game/common/soundinfo/SoundInfos';
import { StepInfo19 } from './StepInfo19';

export const chapter19 = sideScene(StepInfo19, SoundInfo19);

export const pack = folder('pack/chapter20');
export const hall = folder(pack('hall'), '.png');
