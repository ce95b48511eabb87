/** What the scenes of the game story share. */
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { sideScene } from '#game/common/kit/sideStory';
import { SoundInfo18 } from '#game/common/soundinfo/SoundInfos';
import { StepInfo18 } from './StepInfo18';

export const chapter18 = sideScene(StepInfo18, SoundInfo18);

export const { sound } = cuesOf(SoundInfo18);
export const pack = folder('pack/chapter14');
