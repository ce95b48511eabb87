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

export class HostCalls {
  static exit(): void {
    call('exit');
  }

  /** `imageData` is the picture as a data address. */
  static shareImage(bookId: number, imageData: string): void {
    call('shareImage', bookId, imageData);
  }

  static saveBookHistory(
    bookId: number,
    slotId: number,
    currentSlotId: number,
    title: string,
    externParam: string,
    callback: Answered,
  ): void {
    call('saveBookHistory', bookId, slotId, currentSlotId, title, externParam, callback);
  }

  static report(bookId: number, event: string, params: object, callback: Answered): void {
    call('report', bookId, event, params, callback);
  }

  static sendRequest(params: object, callback: Answered): void {
    call('sendRequest', params, callback);
  }
}

function call(name: string, ...args: unknown[]): void {
  const host = globalThis as unknown as Record<string, unknown>;
  const operation = host[name];
  if (typeof operation !== 'function') {
    console.warn(`The host app offers no ${name}.`);
    return;
  }
  try {
    operation.apply(host, args);
  } catch (error) {
    console.warn(`The host app failed at ${name}:`, error);
  }
}
