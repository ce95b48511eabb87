/** What both scenes of the ice story share. */
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { sideScene } from '#game/common/kit/sideStory';
import { SoundInfo15 } from '#game/common/soundinfo/SoundInfos';
import { StepInfo15 } from './StepInfo15';

export const chapter15 = sideScene(StepInfo15, SoundInfo15);

export const { sound } = cuesOf(SoundInfo15);
export const pack = folder('pack/chapter13');
/** How one learns to skate. */
export const steps = folder(pack('steps'), '.png');
