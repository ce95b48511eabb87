/** The classes of the hot spring story that the game asks for by name. */
import { ChapterManger_16 } from './ChapterManger_16';
import { ResGroupsConfigs16 } from './files';
import { StepInfo16 } from './StepInfo16';

export const classes = { ChapterManger_16, StepInfo16, ResGroupsConfigs16 };
