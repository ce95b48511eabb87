/** The classes of chapter 9 that the game asks for by name. */
import { ChapterManger_9 } from './ChapterManger_9';
import { ResGroupsConfigs9 } from './files';
import { StepInfo9 } from './StepInfo9';

export const classes = { ChapterManger_9, StepInfo9, ResGroupsConfigs9 };
