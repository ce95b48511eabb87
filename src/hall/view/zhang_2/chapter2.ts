/** What every scene, page and strip of chapter 2 shares. */
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { SoundInfo2 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo2 } from '#game/common/yuyin/YuYinInfos';
import { StepInfo2 } from './StepInfo2';

export const chapter2 = {
  steps: StepInfo2,
  sounds: SoundInfo2,
  cues: { caption: 11, click: 9 },
} as const;

export const strips2 = { sounds: SoundInfo2, voices: YuYinInfo2, popTime: 500, isBright: true } as const;

export const { sound, voice, playSound, playAmbience } = cuesOf(SoundInfo2, YuYinInfo2);

export const pack1 = folder('pack/chapter2/bg_1');
export const pack2 = folder('pack/chapter2/bg_2');
export const pack3 = folder('pack/chapter2/bg_3');
export const pack4 = folder('pack/chapter2/bg_4');
