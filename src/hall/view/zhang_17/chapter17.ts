/** What the scene of the swimming story stands on, and where its pictures lie. */
import { folder } from '#game/common/kit/parts';
import { sideScene } from '#game/common/kit/sideStory';
import { SoundInfo17 } from '#game/common/soundinfo/SoundInfos';
import { StepInfo17 } from './StepInfo17';

export const chapter17 = sideScene(StepInfo17, SoundInfo17);

export const pack = folder('pack/chapter16');
export const pool = folder('pack/chapter16/pool');
