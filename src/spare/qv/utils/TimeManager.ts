/** The time of the reader's device. */
import { platform } from '#engine';

export class TimeManager {
  static readonly instance = new TimeManager();
  /** Milliseconds that a message takes to the server and back; whoever talks to one writes it here. */
  static netDelayTime = 10;
  /** A time that can be set and goes on by itself, second by second. */
  timer = 0;

  static get unixtime(): number {
    return platform().today().getTime();
  }

  static get unixtimeSecond(): number {
    return Math.floor(TimeManager.unixtime / 1000);
  }

  get date(): Date {
    return platform().today();
  }

  onSecondUpdate(): void {
    this.timer += 1000;
  }
}
