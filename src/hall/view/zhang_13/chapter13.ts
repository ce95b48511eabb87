/** What the scenes of the yacht story share. */
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { sideScene } from '#game/common/kit/sideStory';
import { SoundInfo13 } from '#game/common/soundinfo/SoundInfos';
import { StepInfo13 } from './StepInfo13';

export const chapter13 = sideScene(StepInfo13, SoundInfo13);

export const { sound } = cuesOf(SoundInfo13);
export const pack = folder('pack/chapter18');
/** He lies, and sleeps at last. */
export const rest = folder(pack('rest'), '.png');
/** What one coat is good for, and what comes before. */
export const coat = folder(pack('coat'), '.png');
