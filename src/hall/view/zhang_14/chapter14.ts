/** What both scenes of the blackout story share. */
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { sideScene } from '#game/common/kit/sideStory';
import { SoundInfo14 } from '#game/common/soundinfo/SoundInfos';
import { StepInfo14 } from './StepInfo14';

export const chapter14 = sideScene(StepInfo14, SoundInfo14);

export const { playSound } = cuesOf(SoundInfo14);
export const pack = folder('pack/chapter15');
/** What she sees from her sofa. */
export const night = folder(pack('night'), '.png');
/** Between the houses. */
export const yard = folder(pack('yard'), '.png');
