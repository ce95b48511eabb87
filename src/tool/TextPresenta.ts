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
    this.begin(text, label, () => callback.call(caller));
    timer.frameLoop(FRAMES, label, this.tick);
  }

  /** At a pace of its own, in milliseconds a character. */
  textPlay2(text: string, pace: number, label: Label, caller: object, callback: () => void): void {
    if (!text) return;
    this.begin(text, label, () => callback.call(caller));
    timer.loop(pace, label, this.tick);
  }

  /** The whole text shows with the next character; the caller, who wanted it so, is not called back. */
  stopShow(): void {
    this.isStopped = true;
  }

  /** Leaves the label as it stands. */
  onRemove(): void {
    if (this.label) timer.clear(this.label, this.tick);
  }

  private begin(text: string, label: Label, done: () => void): void {
    this.onRemove();
    this.text = text;
    this.label = label;
    this.done = done;
    this.index = 0;
    this.isStopped = false;
  }

  /** The timer belongs to the label and ends with it. The last character shows one tick after `done`. */
  private readonly tick = (): void => {
    if (!this.label) return;
    this.index += 1;
    if (this.isStopped) {
      this.onRemove();
      this.label.text = this.text;
    } else if (this.index >= this.text.length) {
      this.isStopped = true;
      this.done();
    } else {
      this.label.text = this.text.slice(0, this.index);
    }
  };
}
