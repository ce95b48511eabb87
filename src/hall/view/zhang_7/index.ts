/** The classes of chapter 7 that the game asks for by name. */
import { ChapterManger_7 } from './ChapterManger_7';
import { ResGroupsConfigs7 } from './files';
import { StepInfo7 } from './StepInfo7';

export const classes = { ChapterManger_7, StepInfo7, ResGroupsConfigs7 };
