/** The typewriter: shows a text in a label one character at a time, and says when it is complete. */
import { type Label, timer } from '#engine';

const FRAMES = 2;

export class TextPresenta {
  private text = '';
  private label: Label | undefined;
  /** How many characters show. */
  private index = 0;
  private isStopped = true;
  private done: () => void = () => {};

  /** A character every second frame. An empty text changes nothing. */
  textPlay(text: string, label: Label, caller: object, callback: () => void): void {
    if (!text) return;
    this.begin(text, label, caller, callback);
    timer.frameLoop(FRAMES, this, this.tick);
  }

  /** At a pace of its own, in milliseconds a character. */
  textPlay2(text: string, pace: number, label: Label, caller: object, callback: () => void): void {
    if (!text) return;
    this.begin(text, label, caller, callback);
    timer.loop(pace, this, this.tick);
  }

  /** The whole text shows with the next character; the caller, who wanted it so, is not called back. */
  stopShow(): void {
    this.isStopped = true;
  }

  onRemove(): void {
    timer.clearAll(this);
    this.label = undefined;
  }

  private begin(text: string, label: Label, caller: object, callback: () => void): void {
    this.text = text;
    this.label = label;
    this.done = () => callback.call(caller);
    this.index = 0;
    this.isStopped = false;
  }

  /** The last character shows one tick after the callback. */
  private tick(): void {
    if (!this.label) return;
    this.index += 1;
    if (this.isStopped) {
      timer.clear(this, this.tick);
      this.label.text = this.text;
    } else if (this.index >= this.text.length) {
      this.isStopped = true;
      this.done();
    } else {
      this.label.text = this.text.slice(0, this.index);
    }
  }
}
