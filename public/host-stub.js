/**
 * Stands in for the host app: everything that the game asks of one is here and succeeds, and what the browser says
 * of the page reaches the game as the host's events, so that it saves in a browser as it does in the app.
 */
{
  /** By book and slot, until the page is closed. */
  const slots = new Map();
  const place = (bookId, slotId) => `${bookId}/${slotId}`;
  const answer = (callback, data = {}) => setTimeout(() => callback?.({ code: 0, data }));
  const kept = (bookId, slotId) => ({ slotId, content: slots.get(place(bookId, slotId)) ?? '' });

  Object.assign(globalThis, {
    exit: () => location.replace('about:blank'),
    saveBookHistory(bookId, slotId, _currentSlotId, _title, content, callback) {
      slots.set(place(bookId, slotId), content);
      answer(callback);
    },
    getBookHistory: (bookId, slotId, callback) => answer(callback, kept(bookId, slotId)),
    getBookHistoryList: (bookId, callback) =>
      answer(
        callback,
        [1, 2, 3, 4, 5, 6, 8].map(slotId => kept(bookId, slotId)),
      ),
    getBookLastHistory: (bookId, callback) => answer(callback, kept(bookId, 1)),
    deleteBookHistory(bookId, slotId, callback) {
      slots.delete(place(bookId, slotId));
      answer(callback);
    },
    report: (_bookId, _event, _params, callback) => answer(callback),
    sendRequest: (_params, callback) => answer(callback),
    getReadConfigInfo: (_bookId, callback) =>
      answer(callback, { isLimitByUpdate: 0, lastUpdateChapterId: 0 }),
    getBookAbsInfo: (_bookId, callback) => answer(callback),
    checkDirtyText: (_text, callback) => answer(callback),
    shareImage: () => tell(1000, { code: 0 }),
    share: () => tell(1000, { code: 0 }),
    triggerEventNotify: (event, json) => tell(event, json),
    openButton() {},
  });

  const SHOWN = 3;
  const CLOSING = 4;
  const HIDDEN = 5;
  const tell = (event, json) => globalThis.onEventNotify?.(event, json);
  document.addEventListener('visibilitychange', () => tell(document.hidden ? HIDDEN : SHOWN));
  // A page in the background has been saved. Saved again, it would undo what was read in another since.
  addEventListener('pagehide', () => document.hidden || tell(CLOSING));
}
