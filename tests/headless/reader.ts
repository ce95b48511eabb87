/** The reader's data alone, with a story of three rows a chapter: a title that restores, and nothing to see. */
export * as engine from '#engine';
export { SaveTools } from '#game/base/SaveTools';
export { UserData } from '#game/base/UserData';

import { type platform, registry, startEngine } from '#engine';
import { SaveTools } from '#game/base/SaveTools';
import { UserData } from '#game/base/UserData';
import { StepTable } from '#game/common/chapter/StepTable';
import { lira } from '#game/common/kit/cast';
import { beat, page } from '#game/common/kit/story';

const story = (chapter: number) => {
  const rows = [beat(120), lira(121, '……'), page(130)];
  return { chapter, folder: '', episodes: { 1: rows, 2: rows } };
};

class StepInfo extends StepTable {
  static override readonly story = story(1);
}

class StepInfo2 extends StepTable {
  static override readonly story = story(2);
}

export function startGameOn(given: ReturnType<typeof platform>): void {
  startEngine(given);
  registry.declare('StepInfo', StepInfo);
  registry.declare('StepInfo2', StepInfo2);
  UserData.setChapterList();
  UserData.initProgress();
  // The page is hidden while the chapter is still on its way.
  SaveTools.saveAutoProgress();
  UserData.restorePosition();
}
