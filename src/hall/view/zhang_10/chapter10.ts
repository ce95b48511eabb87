/** What every scene, page and strip of chapter 10 shares. */
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { SoundInfo10 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo10 } from '#game/common/yuyin/YuYinInfos';
import { StepInfo10 } from './StepInfo10';

export const chapter10 = { steps: StepInfo10, sounds: SoundInfo10, cues: { caption: 7, click: 6 } };

export const strips10 = { sounds: SoundInfo10, voices: YuYinInfo10 };

export const { sound } = cuesOf(SoundInfo10);

export const pack1 = folder('pack/chapter10/bg_1');
export const pack2 = folder('pack/chapter10/bg_2');
export const pack3 = folder('pack/chapter10/bg_3');

/** The cardboard one, in the canteen. */
export const standsThere = { x: 20, y: 400, skin: pack1('advertisement.png') };
