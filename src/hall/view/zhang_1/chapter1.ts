/**
 * What every scene, page and strip of chapter 1 shares. Its rows have no states, so a scene says of every beat what
 * happens there: an exit that stays on its step (`exits: { 74: 74 }`), a jump, a beat.
 */
import { cuesOf } from '#game/common/kit/cues';
import { SoundInfo1 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo1 } from '#game/common/yuyin/YuYinInfos';
import { StepInfo } from './StepInfo';

export const chapter1 = {
  steps: StepInfo,
  sounds: SoundInfo1,
  cues: { caption: 32, click: 23 },
} as const;

export const strips1 = { sounds: SoundInfo1, voices: YuYinInfo1, overlap: 0, popTime: 500 };

export const { sound, voice, playSound, playMusic, playAmbience, playVoice } = cuesOf(SoundInfo1, YuYinInfo1);
