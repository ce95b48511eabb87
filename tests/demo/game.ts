/** The whole game, with the demo in the place of its last side story. */

export { GameTools } from '#game/common/chapter/GameTools';
export { fade } from '#game/common/kit/Transition';
export * from '../headless/inside';

import { type platform, registry } from '#engine';
import { loadChapter } from '#game/common/chapter/chapters';
import { startGameOn as startStory } from '#game/game';
import { ChapterManger_20 } from './chapter';
import { StepInfo20 } from './shared';

export function startGameOn(given: ReturnType<typeof platform>): void {
  startStory(given);
  // The story's own chapter, if it has been written, comes first and is replaced.
  void loadChapter(10020).then(() => {
    registry.declare('ChapterManger_20', ChapterManger_20);
    registry.declare('StepInfo20', StepInfo20);
  });
}
