/** What every chapter's scenes use: transitions on their own picture, choice buttons, the autosave. */
import { type Control, tween } from '#engine';
import { SaveTools } from '#game/base/SaveTools';
import { UserData } from '#game/base/UserData';
import { type Change, type Screen, Transition } from '../kit/Transition';

const SHOWN = -600;

export class GameTools extends SaveTools {
  /** One for the whole program: two scenes never change at the same time. */
  private static readonly transition = new Transition();

  static get isChange(): boolean {
    return GameTools.transition.isRunning;
  }

  /** Changes a scene's own picture behind a transition. Returns whether it started. */
  static change(view: Control & Screen, change: Change, covered?: () => void, ended?: () => void): boolean {
    return GameTools.transition.run(view, view, change, { covered, ended });
  }

  /** Ends the transition of a removed scene. Without this, no other scene could start one. */
  static release(view: Control): void {
    GameTools.transition.release(view);
  }

  /** The buttons come in from the right, one after another. */
  static showSelectBtn(buttons: readonly Control[]): void {
    UserData.report_show_choices();
    if (buttons[0]?.mouseEnabled) return;
    for (const button of buttons) {
      // They may still be on their way home from the last choice.
      tween.clear(button);
      button.x = 0;
    }
    slideIn(buttons);
  }

  static hideSelectBtn(buttons: readonly Control[]): void {
    for (const button of buttons) {
      tween.clear(button);
      button.mouseEnabled = false;
      tween.to(button, { x: 0 }, 200);
    }
  }

  /** The family name of the game's own font. */
  static getTTF1(): string {
    return 'FZY3JW';
  }
}

function slideIn([button, ...others]: readonly Control[]): void {
  if (!button) return;
  button.mouseEnabled = true;
  tween.to(button, { x: SHOWN }, 250, { ended: () => slideIn(others) });
}
