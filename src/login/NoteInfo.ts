/**
 * What the notes book shows: the picture cards that the story has unlocked, and the diary of the chapters that have
 * been read. The diary's words come with the book, not with the start of the game.
 */
import { FIRST_CHAPTER, LAST_MAIN_CHAPTER } from '#game/base/chapterLists';
import { type NoteMarker, records } from '#game/base/records';
import { UserData } from '#game/base/UserData';
import type { GalleryCard } from '#game/baseClass/vo/GalleryCard';
import type { NoteRecord, Whose } from '#game/baseClass/vo/NoteRecord';
import { GROUPS, lockedCards } from './cards';

/** The question in chapter 10 whose answer leads the story on to one of the three. */
const ROUTE_CHOICE = [10010, 3, 206] as const;
/** The endings, three for each lead, in the order of the cards: the answers that lead there. */
const ENDINGS_OF = [2, 1, 3];

export class NoteInfo {
  static comHeartArr = lockedCards();
  /** By chapter; empty until `loadNotes` has ended. */
  static chapterNoteInfoArr: NoteRecord[][] = [];
  private static available: NoteRecord[] = [];

  static async loadNotes(): Promise<void> {
    NoteInfo.chapterNoteInfoArr = (await import('./note/notes')).notes;
  }

  /** Brings the stored cards and the built-in ones together; from then on they are the same. */
  static initCGHeart(): void {
    UserData.resetCGAllHeart(NoteInfo.comHeartArr);
    const stored = records.gallery.read();
    if (stored) NoteInfo.resetHeartArr(stored);
    else UserData.initCGAllHeart(NoteInfo.comHeartArr);
  }

  static cardsOf(group: number): GalleryCard[] {
    return NoteInfo.comHeartArr.filter(card => card.roletype === group);
  }

  /** The notes about somebody in the chapters that have been read, in the order in which they were. */
  static notesOf(whose: Whose): NoteRecord[] {
    return NoteInfo.available.filter(note => note.roleType === whose);
  }

  static initRoleNote(): void {
    const finished = records.finishedChapters.read();
    const found = (finished ?? []).flatMap(
      ({ chapterId }) => NoteInfo.chapterNoteInfoArr[chapterId - FIRST_CHAPTER] ?? [],
    );
    const routes = [0, UserData.getCurrHaoGanData(...ROUTE_CHOICE), ...NoteInfo.finishedRoutes()];
    NoteInfo.available = found.filter(
      note => note.chapterId !== LAST_MAIN_CHAPTER || routes.includes(note.episodeId),
    );
    if (finished) NoteInfo.initBijiHotData(found);
  }

  /** What was written on one route stays in the diary when the reader takes another. */
  private static finishedRoutes(): number[] {
    const seen = records.gallery.list.filter(card => card.roletype === GROUPS.endings && card.state === 1);
    return seen.map(({ id }) => ENDINGS_OF[Math.ceil(id / 3) - 1]);
  }

  /** Every note has a marker from the day it can be read, also those of the routes not taken. */
  private static initBijiHotData(notes: readonly NoteRecord[]): void {
    const markers = records.noteMarkers.list;
    const isMarked = (note: NoteRecord): boolean => markers.some(marker => isOf(marker, note));
    const added = notes
      .filter(note => !isMarked(note))
      .map(({ chapterId, id, roleType }) => ({ chapterId, id, roleType, hot: 0 }));
    UserData.initBijiHot([...markers, ...added]);
  }

  /** A record with as many cards in every group is taken as it is; any other keeps what it had unlocked. */
  private static resetHeartArr(stored: GalleryCard[]): void {
    if (Object.values(GROUPS).every(group => count(stored, group) === count(NoteInfo.comHeartArr, group))) {
      NoteInfo.comHeartArr = stored;
      return;
    }
    for (const card of NoteInfo.comHeartArr) {
      const known = stored.find(({ shareid, state }) => shareid === card.shareid && state === 1);
      if (known) Object.assign(card, { state: 1, hot: known.hot });
    }
    UserData.initCGAllHeart(NoteInfo.comHeartArr);
  }
}

export const isOf = (marker: NoteMarker, note: NoteRecord): boolean =>
  marker.chapterId === note.chapterId && marker.id === note.id && marker.roleType === note.roleType;

const count = (cards: readonly GalleryCard[], group: number): number =>
  cards.filter(card => card.roletype === group).length;
