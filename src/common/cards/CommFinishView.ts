/** The chapter's end card: records the chapter as read, and a tap leads to the next one. */

import { box, component, image, label, layout, timer, tween } from '#engine';
import { LAST_MAIN_CHAPTER } from '#game/base/chapterLists';
import { QuickUtils } from '#game/base/tools/QuickUtils';
import { UserData } from '#game/base/UserData';
import { EGameEvent } from '#game/baseClass/event/EGameEvent';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
import { LayerManager } from '#game/baseClass/LayerManager';
import { ChapterCmd } from '#game/baseClass/vo/ChapterCmd';
import { BannerType } from '#game/common/banners/BannerType';
import { openChapter } from '#game/common/chapter/openChapter';
import { black } from '#game/common/kit/parts';
import { setPlayer } from '#game/common/kit/player';
import { TapHint } from '#game/common/kit/TapHint';
import { DESIGN } from '#game/tool/design';

const SIDE_STORY_TAB = 3;
/** On a black screen a reader soon takes the chapter's end for the end of the game. */
const HINT = 2000;

export class CommFinishView extends layout(
  box(
    'box_main',
    {},
    image('maskbg', black),
    label('txt_context', { y: 771, width: 750, height: 88, fontSize: 40, color: '#fbf8f8', align: 'center' }),
    label('txt_context1', {
      x: 290,
      y: 1443,
      width: 423,
      height: 88,
      fontSize: 40,
      color: '#fbf8f8',
      align: 'right',
    }),
    component('tapHint', TapHint, { x: 310, y: 980 }),
  ),
) {
  resize(): void {
    const { FitScreenLong } = LayerManager;
    this.maskbg.height = FitScreenLong;
    for (const middle of [this.txt_context, this.tapHint]) QuickUtils.correctVFromBottom(middle);
    this.txt_context1.y += FitScreenLong - DESIGN.height;
  }

  reset(): void {
    this.txt_context.alpha = 0;
    this.txt_context1.alpha = 0;
    this.visible = false;
  }

  onAdd(): void {
    this.maskbg.on('click', this, this.changeChapter);
  }

  setData(text: string): void {
    const { chapterId } = UserData.userCmd;
    const bus = EventCenter.instance;
    bus.event(EventCenter.STOPAUTO, true);
    setPlayer({ auto: false, taps: false });
    UserData.saveNoteProgress();
    this.visible = true;
    this.txt_context.text = text;
    const ended = (): void => tween.to(this.txt_context1, { alpha: 1 }, 500);
    tween.to(this.txt_context, { alpha: 1 }, 500, { ended });
    UserData.sendRequest(chapterId, 2);
    if (chapterId > LAST_MAIN_CHAPTER) {
      timer.once(2000, this, this.openSideStories);
    } else {
      this.txt_context1.text = chapterId === LAST_MAIN_CHAPTER ? '完......' : '未完待续......';
      if (chapterId === LAST_MAIN_CHAPTER) UserData.isNewGame = true;
      else this.tapHint.wait(HINT);
    }
    UserData.getBeginChapterTimer();
    bus.event(EventCenter.FINISH_CHAPTER, chapterId);
  }

  private changeChapter(): void {
    if (GameStateManger.instance.isOpen(GameStateType.GS_loading)) return;
    BannerType.setChapterSum(0);
    const next = UserData.chapterlist.find(row => row.chapter === UserData.userCmd.chapterId + 1);
    if (!next) return;
    next.state = 1;
    UserData.localSaveChapterInfo(String(next.chapter));
    openChapter(new ChapterCmd({ chapter: next.chapter, epsiode: 1, state: 1 }));
  }

  /** The reader may have opened the chapter list in the meantime. */
  private openSideStories(): void {
    const { instance } = GameStateManger;
    if (!instance.isOpen(GameStateType.GS_chapter)) instance.changeGameStateTo(GameStateType.GS_chapter);
    EventCenter.instance.event(EGameEvent.ChapterData, SIDE_STORY_TAB);
  }
}
