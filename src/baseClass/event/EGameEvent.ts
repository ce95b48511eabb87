/** The names under which the overlay windows hear of their states and data on the event bus. */
import type { ChapterCmd } from '../vo/ChapterCmd';
import type { GalleryCard } from '../vo/GalleryCard';
import type { NoteRecord } from '../vo/NoteRecord';
import { event } from './EventName';

export class EGameEvent {
  static readonly baseName = 'EGameEvent';

  static readonly SystemEnter = event('EGameEventSystemEnter');
  static readonly SystemExit = event('EGameEventSystemExit');
  static readonly NoteEnter = event('EGameEventNoteEnter');
  static readonly NoteExit = event('EGameEventNoteExit');
  static readonly ChapterEnter = event('EGameEventChapterEnter');
  static readonly ChapterExit = event('EGameEventChapterExit');
  static readonly huiguEnter = event('EGameEventhuiguEnter');
  static readonly huiguExit = event('EGameEventhuiguExit');
  static readonly loadEnter = event('EGameEventloadEnter');
  static readonly loadExit = event('EGameEventloadExit');

  /** Selects this tab of the chapter list. */
  static readonly ChapterData = event<number>('EGameEventChapterData');
  /** The chapter that the loading overlay is to bring. */
  static readonly loadData = event<ChapterCmd>('EGameEventloadData');
  /** Opens this picture card of the notes book. */
  static readonly OPENSHAREUI = event<GalleryCard>('EGameEventOPENSHAREUI');
  /** Opens this note. */
  static readonly CHANGENOTEINFO = event<NoteRecord>('EGameEventCHANGENOTEINFO');
  /** Where something new has been looked at: 1 notes, 2 picture cards, 3 endings. */
  static readonly UPDATEHOT = event<1 | 2 | 3>('EGameEventUPDATEHOT');
}
