/** What every scene, page and strip of chapter 6 shares. */
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { SoundInfo6 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo6 } from '#game/common/yuyin/YuYinInfos';
import { StepInfo6 } from './StepInfo6';

export const chapter6 = { steps: StepInfo6, sounds: SoundInfo6, cues: { caption: 22, click: 6 } };

export const strips6 = { sounds: SoundInfo6, voices: YuYinInfo6 };

export const { sound, voice, playSound } = cuesOf(SoundInfo6, YuYinInfo6);

export const pack1 = folder('pack/chapter6/bg_1');
export const pack2 = folder('pack/chapter6/bg_2');
export const pack3 = folder('pack/chapter6/bg_3');

/** The training room has not changed since chapter 5. */
export const trainingRoom = 'pack/chapter5/bg_1/screen6';
