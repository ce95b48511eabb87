/** The classes of chapter 5 that the game asks for by name. */
import { ChapterManger_5 } from './ChapterManger_5';
import { ResGroupsConfigs5 } from './files';
import { StepInfo5 } from './StepInfo5';

export const classes = { ChapterManger_5, StepInfo5, ResGroupsConfigs5 };
