/** The chapter's title card: number and title over a dark veil. */
import { box, image, label, layout, timer, tween } from '#engine';
import { spokenNumber } from '#game/base/chapterLists';
import { QuickUtils } from '#game/base/tools/QuickUtils';
import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import { black } from '#game/common/kit/parts';

export class StartGameView extends layout(
  image('maskbg', { ...black, alpha: 0.6, mouseEnabled: true }),
  box(
    'box_main',
    { y: 648 },
    image({ x: 115, y: 154, width: 519, skin: 'pack/common/linebg2.png', sizeGrid: '0,23,0,24' }),
    label('txt_title', { width: 750, height: 162, fontSize: 80, color: '#fbf8f8', align: 'center' }),
    label('txt_context', { y: 165, width: 750, height: 88, fontSize: 50, color: '#fbf8f8', align: 'center' }),
  ),
) {
  resize(): void {
    this.maskbg.height = LayerManager.FitScreenLong;
    QuickUtils.correctVFromBottom(this.box_main);
  }

  reset(): void {
    this.visible = false;
  }

  /** Shows the current chapter, and calls back when the card has faded. */
  setData(caller: object, callback: () => void): void {
    const { chapterId } = UserData.userCmd;
    UserData.sendRequest(chapterId, 1);
    const title = UserData.chapterlist.find(row => row.chapter === chapterId)?.txtContext ?? '';
    this.txt_title.text = spokenNumber(chapterId);
    this.txt_context.text = title.replace(/[《》]/g, '');
    this.visible = true;
    const ended = (): void => {
      // It stays where it is, and must not catch the taps of the scene.
      this.visible = false;
      callback.call(caller);
    };
    timer.once(1500, this, () => tween.to(this, { alpha: 0 }, 500, { ended }));
  }
}
