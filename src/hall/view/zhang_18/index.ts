/** The classes of the game story that the game asks for by name. */
import { ChapterManger_18 } from './ChapterManger_18';
import { ResGroupsConfigs18 } from './files';
import { StepInfo18 } from './StepInfo18';

export const classes = { ChapterManger_18, StepInfo18, ResGroupsConfigs18 };
