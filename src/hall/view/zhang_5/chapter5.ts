/** What every scene, page and strip of chapter 5 shares. */
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { SoundInfo5 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo5 } from '#game/common/yuyin/YuYinInfos';
import { StepInfo5 } from './StepInfo5';

export const chapter5 = { steps: StepInfo5, sounds: SoundInfo5, cues: { caption: 7, click: 9 } };

export const strips5 = { sounds: SoundInfo5, voices: YuYinInfo5 };

export const { sound, voice } = cuesOf(SoundInfo5, YuYinInfo5);

export const pack1 = folder('pack/chapter5/bg_1');
export const pack2 = folder('pack/chapter5/bg_2');
