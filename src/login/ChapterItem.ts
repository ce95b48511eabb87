/** A chapter in the list: opens at its beginning, or says what has to be read first. */
import { box, image, label, layout } from '#engine';
import { UserData } from '#game/base/UserData';
import { variant } from '#game/base/variant';
import { ChapterCmd } from '#game/baseClass/vo/ChapterCmd';
import { BannerType } from '#game/common/banners/BannerType';
import { openChapter } from '#game/common/chapter/openChapter';
import { playClick, playRefusal } from '#game/common/soundinfo/taps';
import { AlterView } from '#game/common/ui/AlterView';

/**
 * Spread first into both labels, so what follows can override it: txttitle1 replaces the white
 * with its own colour.
 */
const centred = { color: '#ffffff', align: 'center', valign: 'middle', overflow: 'hidden' } as const;

export class ChapterItem extends layout(
  box(
    'box_click',
    { width: 640, height: 180 },
    image('itembg', { skin: 'pack/system/kuang4.png' }),
    label('txttitle1', { ...centred, x: 237, y: 25, width: 337, height: 50, fontSize: 34, color: '#ffe9b8' }),
    label('txttitle2', { ...centred, x: 170, y: 80, width: 460, height: 63, fontSize: 46 }),
  ),
) {
  private chapter: ChapterCmd | undefined;

  onAdd(): void {
    this.box_click.on('click', this, this.skipClick);
  }

  setData(chapter: ChapterCmd): void {
    this.chapter = chapter;
    this.txttitle1.text = chapter.titleName;
    this.txttitle2.text = chapter.txtContext;
    // Any state but 1 dims the row to 0.6, yet the row goes on taking taps, because skipClick has
    // to answer them with a reason.
    this.box_click.alpha = chapter.state === 1 ? 1 : 0.6;
  }

  private skipClick(): void {
    const { chapter } = this;
    if (!chapter) return;
    // Where there is a host, a locked chapter passes this check and opens like any other.
    if (chapter.state !== 1 && !variant.hasHost) {
      playRefusal();
      AlterView.smallPop('阅读上一章后解锁本章~');
      return;
    }
    playClick();
    // Kept as a function because it runs either at once or only after the reader has confirmed.
    const open = (): void => {
      UserData.setBeginChapterTimer();
      openChapter(new ChapterCmd(chapter));
      BannerType.setChapterSum(0);
    };
    // The question is asked only when isOnTheWay is set, since opening from the beginning then
    // overwrites the current progress.
    if (!UserData.isOnTheWay) open();
    else
      AlterView.popAlter({
        title: '确定从头阅读本章吗?',
        content: '将覆盖当前进度，不要忘记存档～',
        confirm: open,
      });
  }
}
