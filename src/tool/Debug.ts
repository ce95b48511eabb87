/** The developer's log, silent unless switched on. Only the first argument is written. */
export class Debug {
  static isOpen = false;

  static log(...words: unknown[]): void {
    if (Debug.isOpen) console.log(words[0]);
  }

  static warn(...words: unknown[]): void {
    if (Debug.isOpen) console.warn(words[0]);
  }

  static error(...words: unknown[]): void {
    if (Debug.isOpen) console.error(words[0]);
  }
}
