/**
 * What the game asks of the host app, whose page script puts these functions on the page's global object. A host
 * that lacks one costs a line on the console, never a choice or a save.
 */

/** The number of this title at the host. */
export const BOOK_ID = 8472;

/** `code` 0 means success. */
interface HostAnswer {
  code?: number | string;
  data?: unknown;
}

/** A host may answer with nothing. */
type Answered = (answer?: HostAnswer) => void;

/** A function of the host that gets its arguments unchanged. */
const asked =
  <Args extends unknown[]>(name: string) =>
  (...args: Args): void =>
    void call(name, ...args);

export class HostCalls {
  // The game has no need of these ten; a host may.
  static readonly getBookHistory =
    asked<[bookId: number, slotId: number, answered: Answered]>('getBookHistory');
  static readonly getReadConfigInfo = asked<[bookId: number, answered: Answered]>('getReadConfigInfo');
  static readonly getBookAbsInfo = asked<[bookId: number, answered: Answered]>('getBookAbsInfo');
  static readonly getBookHistoryList = asked<[bookId: number, answered: Answered]>('getBookHistoryList');
  static readonly getBookLastHistory = asked<[bookId: number, answered: Answered]>('getBookLastHistory');
  static readonly deleteBookHistory =
    asked<[bookId: number, slotId: number, answered: Answered]>('deleteBookHistory');
  static readonly checkDirtyText = asked<[text: string, answered: Answered]>('checkDirtyText');
  static readonly triggerEventNotify = asked<[event: number | string, json?: unknown]>('triggerEventNotify');

  static openButton(uri: string, params: unknown = ''): void {
    call('openButton', uri, params);
  }

  static share(bookId: number, title = '', summary = '', icon = '', url = ''): void {
    call('share', bookId, title, summary, icon, url, [1]);
  }

  /** No host says who its user is. */
  static getUserInfo(): void {}

  static exit(): void {
    call('exit');
  }

  /** `imageData` is the picture as a data address. */
  static shareImage(bookId: number, imageData: string): void {
    call('shareImage', bookId, imageData);
  }

  /** Returns whether the host offers this yet. */
  static saveBookHistory(
    bookId: number,
    slotId: number,
    currentSlotId: number,
    title: string,
    externParam: string,
    callback: Answered,
  ): boolean {
    return call('saveBookHistory', bookId, slotId, currentSlotId, title, externParam, callback);
  }

  static report(bookId: number, event: string, params: object, callback: Answered): void {
    call('report', bookId, event, params, callback);
  }

  static sendRequest(params: object, callback: Answered): void {
    call('sendRequest', params, callback);
  }
}

/** What the console has been told of. */
const lacking = new Set<string>();

/** Returns whether the host has such a function. One that fails has been asked all the same. */
function call(name: string, ...args: unknown[]): boolean {
  const host = globalThis as unknown as Record<string, unknown>;
  const operation = host[name];
  if (typeof operation !== 'function') {
    if (!lacking.has(name)) console.warn(`The host app offers no ${name}.`);
    lacking.add(name);
    return false;
  }
  try {
    operation.apply(host, args);
  } catch (error) {
    console.warn(`The host app failed at ${name}:`, error);
  }
  return true;
}
