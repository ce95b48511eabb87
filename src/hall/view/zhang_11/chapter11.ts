/** What every scene, page and strip of chapter 11 shares. */
import { cuesOf } from '#game/common/kit/cues';
import { SoundInfo11 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo11 } from '#game/common/yuyin/YuYinInfos';
import { StepInfo11 } from './StepInfo11';

export const chapter11 = {
  steps: StepInfo11,
  sounds: SoundInfo11,
  cues: { caption: 7, click: 6 },
  pansSteadily: true,
} as const;

export const strips11 = { sounds: SoundInfo11, voices: YuYinInfo11 };

export const { sound, voice, playSound } = cuesOf(SoundInfo11, YuYinInfo11);

const folder =
  (name: string) =>
  (picture: string): string =>
    `pack/chapter11/${name}/${picture}`;

export const pack1 = folder('bg_1');
export const pack2 = folder('bg_2');
export const pack3 = folder('bg_3');
export const pack4 = folder('bg_4');
/** The routes and the endings share their places. */
export const pack5 = folder('bg_5');
export const pack6 = folder('bg_6');
export const pack7 = folder('bg_7');
export const pack8 = folder('bg_8');
