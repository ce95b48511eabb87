/** What every scene, page and strip of chapter 8 shares. */
import { cuesOf } from '#game/common/kit/cues';
import { SoundInfo8 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo8 } from '#game/common/yuyin/YuYinInfos';
import { StepInfo8 } from './StepInfo8';

export const chapter8 = { steps: StepInfo8, sounds: SoundInfo8, cues: { caption: 7, click: 6 } };

export const strips8 = { sounds: SoundInfo8, voices: YuYinInfo8 };

export const { sound, playSound } = cuesOf(SoundInfo8);

export const pack1 = (picture: string): string => `pack/chapter8/bg_1/${picture}`;
export const pack2 = (picture: string): string => `pack/chapter8/bg_2/${picture}`;
export const pack3 = (picture: string): string => `pack/chapter8/bg_3/${picture}`;
