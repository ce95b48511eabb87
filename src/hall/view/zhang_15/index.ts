/** The classes of the ice story that the game asks for by name. */
import { ChapterManger_15 } from './ChapterManger_15';
import { ResGroupsConfigs15 } from './files';
import { StepInfo15 } from './StepInfo15';

export const classes = { ChapterManger_15, StepInfo15, ResGroupsConfigs15 };
