/** What every scene, page and strip of chapter 7 shares. */
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { SoundInfo7 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo7 } from '#game/common/yuyin/YuYinInfos';
import { StepInfo7 } from './StepInfo7';

export const chapter7 = { steps: StepInfo7, sounds: SoundInfo7, cues: { caption: 7, click: 6 } };

export const strips7 = { sounds: SoundInfo7, voices: YuYinInfo7 };

export const { sound, voice, playSound } = cuesOf(SoundInfo7, YuYinInfo7);

export const pack1 = folder('pack/chapter7/bg_1');
export const pack2 = folder('pack/chapter7/bg_2');
