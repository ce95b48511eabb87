/** What every scene, page and strip of chapter 8 shares. */
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { SoundInfo8 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo8 } from '#game/common/yuyin/YuYinInfos';
import { StepInfo8 } from './StepInfo8';

export const chapter8 = { steps: StepInfo8, sounds: SoundInfo8, cues: { caption: 7, click: 6 } };

export const strips8 = { sounds: SoundInfo8, voices: YuYinInfo8 };

export const { sound, playSound } = cuesOf(SoundInfo8);

export const pack1 = folder('pack/chapter8/bg_1');
export const pack2 = folder('pack/chapter8/bg_2');
export const pack3 = folder('pack/chapter8/bg_3');
/** What takes one line to say. */
export const aside = folder('pack/chapter8/asides', '.png');
/** What somebody reads on a telephone. */
export const inHand = folder('pack/chapter8/bg_1/inHand', '.png');
/** What happens before it. */
export const morning = folder('pack/chapter8/bg_1/morning', '.png');
/** What the others have ready for her after it. */
export const offered = folder('pack/chapter8/bg_2/offered', '.png');
/** What is left of the morning of the assessment. */
export const left = folder('pack/chapter8/bg_2/left', '.png');
