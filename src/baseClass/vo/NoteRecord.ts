/** A note of the diary, filed under the person it is about. */
export const LIRA = 1;
export const TEORIC = 2;
export const HALDEN = 3;
export const VAREN = 4;

export type Whose = typeof LIRA | typeof TEORIC | typeof HALDEN | typeof VAREN;

export interface NoteRecord {
  /** Within its chapter, from 1. */
  id: number;
  chapterId: number;
  /** In the last chapter the route that it belongs to: 1 Varen, 2 Halden, 3 Teoric, 0 all. */
  episodeId: number;
  context: string;
  roleType: Whose;
}
