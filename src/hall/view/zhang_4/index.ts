/** The classes of chapter 4 that the game asks for by name. */
import { ChapterManger_4 } from './ChapterManger_4';
import { ResGroupsConfigs4 } from './files';
import { StepInfo4 } from './StepInfo4';

export const classes = { ChapterManger_4, StepInfo4, ResGroupsConfigs4 };
