/** The classes of chapter 2 that the game asks for by name. */
import { ChapterManger_2 } from './ChapterManger_2';
import { ResGroupsConfigs2 } from './files';
import { StepInfo2 } from './StepInfo2';

export const classes = { ChapterManger_2, StepInfo2, ResGroupsConfigs2 };
