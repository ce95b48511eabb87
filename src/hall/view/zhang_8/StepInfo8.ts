import { StepTable } from '#game/common/chapter/StepTable';
import { story } from './story';

export class StepInfo8 extends StepTable {
  static override readonly story = story;
}
