import { StepTable } from '#game/common/chapter/StepTable';
import { story } from './story';

export class StepInfo6 extends StepTable {
  static override readonly story = story;
}
