/** The chapters from the first to the last, and on a second tab the places that the reader has saved. */

import { box, image, layout, list, Skeleton, tween } from '#engine';
import { SaveTools } from '#game/base/SaveTools';
import { UserData } from '#game/base/UserData';
import { EGameEvent } from '#game/baseClass/event/EGameEvent';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
import { LayerManager } from '#game/baseClass/LayerManager';
import type { SaveSlot } from '#game/baseClass/vo/SaveSlot';
import { screen } from '#game/common/kit/parts';
import { playClick } from '#game/common/soundinfo/taps';
import { fitPage } from '#game/common/ui/fitPage';
import { ChapterItem } from './ChapterItem';
import { CunItem, ReadItem } from './CunItem';
import { footTab, giveWay, head, showRows, sideTab, veil } from './parts';

/**
 * Two separate pairs that share the numbers 1 and 2: CHAPTERS and SLOTS belong to showTab, SAVING
 * and READING to showPage. Both methods take a plain number, so the type checker won't notice if
 * they are mixed up.
 */
const CHAPTERS = 1;
const SLOTS = 2;
const SAVING = 1;
const READING = 2;

/**
 * Both slot lists lie in the same place; showPage makes sure that only one of them is visible.
 */
const slots = { x: 132, y: 141, width: 592, height: 946, spaceY: 10, glide: 0.58 };

export class ChapterView extends layout(
  veil(),
  box(
    'box_main',
    { x: 0 },
    box(
      'box_chapter',
      { width: 757, height: 1331 },
      image('mainbg', { skin: 'pack/system/bg4.png', y: 183 }),
      list('list_chapter', { x: 55, y: 319, width: 640, height: 917, spaceY: 10 }),
      image({ skin: 'pack/system/line4.png', y: 1235 }),
      box('box_roleSk', { ...screen, alpha: 0, mouseEnabled: false }),
    ),
    box(
      'box_cun',
      { y: 181 },
      image({ skin: 'pack/system/cunbg.png' }),
      image({ skin: 'pack/system/guideline.png', x: 60, y: 130 }),
      image({ skin: 'pack/system/guideline.png', x: 60, y: 374 }),
      sideTab(['btnSave', 'roleSel1', 'redpoint1'], 190, '保存存档'),
      sideTab(['btnRead', 'roleSel2', 'redpoint2'], 414, '读取存档'),
      list('panel_cun', slots),
      list('panel_read', slots),
    ),
    head('pack/system/directorybg3.png', '篇章'),
    footTab(['btnChapter', 'change1', 'redbg1'], 441, '章节选择'),
    footTab(['btnCun', 'change2', 'redbg2'], 595, '存档'),
  ),
) {
  resize(): void {
    this.maskbg.height = LayerManager.FitScreenLong;
    fitPage(this.box_main, 169, 1471);
  }

  /**
   * setChapterList comes before the rows are shown, because they are taken from
   * UserData.chapterlist. The first tab is chosen with showTab and not with btnSelectClick, so
   * merely opening the window isn't reported as a tap.
   */
  onAdd(): void {
    tween.to(this.maskbg, { alpha: 0.9 }, 500);
    UserData.setChapterList();
    showRows(this.list_chapter, ChapterItem, UserData.chapterlist);
    this.showFigure();
    this.showTab(CHAPTERS);
    this.showPage(SAVING);
    // Sent by a CunItem once the reader has confirmed; the item itself writes nothing.
    EventCenter.instance.on(EventCenter.SAVEPROGRESS, this, this.SAVEPROGRESS);
    EventCenter.instance.on(EGameEvent.ChapterData, this, this.ChapterData);
    this.closebtn.on('click', this, this.closeClick);
    giveWay(this.closebtn);
    this.btnChapter.on('click', this, this.chapterClick);
    this.btnCun.on('click', this, this.cunClick);
    this.btnSave.on('click', this, this.saveClick);
    this.btnRead.on('click', this, this.readClick);
  }

  /** Whoever opened the window chooses the tab. Side stories have none. */
  private ChapterData(tab: number): void {
    // Any other value leaves the chapters showing, as onAdd set them. This way in is reported like
    // a tap on the tab.
    if (tab === SLOTS) this.btnSelectClick(SLOTS);
  }

  private chapterClick(): void {
    playClick();
    this.btnSelectClick(CHAPTERS);
  }

  private cunClick(): void {
    playClick();
    this.btnSelectClick(SLOTS);
  }

  /**
   * The path for a choice of tab that should be counted: it switches, then reports 1012 for the
   * chapters or 1013 for the slots.
   */
  private btnSelectClick(tab: number): void {
    this.showTab(tab);
    UserData.report_click_otherbutton(tab === CHAPTERS ? 1012 : 1013);
  }

  private showTab(tab: number): void {
    this.box_chapter.visible = this.change1.visible = tab === CHAPTERS;
    this.box_cun.visible = this.change2.visible = tab === SLOTS;
    // Most readers only need the chapters, so the slots are made when their tab is first opened.
    if (tab === SLOTS) this.flashData();
  }

  private saveClick(): void {
    playClick();
    this.showPage(SAVING);
  }

  private readClick(): void {
    playClick();
    this.showPage(READING);
  }

  /**
   * Highlight and list change together. Neither list is filled here; flashData has filled both by
   * the time the slots can be seen.
   */
  private showPage(page: number): void {
    this.roleSel1.visible = this.panel_cun.visible = page === SAVING;
    this.roleSel2.visible = this.panel_read.visible = page === READING;
  }

  /**
   * Saves first and rebuilds the rows afterwards, so that both pages show the slot as it is now. A
   * slot used for the first time thereby also turns up on the reading page.
   */
  private SAVEPROGRESS({ id }: SaveSlot): void {
    SaveTools.saveProgress(id);
    this.flashData();
  }

  /**
   * The saving page shows every slot, the reading page only those in use: with isCun at 1, 0 and 1
   * there are three rows on the first and two on the second. Without any slots both lists are
   * empty.
   */
  private flashData(): void {
    const all = UserData.saveSlots ?? [];
    const used = all.filter(slot => slot.isCun === 1);
    showRows(this.panel_cun, CunItem, all);
    showRows(this.panel_read, ReadItem, used);
  }

  /** The heroine looks up from the corner. */
  private showFigure(): void {
    const figure = this.box_roleSk.addChild(new Skeleton());
    Object.assign(figure, { x: 100, y: 1700 });
    // Loading takes its time, so the loop starts in the callback, and only if the figure has come.
    // The fade below doesn't wait for it.
    figure.load('res/swfs/girl.sk', hasCome => hasCome && figure.play(0, { loop: true }));
    tween.to(this.box_roleSk, { alpha: 1 }, 500);
  }

  private closeClick(): void {
    playClick();
    GameStateManger.instance.changeGameStateTo(GameStateType.GS_chapter);
  }
}
