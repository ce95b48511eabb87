/** The classes of chapter 10 that the game asks for by name. */
import { ChapterManger_10 } from './ChapterManger_10';
import { ResGroupsConfigs10 } from './files';
import { StepInfo10 } from './StepInfo10';

export const classes = { ChapterManger_10, StepInfo10, ResGroupsConfigs10 };
