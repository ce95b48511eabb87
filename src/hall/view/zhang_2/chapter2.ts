/** What every scene, page and strip of chapter 2 shares. */
import { cuesOf } from '#game/common/kit/cues';
import { SoundInfo2 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo2 } from '#game/common/yuyin/YuYinInfos';
import { StepInfo2 } from './StepInfo2';

export const chapter2 = {
  steps: StepInfo2,
  sounds: SoundInfo2,
  cues: { caption: 11, click: 9 },
  jumpsShow: true,
} as const;

export const strips2 = { sounds: SoundInfo2, voices: YuYinInfo2, popTime: 500, isBright: true } as const;

export const { sound, voice, playSound, playAmbience } = cuesOf(SoundInfo2, YuYinInfo2);

const folder =
  (episode: number) =>
  (picture: string): string =>
    `pack/chapter2/bg_${episode}/${picture}`;

export const pack1 = folder(1);
export const pack2 = folder(2);
export const pack3 = folder(3);
export const pack4 = folder(4);
