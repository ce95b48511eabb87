/**
 * Passes over the title, for whoever looks at one scene a hundred times a day. Only the development server brings it
 * into the page: npm start -- --chapter 10005 --episode 2 --step 104
 */

import { UserData } from '#game/base/UserData';
import { loadChapter } from '#game/common/chapter/chapters';
import { ModuleManager } from '#game/common/load/ModuleManager';

export function openAt(chapterId: number, episodeId: number, step?: number): void {
  const waiting = setInterval(async () => {
    // The title first takes up the stored place.
    if (!UserData.isPlaced) return;
    clearInterval(waiting);
    if (!(await loadChapter(chapterId))) return;
    Object.assign(UserData.userCmd, { chapterId, episodeId });
    UserData.itemPos = 0;
    if (step === undefined) UserData.setIndex(0);
    else UserData.setStep(step);
    ModuleManager.instance.OpenHallModule();
  }, 50);
}
