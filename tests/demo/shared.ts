/** What the scenes of the demo chapter share. */

import { StepTable } from '#game/common/chapter/StepTable';
import { cuesOf } from '#game/common/kit/cues';
import { folder } from '#game/common/kit/parts';
import { SoundInfo11 } from '#game/common/soundinfo/SoundInfos';
import { YuYinInfo11 } from '#game/common/yuyin/YuYinInfos';
import { story } from './words';

export class StepInfo20 extends StepTable {
  static override readonly story = story;
}

export const pack = folder('pack/demo');

export const chapter20 = {
  steps: StepInfo20,
  box: {
    blackSteps: [105],
    veils: [{ from: 102, to: 102, skin: pack('room.jpg'), alpha: 0.5 }],
  },
  sounds: SoundInfo11,
  cues: { caption: 7, click: 6 },
};

export const strips20 = { sounds: SoundInfo11, voices: YuYinInfo11 };

export const { sound } = cuesOf(SoundInfo11, YuYinInfo11);
