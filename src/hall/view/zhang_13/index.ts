/** The classes of the yacht story that the game asks for by name. */
import { ChapterManger_13 } from './ChapterManger_13';
import { ResGroupsConfigs13 } from './files';
import { StepInfo13 } from './StepInfo13';

export const classes = { ChapterManger_13, StepInfo13, ResGroupsConfigs13 };
