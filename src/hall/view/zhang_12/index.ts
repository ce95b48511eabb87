/** The classes of the cake story that the game asks for by name. */
import { ChapterManger_12 } from './ChapterManger_12';
import { StepInfo12 } from './StepInfo12';

export const classes = { ChapterManger_12, StepInfo12 };
