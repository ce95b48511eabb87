/** The classes of chapter 3 that the game asks for by name. */
import { ChapterManger_3 } from './ChapterManger_3';
import { ResGroupsConfigs3 } from './files';
import { StepInfo3 } from './StepInfo3';

export const classes = { ChapterManger_3, StepInfo3, ResGroupsConfigs3 };
