import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { StepInfo11 } from '../StepInfo11';
import { ending as haldenBe } from './hd/be';
import { ending as haldenHe } from './hd/he';
import { ending as haldenTe } from './hd/te';
import { ending as teoricBe } from './trq/be';
import { ending as teoricHe } from './trq/he';
import { ending as teoricTe } from './trq/te';
import { ending as varenBe } from './vr/be';
import { DialogView1 } from './vr/be/DialogView1';
import { ending as varenHe } from './vr/he';
import { ending as varenTe } from './vr/te';

export class EpisodeContextView_5 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo11,
    start: DialogView1,
    entries: {
      ...varenBe,
      ...varenHe,
      ...varenTe,
      ...haldenBe,
      ...haldenHe,
      ...haldenTe,
      ...teoricBe,
      ...teoricHe,
      ...teoricTe,
    },
  };
}
