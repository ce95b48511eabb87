/** What a reader finds to touch. It runs inside the game: without a page for the robot, in one for the film. */
import { Control, stage } from '#engine';
import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import { touchable } from '#game/common/kit/reach';

export const middleOf = (control: Control): { x: number; y: number } =>
  control.localToGlobal({ x: control.width / 2, y: control.height / 2 });

/** What shows, by name; of several alike the topmost. */
export type Seen = ReadonlyMap<string, Control>;

/** One look is enough for several questions. */
export function look(control: Control = stage, seen = new Map<string, Control>()): Seen {
  if (!control.visible) return seen;
  if (control.name && !seen.has(control.name)) seen.set(control.name, control);
  for (let i = control.children.length - 1; i >= 0; i--) look(control.children[i], seen);
  return seen;
}

/** The story is on the screen, and no longer the title. */
export const isReading = (seen = look()): boolean => seen.has('box_click');

/** The answers of a choice that have arrived. */
export function openAnswers(seen = look()): Control[] {
  const answers = ['btn_1', 'btn_2', 'btn_3'].flatMap(name => seen.get(name) ?? []);
  return answers.filter(one => one.mouseEnabled && one.x === -600);
}

/** What closes the picture card that lies over the story. */
export function cardToClose(seen = look()): Control | undefined {
  const close = seen.get('closeShare');
  return close?.mouseEnabled && close.alpha > 0.5 ? close : undefined;
}

/** The game has noted that the chapter is read. */
export const hasRead = (chapterId: number): boolean =>
  (UserData.noteStr ?? '').includes(`"chapterId":${chapterId}`);

/** What leads on after a chapter. */
export const chapterEnd = (seen = look()): Control | undefined =>
  seen.get('closeBanner') ?? seen.get('readyBtn');

/** What somebody who knows the little game on top would touch now, and where it has to be carried. */
export interface Move {
  touched: Control;
  goal?: Control;
}

const isSeen = (one?: Control): boolean => !one || (one.visible && isSeen(one.parent));

export function nextMove(seen = look()): Move | undefined {
  const find = (one: Control & { next?: unknown; goal?: Control }): Move | undefined => {
    if (!one.visible) return undefined;
    // A game that is over may still lie there, and names what it has put away.
    if (one.next instanceof Control && isSeen(one.next)) return { touched: one.next, goal: one.goal };
    for (let i = one.children.length - 1; i >= 0; i--) {
      const found = find(one.children[i]);
      if (found) return found;
    }
    return undefined;
  };
  const chapter = seen.get('chapter');
  return chapter && find(chapter);
}

/** Small things that ask to be touched: smaller than the screen, no answers, and not the player's own buttons. */
export function placesToTap(seen = look()): Control[] {
  const chapter = seen.get('chapter');
  const isInView = (one: Control): boolean => {
    if (one.parent?.name === 'box_btn') return false;
    const { x, y } = middleOf(one);
    const isSmall = one.width < 740 || one.height < 1200;
    return x > 0 && x < 750 && y > 0 && y < LayerManager.FitScreenLong && isSmall;
  };
  return chapter ? touchable(chapter).filter(isInView) : [];
}
