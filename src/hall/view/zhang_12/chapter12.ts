/** What both scenes of the cake story share. */
import { sideScene } from '#game/common/kit/sideStory';
import { SoundInfo12 } from '#game/common/soundinfo/SoundInfos';
import { StepInfo12 } from './StepInfo12';

export const chapter12 = sideScene(StepInfo12, SoundInfo12);
