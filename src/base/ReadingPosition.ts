/** What the device remembers of the place where the reader is. */
import { storage } from '#engine';
import { ProgressRecords } from './ProgressRecords';
import { QuickUtils } from './tools/QuickUtils';

export class ReadingPosition extends ProgressRecords {
  /** Whether the position has been taken up since the start. Until then there is nothing to save. */
  static isPlaced = false;

  /** 120 is the first step of chapter 1. */
  static get Step(): number {
    return QuickUtils.getLocalVar('Step', 120);
  }

  static set Step(value: number) {
    QuickUtils.setLocalVar('Step', value);
  }

  static get Index(): number {
    return QuickUtils.getLocalVar('Index', 0);
  }

  static set Index(value: number) {
    QuickUtils.setLocalVar('Index', value);
  }

  /**
   * Where the panel of the current step stands in the strip. Set it before the step that it belongs to: the step
   * also stores it in the first save slot.
   */
  static get itemPos(): number {
    return QuickUtils.getLocalVar('_itemPos', 0);
  }

  static set itemPos(value: number) {
    QuickUtils.setLocalVar('_itemPos', value);
  }

  /**
   * Like `itemPos`, but called while the strip scrolls. `step` is the panel's; the reading position may still be one
   * behind.
   */
  static placeStrip(step: number, itemPos: number): void {
    if (step !== this.itemStep) this.itemStep = step;
    this.itemPos = itemPos;
  }

  protected static get itemStep(): number {
    return QuickUtils.getLocalVar('_itemStep', 0);
  }

  protected static set itemStep(value: number) {
    QuickUtils.setLocalVar('_itemStep', value);
  }

  /** The speech bubble that popped last, and its step. */
  static get dialogId(): number {
    return QuickUtils.getLocalVar('_dialogId', 0);
  }

  static set dialogId(value: number) {
    QuickUtils.setLocalVar('_dialogId', value);
  }

  static get dialogStep(): number {
    return QuickUtils.getLocalVar('_dialogStep', 0);
  }

  static set dialogStep(value: number) {
    QuickUtils.setLocalVar('_dialogStep', value);
  }

  /** Whether the reader has gone on in another page of the game. */
  static get isLeftBehind(): boolean {
    return ['chapterId', 'episodeId', 'Step'].some(key => storage.isOutdated(key));
  }
}
