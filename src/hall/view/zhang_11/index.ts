/** The classes of chapter 11 that the game asks for by name. */
import { ChapterManger_11 } from './ChapterManger_11';
import { ResGroupsConfigs11 } from './files';
import { StepInfo11 } from './StepInfo11';

export const classes = { ChapterManger_11, StepInfo11, ResGroupsConfigs11 };
