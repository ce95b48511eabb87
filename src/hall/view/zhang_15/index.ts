/** The classes of the ice story that the game asks for by name. */
import { ChapterManger_15 } from './ChapterManger_15';
import { StepInfo15 } from './StepInfo15';

export const classes = { ChapterManger_15, StepInfo15 };
