/** What every scene, page and strip of chapter 4 shares. */
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { SoundInfo4 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo4 } from '#game/common/yuyin/YuYinInfos';
import { StepInfo4 } from './StepInfo4';

export const chapter4 = { steps: StepInfo4, sounds: SoundInfo4, cues: { caption: 16, click: 7 } };

export const strips4 = { sounds: SoundInfo4, voices: YuYinInfo4 };

export const { sound, voice, playSound } = cuesOf(SoundInfo4, YuYinInfo4);

export const pack1 = folder('pack/chapter4/bg_1');
export const pack2 = folder('pack/chapter4/bg_2');
export const pack3 = folder('pack/chapter4/bg_3');
