import { StepTable } from '#game/common/chapter/StepTable';
import { story } from './story';

export class StepInfo15 extends StepTable {
  static override readonly story = story;
}
