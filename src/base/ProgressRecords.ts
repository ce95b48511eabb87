/** What the reader has won and seen: choices, chapters, picture cards, notes. Only the recap is ever emptied. */

import type { GalleryCard } from '#game/baseClass/vo/GalleryCard';
import type { SaveSlot } from '#game/baseClass/vo/SaveSlot';
import { emptySlots, type NoteMarker, type Place, records } from './records';
import { UsageReports } from './UsageReports';

export class ProgressRecords extends UsageReports {
  static get saveStr(): string | null {
    return records.saveSlots.text;
  }

  static set saveStr(text: string | null) {
    records.saveSlots.text = text;
  }

  static get haoganStr(): string | null {
    return records.affection.text;
  }

  static get noteStr(): string | null {
    return records.finishedChapters.text;
  }

  static get huiguStr(): string | null {
    return records.recap.text;
  }

  /** The chapter player empties it at every change of chapter. */
  static set huiguStr(text: string | null) {
    records.recap.text = text;
  }

  static get cgHeartStr(): string | null {
    return records.gallery.text;
  }

  static get saveSlots(): SaveSlot[] | undefined {
    return records.saveSlots.read();
  }

  static saveChapterProgress(cunlist: SaveSlot[]): void {
    records.saveSlots.write(cunlist);
    records.saveSlots.push();
    records.recap.pushLater();
  }

  /** Adds missing slots (all nine on a new device) and repairs damaged ones. */
  static initProgress(): void {
    // Read every record into memory now, so that `storage` can write it back if the browser deletes the site's data.
    for (const record of Object.values(records)) record.read();
    const stored = this.saveSlots ?? [];
    const slots = emptySlots().map(empty =>
      repaired(stored.find(slot => slot.id === empty.id) ?? empty, empty),
    );
    if (JSON.stringify(slots) !== JSON.stringify(stored)) this.saveChapterProgress(slots);
  }

  /** Records a choice at the current place, or at another one; made again, it replaces the earlier one. */
  static saveHaoGanProgress(selectid: number, vr: number, hd: number, tqr: number, at = this.here()): void {
    records.affection.put(at, { vr, hd, tqr, selectid });
    records.affection.push();
  }

  /** The button chosen at a place; 1 when nothing was chosen there. */
  static getCurrHaoGanData(chapterId: number, episodeId: number, step: number): number {
    const choice = records.affection.find({ chapterId, episodeId, step });
    return choice?.selectid ?? 1;
  }

  /** The current chapter has been read to its end. */
  static saveNoteProgress(): void {
    records.finishedChapters.put({ chapterId: this.userCmd.chapterId }, {});
    records.finishedChapters.push();
  }

  /** The current row has been read up to this line. */
  static saveHuiGuLine(flag: number): void {
    records.recap.put(this.here(), { flag });
  }

  static initCGAllHeart(cunlist: GalleryCard[]): void {
    records.gallery.write(cunlist);
    records.gallery.push();
  }

  /** Cards stored earlier take over what the built-in list says today: their picture card and their name. */
  static resetCGAllHeart(builtIn: readonly GalleryCard[]): void {
    const cards = records.gallery.list;
    const today = cards.map(card => {
      const now = builtIn.find(one =>
        card.shareid > 0
          ? one.shareid === card.shareid
          : one.shareid > 0 && one.id === card.id && one.roletype === card.roletype,
      );
      return now ? { ...card, shareid: now.shareid, name: now.name } : card;
    });
    if (JSON.stringify(today) !== JSON.stringify(cards)) this.initCGAllHeart(today);
  }

  /** Unlocks the card that belongs to a picture card. It is new, even if it was touched while it was locked. */
  static saveCGHeartItem(shareid: number, roletype: number): void {
    if (records.gallery.changeFirst({ shareid, roletype, state: 0 }, { state: 1, hot: 0 }))
      records.gallery.push();
  }

  /** A card of the gallery has been looked at. */
  static saveHeartHotItem(id: number, roletype: number): void {
    if (records.gallery.changeFirst({ id, roletype, hot: 0 }, { hot: 1 })) records.gallery.push();
  }

  static initBijiHot(cunlist: NoteMarker[]): void {
    records.noteMarkers.write(cunlist);
    records.noteMarkers.push();
  }

  /** A note has been read. */
  static saveBijiHot({ chapterId, id, roleType }: Omit<NoteMarker, 'hot'>): void {
    if (records.noteMarkers.changeFirst({ chapterId, id, roleType, hot: 0 }, { hot: 1 }))
      records.noteMarkers.push();
  }

  /** Marks the side story seen last. */
  static initFanHot(marker: { chapterId: number }): void {
    if (records.sideStory.read()?.chapterId !== marker.chapterId) records.sideStory.write(marker);
    records.sideStory.push();
  }

  private static here(): Place {
    const { chapterId, episodeId, step } = this.userCmd;
    return { chapterId, episodeId, step };
  }
}

/** A slot that has lost its place leads nowhere, and counts as empty. */
function repaired(slot: SaveSlot, empty: SaveSlot): SaveSlot {
  const isSound = ([name, value]: [string, unknown]): boolean =>
    !(name in empty) || typeof value === typeof empty[name as keyof SaveSlot];
  const sound = Object.fromEntries(Object.entries(slot).filter(isSound));
  const hasPlace = ['chapterId', 'episodeId', 'step'].every(name => name in sound);
  return { ...empty, ...sound, ...(hasPlace ? {} : { isCun: 0 }) };
}
