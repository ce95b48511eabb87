/** The classes of chapter 6 that the game asks for by name. */
import { ChapterManger_6 } from './ChapterManger_6';
import { ResGroupsConfigs6 } from './files';
import { StepInfo6 } from './StepInfo6';

export const classes = { ChapterManger_6, StepInfo6, ResGroupsConfigs6 };
