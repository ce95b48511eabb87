/** Writes the reading position into the save slots. */
import { platform } from '#engine';
import type { SaveSlot } from '#game/baseClass/vo/SaveSlot';
import { ReadingPosition } from './ReadingPosition';
import { records } from './records';

export class SaveTools {
  /**
   * Into slot 1, with a push and a report to the host app where there is one. Not if the reader has gone on in
   * another page.
   */
  static saveAutoProgress(): void {
    if (!ReadingPosition.isLeftBehind && SaveTools.saveProgress(1))
      ReadingPosition.report_User_reading_progress();
  }

  /** The same without push and report. It runs at every step. */
  static saveAutoProgress2(): void {
    const slots = withPosition(1);
    if (slots) records.saveSlots.write(slots);
  }

  /** Saves into a slot that the reader has chosen. Returns whether it could. */
  static saveProgress(id: number): boolean {
    const slots = withPosition(id);
    if (slots) ReadingPosition.saveChapterProgress(slots);
    return slots !== undefined;
  }

  /** "2024.3.5 9:7:4" */
  static getCurrTime(): string {
    const now = platform().today();
    const date = [now.getFullYear(), now.getMonth() + 1, now.getDate()].join('.');
    return `${date} ${[now.getHours(), now.getMinutes(), now.getSeconds()].join(':')}`;
  }
}

/** The save slots with the reading position in one of them; nothing before there are any, or a position. */
function withPosition(id: number): SaveSlot[] | undefined {
  if (!ReadingPosition.isPlaced) return undefined;
  const slots = records.saveSlots.list;
  const slot = slots.find(one => one.id === id);
  if (!slot) return undefined;
  const { chapterId, episodeId, step, index } = ReadingPosition.userCmd;
  const { itemPos } = ReadingPosition;
  Object.assign(slot, {
    chapterId,
    episodeId,
    step,
    index,
    isCun: 1,
    itemPos,
    txtTime: SaveTools.getCurrTime(),
  });
  return slots;
}
