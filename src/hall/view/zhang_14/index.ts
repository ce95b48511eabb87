/** The classes of the blackout story that the game asks for by name. */
import { ChapterManger_14 } from './ChapterManger_14';
import { ResGroupsConfigs14 } from './files';
import { StepInfo14 } from './StepInfo14';

export const classes = { ChapterManger_14, StepInfo14, ResGroupsConfigs14 };
