import { StepTable } from '#game/common/StepTable';
import { story } from './story';

export class StepInfo19 extends StepTable {
  static override readonly story = story;
}
