/** What the scenes of the fair story share. */
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { sideScene } from '#game/common/kit/sideStory';
import { SoundInfo18, SoundInfo20 } from '#game/common/soundinfo/SoundInfos';
import { StepInfo20 } from './StepInfo20';

export const chapter20 = sideScene(StepInfo20, SoundInfo20);

export const { sound } = cuesOf(SoundInfo20);
export const pack = folder('pack/chapter17');
export const fair = folder(pack('fair'), '.png');
export const ghosts = folder(pack('ghosts'), '.png');
/** The tone of a message stands only in the list of an earlier story. */
export const messageTone = SoundInfo18.getUrlByIndex(8);
