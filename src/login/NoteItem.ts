/** A note in the list: its beginning, and a red point until it has been read. */
import { image, label, layout } from '#engine';
import { records } from '#game/base/records';
import { UserData } from '#game/base/UserData';
import { EGameEvent } from '#game/baseClass/event/EGameEvent';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import type { NoteRecord } from '#game/baseClass/vo/NoteRecord';
import { playClick } from '#game/common/soundinfo/taps';
import { isOf } from './NoteInfo';

export class NoteItem extends layout(
  image({ skin: 'pack/system/kuangbg.png' }),
  image({ skin: 'pack/system/guidepoint.png', x: 22, y: 45 }),
  // Its first line; the others lie below what is shown.
  label('txt_title', {
    x: 52,
    y: 34,
    width: 490,
    height: 42,
    fontSize: 34,
    color: '#ffffff',
    leading: 20,
    wordWrap: true,
    overflow: 'hidden',
  }),
  image('btn_open', { skin: 'pack/system/openbg.png', x: 548, y: 30 }),
  image('warn', { skin: 'pack/system/redpoint.png', x: 572, y: 8 }),
) {
  private note: NoteRecord | undefined;

  resize(): void {
    this.width = 608;
    this.height = 112;
  }

  onAdd(): void {
    this.on('click', this, this.open);
  }

  setData(note: NoteRecord): void {
    this.note = note;
    this.txt_title.text = note.context;
    this.warn.visible = records.noteMarkers.list.some(marker => marker.hot === 0 && isOf(marker, note));
  }

  private open(): void {
    const { note } = this;
    if (!note) return;
    playClick();
    UserData.saveBijiHot(note);
    this.warn.visible = false;
    EventCenter.instance.event(EGameEvent.UPDATEHOT, 1);
    EventCenter.instance.event(EGameEvent.CHANGENOTEINFO, note);
  }
}
