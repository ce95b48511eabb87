/** What every scene, page and strip of chapter 3 shares. */
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { SoundInfo3 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo3 } from '#game/common/yuyin/YuYinInfos';
import { StepInfo3 } from './StepInfo3';

export const chapter3 = { steps: StepInfo3, sounds: SoundInfo3, cues: { caption: 45, click: 39 } };

export const strips3 = { sounds: SoundInfo3, voices: YuYinInfo3, overlap: 0, isBright: true } as const;

export const { sound, playSound, playMusic } = cuesOf(SoundInfo3);

export const pack1 = folder('pack/chapter3/bg_1');
export const pack2 = folder('pack/chapter3/bg_2');
