/** What the scene of the swimming story stands on. */
import { sideScene } from '#game/common/kit/sideStory';
import { SoundInfo17 } from '#game/common/soundinfo/SoundInfos';
import { StepInfo17 } from './StepInfo17';

export const chapter17 = sideScene(StepInfo17, SoundInfo17);
