import { StepTable } from '#game/common/chapter/StepTable';
import { story } from './story';

/** Its rows have no states: whatever the first chapter shows, it looks up by step. */
export class StepInfo extends StepTable {
  static override readonly story = story;
  static override readonly hasStates = false;
}
