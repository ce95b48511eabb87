/** What else could be asked of the reader's data. */
import { records } from '#game/base/records';
import { UserData } from '#game/base/UserData';

export class MoreUserData extends UserData {
  static get bijiHotStr(): string | null {
    return records.noteMarkers.text;
  }

  static get fanHotStr(): string | null {
    return records.sideStory.text;
  }

  /** Moves the marker to another side story, if there is one. */
  static saveFanHot({ chapterId }: { chapterId: number }): void {
    const marker = records.sideStory.read();
    if (marker && marker.chapterId !== chapterId) this.initFanHot({ chapterId });
  }

  /** As its row in the chapter list says it. */
  static getChapterName(_chapterid: number): string | null {
    const row = this.chapterlist.find(({ chapter }) => chapter === _chapterid);
    return row ? `${row.titleName} ${row.txtContext}` : null;
  }
}
