/** A note of the notes book. */
import { BaseVo } from '#game/baseClass/BaseVo';

export class NoteInfoCmd extends BaseVo {
  /** 0 unread, 1 read. */
  state = 0;
  time = '';
  context = '';
  /** Within its chapter. */
  id = 0;
  chapterId = 0;
  /** Whose note: 1 Lira, 2 Teoric, 3 Halden, 4 Varen. */
  roleType = 1;
}
