/** The host app reads these texts, so do not rename or reorder the fields. */

import type { GalleryCard } from '#game/baseClass/vo/GalleryCard';
import type { SaveSlot } from '#game/baseClass/vo/SaveSlot';
import { DAMAGED, JsonRecord, ListRecord } from './JsonRecord';

/** Where in the story something happened. */
export interface Place {
  chapterId: number;
  episodeId: number;
  step: number;
}

/** What Varen, Halden and Teoric feel for her. */
export interface Affection {
  vr: number;
  hd: number;
  tqr: number;
}

/** A choice, with the affection that it brings. */
export interface HaoGanRecord extends Place, Affection {
  /** The chosen button, from 1. */
  selectid: number;
}

/** A row of dialogue that has been read, up to this line. */
export interface HuiGuRecord extends Place {
  flag: number;
}

/** Whether a note has been read. */
export interface NoteMarker {
  chapterId: number;
  id: number;
  /** Whose note: 1 Lira, 2 Teoric, 3 Halden, 4 Varen. */
  roleType: number;
  hot: number;
}

export const records = {
  saveSlots: new ListRecord<SaveSlot>('_saveStr', 'cunlist', 1),
  finishedChapters: new ListRecord<{ chapterId: number }>('_noteStr', 'note', 2),
  affection: new ListRecord<HaoGanRecord>('_haoganStr', 'haogan', 3),
  recap: new ListRecord<HuiGuRecord>('_huiguStr', 'huigu', 4),
  gallery: new ListRecord<GalleryCard>('_cgHeartStr', 'cgheart', 5),
  noteMarkers: new ListRecord<NoteMarker>('_bijiHotStr', 'bijihot', 6),
  sideStory: new JsonRecord<{ chapterId: number }>('_fanHotStr', 'fanhot', 8),
};

/** Keys that are deleted first when the device's storage is full: the recap and damaged records. */
export const isSpare = (key: string): boolean => key === records.recap.key || key.endsWith(DAMAGED);

/** Slots 2, 5 and 6 get their time, and with it their last member, when they are first written. */
export const emptySlots = (): SaveSlot[] =>
  [1, 2, 3, 4, 5, 6, 7, 8, 9].map(id => ({
    id,
    ...([2, 5, 6].includes(id) ? {} : { txtTime: '' }),
    headbg: '',
    isCun: 0,
    chapterId: 10001,
    episodeId: 1,
    step: 0,
    index: 0,
    itemPos: 0,
  }));
