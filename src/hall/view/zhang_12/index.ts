/** The classes of the cake story that the game asks for by name. */
import { ChapterManger_12 } from './ChapterManger_12';
import { ResGroupsConfigs12 } from './files';
import { StepInfo12 } from './StepInfo12';

export const classes = { ChapterManger_12, StepInfo12, ResGroupsConfigs12 };
