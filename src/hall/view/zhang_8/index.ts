/** The classes of chapter 8 that the game asks for by name. */
import { ChapterManger_8 } from './ChapterManger_8';
import { ResGroupsConfigs8 } from './files';
import { StepInfo8 } from './StepInfo8';

export const classes = { ChapterManger_8, StepInfo8, ResGroupsConfigs8 };
