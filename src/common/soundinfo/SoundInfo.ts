/** Sounds by their cue numbers. */
import { type TableRecord, Tables } from '#game/base/tools/Tables';
import text from './audio-tables.txt?raw';

export const audio = new Tables(text);

export abstract class SoundInfo {
  static readonly CT_1_Arr: readonly TableRecord[] = [];

  /** An empty text for a number without a sound. */
  static getUrlByIndex(index: number): string {
    return this.CT_1_Arr.findLast(cue => cue.index === index)?.url ?? '';
  }
}
