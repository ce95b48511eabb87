/** What every scene, page and strip of chapter 9 shares. */
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { SoundInfo9 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo9 } from '#game/common/yuyin/YuYinInfos';
import { StepInfo9 } from './StepInfo9';

export const chapter9 = { steps: StepInfo9, sounds: SoundInfo9, cues: { caption: 7, click: 6 } };

export const strips9 = { sounds: SoundInfo9, voices: YuYinInfo9 };

export const { sound, playSound } = cuesOf(SoundInfo9);

export const pack1 = folder('pack/chapter9/bg_1');
export const pack2 = folder('pack/chapter9/bg_2');
export const pack3 = folder('pack/chapter9/bg_3');
export const pack4 = folder('pack/chapter9/bg_4');
/** What Varen does for her. */
export const forHer = folder('pack/chapter9/forHer', '.png');
/** What she sees while others talk. */
export const between = folder('pack/chapter9/between', '.png');
/** Pictures behind the words. */
export const turn = folder('pack/chapter9/turns', '.png');
