import { StepTable } from '#game/base/StepTable';
import { story } from './story';

export class StepInfo20 extends StepTable {
  static override readonly story = story;
}
