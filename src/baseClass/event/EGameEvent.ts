/** The names under which the overlay windows hear of their states and data on the event bus. */
export class EGameEvent {
  static readonly baseName = 'EGameEvent';

  static readonly SystemEnter = 'EGameEventSystemEnter';
  static readonly SystemExit = 'EGameEventSystemExit';
  static readonly NoteEnter = 'EGameEventNoteEnter';
  static readonly NoteExit = 'EGameEventNoteExit';
  static readonly ChapterEnter = 'EGameEventChapterEnter';
  static readonly ChapterExit = 'EGameEventChapterExit';
  static readonly huiguEnter = 'EGameEventhuiguEnter';
  static readonly huiguExit = 'EGameEventhuiguExit';
  static readonly loadEnter = 'EGameEventloadEnter';
  static readonly loadExit = 'EGameEventloadExit';

  /** (tab number) Selects a tab of the chapter list. */
  static readonly ChapterData = 'EGameEventChapterData';
  /** (ChapterCmd) The chapter that the loading overlay is to bring. */
  static readonly loadData = 'EGameEventloadData';
  /** (GalleryCard) Opens a picture card of the notes book. */
  static readonly OPENSHAREUI = 'EGameEventOPENSHAREUI';
  /** (NoteRecord) Opens a note. */
  static readonly CHANGENOTEINFO = 'EGameEventCHANGENOTEINFO';
  /** (1 notes, 2 picture cards, 3 endings) Something new has been looked at. */
  static readonly UPDATEHOT = 'EGameEventUPDATEHOT';
}
