/** The classes of the swimming story that the game asks for by name. */
import { ChapterManger_17 } from './ChapterManger_17';
import { ResGroupsConfigs17 } from './files';
import { StepInfo17 } from './StepInfo17';

export const classes = { ChapterManger_17, StepInfo17, ResGroupsConfigs17 };
