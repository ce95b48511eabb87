/**
 * The chapter player. It opens the chapter in which the reader stands, hands taps and swipes to it, plays on by
 * itself when asked to, and saves the position every ten seconds.
 */

import { clock, create, dispose, registry, timer, tween } from '#engine';
import { FIRST_CHAPTER, LAST_MAIN_CHAPTER } from '#game/base/chapterLists';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { EGameEvent } from '#game/baseClass/event/EGameEvent';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { BaseChapterMange } from '#game/common/chapter/BaseChapterMange';
import { ChapterUpdate } from '#game/common/chapter/ChapterUpdate';
import { GameTools } from '#game/common/chapter/GameTools';
import { FingerScript } from '#game/common/finger/FingerScript';
import { ModuleManager } from '#game/common/load/ModuleManager';
import { playClick } from '#game/common/soundinfo/taps';
import { AlterView } from '#game/common/ui/AlterView';
import { AbstractLayer } from '#game/qv/framework/mvc/AbstractLayer';
import { DESIGN } from '#game/tool/design';
import { HallViewUI } from '../ui/HallViewUI';
import { AutoPlay } from './AutoPlay';

/**
 * The back button rests at this opacity over a scene and goes to 1 while backClick asks its
 * question.
 */
const FAINT = 0.7;
/** Of the buttons over a comic, where the words can come to rest below them. */
const SEE_THROUGH = 0.3;
const SAVE_EVERY = 10000;
/** As high as a banner, and a little air. */
const ABOVE_THE_BUTTONS = 194;
const SAVE_TAB = 2;

/**
 * The shape playChapter expects of a registered chapter class. It is a compile-time promise about
 * the registry, so a class with another constructor would not be caught here.
 */
type Manager = new (home: HallViewUI['chapter']) => BaseChapterMange;

export class HallView extends AbstractLayer {
  gui: HallViewUI | undefined;
  private finger: FingerScript | undefined;
  /**
   * Undefined between closeChapter and playChapter, and it stays so when no class is found for the
   * chapter. Hence the optional calls.
   */
  private manager: BaseChapterMange | undefined;
  private autoPlay: AutoPlay | undefined;

  override onAdd(): void {
    const gui = create(HallViewUI);
    this.gui = gui;
    this.resize(gui);
    LayerManager.ui.addChild(gui);
    // The arrow reads the manager at each call, so autoplay follows the reader into another
    // chapter without being built again.
    this.autoPlay = new AutoPlay(gui, () => this.manager?.autoPlay());
    this.addEvent(gui);
    gui.btn_back.alpha = FAINT;
    this.finger = new FingerScript(gui, this);
    // Must come before openChapter, which copies the step and chooses the manager by chapter, and
    // before the banner group opens, which also looks at the chapter.
    if (UserData.isNewGame) this.beginNewGame();
    this.openChapter();
    gui.bannerGroup.open();
    UserData.isInLogin = false;
    // Registered with this view as caller, which is what lets clearAll(this) in onRemove stop the
    // saving.
    timer.loop(SAVE_EVERY, this, GameTools.saveAutoProgress);
  }

  /**
   * Events and timers go first, so that none of them calls into a view half taken down. The
   * chapter is closed while the gui it was built into still exists, and the gui is destroyed last.
   */
  override onRemove(): void {
    super.onRemove();
    EventCenter.instance.offAll(this);
    timer.clearAll(this);
    this.finger?.onRemove();
    this.autoPlay?.onRemove();
    this.gui?.bannerGroup.onRemove();
    this.closeChapter();
    if (this.gui) dispose(this.gui);
    this.gui?.destroy();
    this.gui = undefined;
  }

  /**
   * Taps do not ask isStopFinger as the swipes do. A scene holds them back through box_click, but
   * AUTOMOUSECLICK comes straight here and passes that by.
   */
  mouseClick(): void {
    this.manager?.mouseClick();
  }

  // The swipe recogniser reports here. Nothing reaches the chapter while a transition runs.

  mouseMove(offset: number, fingerDir: FingerDir): void {
    if (!this.finger?.isStopFinger) this.manager?.mouseMove(offset, fingerDir);
  }

  slowMouseMove(offset: number, fingerDir: FingerDir): void {
    if (!this.finger?.isStopFinger) this.manager?.slowMouseMove(offset, fingerDir);
  }

  mouseUp(fingerDir: FingerDir): void {
    if (!this.finger?.isStopFinger) this.manager?.mouseUp(fingerDir);
  }

  /**
   * Fits the layout to the real screen. On one 200 taller than the design, box_auto moves down by
   * 200 and the banner lies 194 above its new place. The shift is added to y, so this may run once
   * per gui.
   */
  private resize(gui: HallViewUI): void {
    const height = LayerManager.FitScreenLong;
    for (const full of [gui, gui.box_click, gui.automask]) full.height = height;
    gui.width = DESIGN.width;
    gui.box_auto.y += height - DESIGN.height;
    gui.bannerGroup.y = gui.box_auto.y - ABOVE_THE_BUTTONS;
  }

  /**
   * Bus listeners carry this view as caller, and onRemove takes them off together with
   * offAll(this). A listener added with another caller would outlive the view.
   */
  private addEvent(gui: HallViewUI): void {
    const bus = EventCenter.instance;
    bus.on(EventCenter.TOPCLICKEVENT, this, this.TOPCLICKEVENT);
    bus.on(EventCenter.CHANGEFINGERSTATE, this, this.CHANGEFINGERSTATE);
    bus.on(EventCenter.ISSTOPBUFFER, this, this.ISSTOPBUFFER);
    bus.on(EventCenter.PLAY_MOUSEUP, this, this.mouseUp);
    bus.on(EventCenter.AUTOMOUSECLICK, this, this.mouseClick);
    bus.on(EventCenter.HIDEHALLBTN, this, this.HIDEHALLBTN);
    bus.on(EventCenter.OPENAUTO, this, this.OPENAUTO);
    bus.on(EventCenter.ChangeChapter, this, this.ChangeChapter);
    bus.on(EventCenter.SHOW_BANNER, this, this.onShowBanner);
    bus.on(EventCenter.FINISH_CHAPTER, this, this.onFinishChapter);
    gui.box_click.on('click', this, this.mouseClick);
    gui.btn_back.on('click', this, this.backClick);
    gui.btn_menu.on('click', this, this.menuClick);
    gui.btn_save.on('click', this, this.saveClick);
    gui.btn_huigu.on('click', this, this.huiguClick);
    this.baseBtnAni.btnAniType = 'SmallToBigType';
    this.baseBtnAni.allBtnVec.push(gui.btn_back, gui.btn_menu);
  }

  /**
   * While a scene takes taps itself, box_click is deaf, so one tap is not also handed to
   * mouseClick.
   */
  private TOPCLICKEVENT(isSceneTapped: boolean): void {
    if (this.gui) this.gui.box_click.mouseEnabled = !isSceneTapped;
  }

  private CHANGEFINGERSTATE(isStopped: boolean): void {
    if (this.finger) this.finger.isStopFinger = isStopped;
  }

  private ISSTOPBUFFER(isStopped: boolean): void {
    this.finger?.stopBuffer(isStopped);
  }

  private HIDEHALLBTN(isHidden: boolean): void {
    if (!this.gui) return;
    const { btn_back, btn_menu, btn_save, btn_huigu } = this.gui;
    for (const button of [btn_back, btn_menu, btn_save, btn_huigu]) button.visible = !isHidden;
  }

  /** A scene has begun, or a comic. */
  private OPENAUTO(isScene: boolean): void {
    if (!this.gui) return;
    const { btn_back, btn_menu, btn_save, btn_huigu } = this.gui;
    for (const button of [btn_menu, btn_save, btn_huigu]) button.alpha = isScene ? 1 : SEE_THROUGH;
    btn_back.alpha = isScene ? FAINT : SEE_THROUGH;
  }

  /**
   * Chapter 1 depends on this event: the banner group skips the first chapter both on opening and
   * on a change of chapter. begin sets the count back to 0 before it shows anything.
   */
  private onShowBanner(): void {
    this.gui?.bannerGroup.begin();
  }

  /** After a side story there is no panel: its last words stay until the list of chapters opens. */
  private onFinishChapter(chapterId: number): void {
    if (chapterId <= LAST_MAIN_CHAPTER) this.gui?.finishBannerGroup.open(chapterId);
  }

  /** The loading overlay has brought another chapter and placed the reader in it. */
  private ChangeChapter(): void {
    // By now the position names the new chapter, and the banner group decides by it. The old
    // manager is closed before the next is opened, or two of them would share gui.chapter.
    this.gui?.bannerGroup.changeChapter();
    this.gui?.finishBannerGroup.close();
    this.closeChapter();
    this.openChapter();
  }

  /** Starts again from chapter 1. */
  private beginNewGame(): void {
    // Cleared at once, so that the next opening of the player goes on from the saved position.
    UserData.isNewGame = false;
    UserData.huiguStr = '';
    // The position still names the chapter that has ended.
    ChapterUpdate.clearTextureRes();
    UserData.userCmd.chapterId = FIRST_CHAPTER;
    UserData.userCmd.episodeId = 1;
    // Not 0, so playChapter leaves this step alone.
    UserData.setStep(121);
    ChapterUpdate.downloadFiles(() => {});
  }

  private openChapter(): void {
    const { userCmd } = UserData;
    // userCmd is what playChapter reads, so both values have to be copied before it runs.
    userCmd.step = UserData.Step;
    userCmd.index = UserData.Index;
    // The last chapter may have switched off taps, swipes or buttons.
    this.TOPCLICKEVENT(false);
    this.CHANGEFINGERSTATE(false);
    this.HIDEHALLBTN(false);
    this.autoPlay?.reset();
    // An error in a scene is reported, but the reader can still go to another chapter.
    clock.call(this, this.playChapter);
  }

  /**
   * Finds the class by name: chapter 10001 gives ChapterManger_1. Creating the manager is what
   * starts the chapter.
   */
  private playChapter(): void {
    const { userCmd } = UserData;
    const Found = registry.find<Manager>(`ChapterManger_${userCmd.chapterId - 10000}`);
    // A chapter without a registered class leaves the manager undefined, and taps and swipes then
    // do nothing.
    if (!Found || !this.gui) return;
    const isFirst = userCmd.chapterId === FIRST_CHAPTER;
    // Step 0 in the first episode means that nothing has been read yet. The story starts at row
    // 120, because the lower rows belong to the night, which comes later.
    if (isFirst && userCmd.episodeId === 1 && userCmd.step === 0) UserData.setStep(120);
    this.manager = create(Found, this.gui.chapter);
    // Chapter 1 reports its step, the others their index. Sent after the jump above, so a fresh
    // start reports 120 and not 0.
    EventCenter.instance.event(EventCenter.SHOWAUTOCURRSTEP, isFirst ? userCmd.step : userCmd.index);
    ChapterUpdate.loadYuYinSound();
  }

  /**
   * Also runs without a manager, and then just silences the sounds. The state of the steps is
   * reached through the manager, so it is cleared before the reference is dropped.
   */
  private closeChapter(): void {
    BaseSoundPlay.instance.clearAllSound();
    this.manager?.chapter.steps.clearuiState();
    this.manager?.onRemove();
    this.manager = undefined;
  }

  private backClick(): void {
    if (!this.gui) return;
    playClick();
    const { btn_back } = this.gui;
    // Remembered because it differs: 0.7 over a scene, 0.3 over a comic. Staying brings back
    // whichever it was.
    const { alpha } = btn_back;
    tween.to(btn_back, { alpha: 1 }, 500);
    AlterView.popAlter({
      title: '确认返回标题画面吗？',
      content: '不要忘记存档，喜欢本作的话就分享给小伙伴吧～',
      cancelText: '退出阅读',
      // The roles are turned round: cancel leaves the story and confirm stays. The position is
      // saved before leaving, since the last timed save may be almost ten seconds old.
      cancel: () => {
        GameTools.saveAutoProgress();
        ModuleManager.instance.OpenLoginModule();
      },
      confirmText: '再看看',
      confirm: () => tween.to(btn_back, { alpha }, 500),
    });
  }

  private menuClick(): void {
    playClick();
    GameStateManger.instance.changeGameStateTo(GameStateType.GS_mainSystem);
  }

  private saveClick(): void {
    playClick();
    GameStateManger.instance.changeGameStateTo(GameStateType.GS_chapter);
    // Follows the change of state and tells the chapter panel which tab to open.
    EventCenter.instance.event(EGameEvent.ChapterData, SAVE_TAB);
    UserData.report_click_otherbutton(1002);
  }

  private huiguClick(): void {
    playClick();
    GameStateManger.instance.changeGameStateTo(GameStateType.GS_huigu);
    UserData.report_click_otherbutton(1003);
  }
}
