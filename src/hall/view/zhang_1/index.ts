/** The classes of chapter 1 that the game asks for by name. */
import { ChapterManger_1 } from './ChapterManger_1';
import { ResGroupsConfigs1 } from './files';
import { StepInfo } from './StepInfo';

export const classes = { ChapterManger_1, StepInfo, ResGroupsConfigs1 };
