/** A save slot. On the saving page a tap writes the reading position into it, on the other it takes the reader there. */
import { button, image, label, layout } from '#engine';
import { spokenNumber } from '#game/base/chapterLists';
import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { ChapterCmd } from '#game/baseClass/vo/ChapterCmd';
import type { SaveSlot } from '#game/baseClass/vo/SaveSlot';
import { openChapter } from '#game/common/chapter/openChapter';
import { playRefusal } from '#game/common/soundinfo/taps';
import { AlterView } from '#game/common/ui/AlterView';

/**
 * The id of the slot that the reader can load but not overwrite by hand.
 */
const AUTOSAVE = 1;

export class CunItem extends layout(
  image('cunbg', { skin: 'pack/system/cunbg1.png' }),
  image('cunbg2', { skin: 'pack/system/cunbg2.png', visible: false }),
  image('headbg', { x: 6, y: 7, width: 154, height: 154 }),
  label('txtTtile', { x: 197, y: 34, width: 330, height: 63, fontSize: 34, color: '#ffffff' }),
  label('txrContext', {
    x: 197,
    y: 106,
    width: 370,
    height: 40,
    fontSize: 24,
    color: '#ffe9b8',
  }),
  button('btn_go', { skin: 'pack/system/cunbtn.png', x: 536, y: 64 }),
) {
  /**
   * Protected because ReadItem works on it too. Undefined until setData has run, so both classes
   * check it before use.
   */
  protected slot: SaveSlot | undefined;

  resize(): void {
    this.width = 592;
    this.height = 175;
  }

  onAdd(): void {
    // In a ReadItem this finds the overriding goClick, so the subclass needs no onAdd of its own.
    this.on('click', this, this.goClick);
  }

  setData(slot: SaveSlot): void {
    this.slot = slot;
    const isUsed = slot.isCun === 1;
    this.cunbg.visible = isUsed;
    this.cunbg2.visible = !isUsed;
    this.txrContext.text = slot.txtTime ?? '';
    this.txtTtile.text = isUsed ? titleOf(slot) : '暂无存档';
    // An empty slot has no time to show below, so its title moves down from 34 to 66.
    this.txtTtile.y = isUsed ? 34 : 66;
    // The picture depends only on whether the id is even: slot 4 gets lira, slot 3 gets
    // beatShare1.
    this.headbg.skin = isUsed ? `pack/share/${slot.id % 2 === 0 ? 'lira' : 'beatShare1'}.png` : '';
  }

  /**
   * Writes nothing itself. After the confirmation it sends the slot out, and ChapterView saves and
   * redraws the rows.
   */
  protected goClick(): void {
    const { slot } = this;
    if (!slot) return;
    if (slot.id === AUTOSAVE) {
      playRefusal();
      AlterView.smallPop('此位置为自动存档，不能手动保存');
      return;
    }
    AlterView.popAlter({
      title: '确定保存该条存档吗?',
      content: slot.isCun === 1 ? '此位置已有存档，保存将覆盖存档' : '此位置暂无存档，保存存档',
      confirm: () => EventCenter.instance.event(EventCenter.SAVEPROGRESS, slot),
    });
  }
}

export class ReadItem extends CunItem {
  /**
   * There is no refusal for the autosave here, as reading it is allowed.
   */
  protected override goClick(): void {
    AlterView.popAlter({
      title: '确定读取该条存档吗?',
      content: '读取存档，将覆盖当前进度',
      confirm: () => this.read(),
    });
  }

  private read(): void {
    const { slot } = this;
    if (!slot) return;
    const { chapterId, episodeId, step, index, itemPos } = slot;
    UserData.setBeginChapterTimer();
    // The key is spelled epsiode here although the slot says episodeId, hence the renaming by
    // hand.
    const place = { chapter: chapterId, epsiode: episodeId, step, index, itemPos };
    openChapter(new ChapterCmd({ ...place, state: 1, isSaved: true }));
  }
}

/**
 * The chapter's number in words comes first. If that is empty, the title of the side story with
 * this chapter is used, and if there is none, nothing. The autosave gets its prefix in each of
 * these cases.
 */
function titleOf({ id, chapterId }: SaveSlot): string {
  const sideStory = UserData.fanlist.find(row => row.chapter === chapterId)?.titleName ?? '';
  return `${id === AUTOSAVE ? '自动存档-' : ''}${spokenNumber(chapterId) || sideStory}`;
}
