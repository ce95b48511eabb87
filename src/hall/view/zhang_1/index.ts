/** The classes of chapter 1 that the game asks for by name. */
import { wide } from '#game/common/kit/scene';
import { ChapterManger_1 } from './ChapterManger_1';
import { StepInfo } from './StepInfo';

export const classes = { ChapterManger_1, StepInfo };

export const opening = wide('pack/bg_0/screen0');
