/** The classes of the archery story that the game asks for by name. */
import { ChapterManger_19 } from './ChapterManger_19';
import { ResGroupsConfigs19 } from './files';
import { StepInfo19 } from './StepInfo19';

export const classes = { ChapterManger_19, StepInfo19, ResGroupsConfigs19 };
