/** The chapters' stories come with their scripts, each when it is first needed; then they stay. */
import { type AnyClass, registry } from '#engine';
import { AlterView } from '#game/common/ui/AlterView';

interface ChapterScript {
  /** By the names under which they are looked up. */
  classes: Record<string, AnyClass>;
}

const scripts = import.meta.glob<ChapterScript>('../../hall/view/zhang_*/index.ts');
const here = new Set<number>();

const scriptOf = (chapterId: number): (() => Promise<ChapterScript>) | undefined =>
  scripts[`../../hall/view/zhang_${chapterId - 10000}/index.ts`];

/** Whether the chapter can be read, now or as soon as its script has come. */
export const isWritten = (chapterId: number): boolean =>
  scriptOf(chapterId) !== undefined || registry.find(`ChapterManger_${chapterId - 10000}`) !== undefined;

/** Whether the chapter has loaded. For a number without a chapter there is nothing to load. */
export async function loadChapter(chapterId: number): Promise<boolean> {
  try {
    const script = await scriptOf(chapterId)?.();
    for (const [name, found] of Object.entries(script?.classes ?? {})) registry.declare(name, found);
    here.add(chapterId);
    return true;
  } catch (error) {
    console.warn(`Chapter ${chapterId} did not load.`, error);
    return false;
  }
}

/**
 * Calls `ready` at once if the chapter has loaded already. If it cannot be loaded, the reader is asked to try again,
 * or to leave where `leave` is given.
 */
export function whenChapterIsHere(chapterId: number, ready: () => void, leave?: () => void): void {
  if (here.has(chapterId) || !scriptOf(chapterId)) {
    ready();
    return;
  }
  void loadChapter(chapterId).then(came => {
    if (came) ready();
    else {
      const again = (): void => whenChapterIsHere(chapterId, ready, leave);
      AlterView.popAlter({
        content: '这一章没能加载出来。\n请检查网络，或重新打开页面。',
        confirm: again,
        cancel: leave ?? again,
        confirmText: '再试一次',
      });
    }
  });
}
