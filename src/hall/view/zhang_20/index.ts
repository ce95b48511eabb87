/** The classes of the fair story that the game asks for by name. */
import { ChapterManger_20 } from './ChapterManger_20';
import { ResGroupsConfigs20 } from './files';
import { StepInfo20 } from './StepInfo20';

export const classes = { ChapterManger_20, StepInfo20, ResGroupsConfigs20 };
