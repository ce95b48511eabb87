/** What the reader's device remembers when the game starts. */
export const remembers = (records: Record<string, unknown>): Map<string, string> =>
  new Map(Object.entries(records).map(([key, record]) => [key, JSON.stringify(record)]));

/** The save slots of somebody who has left the story here. */
export const leftAt = (chapterId: number, episodeId: number, step: number, index = 0) => ({
  cunlist: [{ id: 1, txtTime: '', headbg: '', isCun: 1, chapterId, episodeId, step, index, itemPos: 0 }],
});
