/** The notes book: Lira's diary, the gallery and the endings. A red point says where something is new. */
import { box, component, create, image, layout, tween, type View } from '#engine';
import { records } from '#game/base/records';
import { UserData } from '#game/base/UserData';
import { EGameEvent } from '#game/baseClass/event/EGameEvent';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
import { LayerManager } from '#game/baseClass/LayerManager';
import type { GalleryCard } from '#game/baseClass/vo/GalleryCard';
import type { NoteRecord } from '#game/baseClass/vo/NoteRecord';
import { ShareView } from '#game/common/cards/ShareView';
import { playClick, playRefusal } from '#game/common/soundinfo/taps';
import { AlterView } from '#game/common/ui/AlterView';
import { fitPage } from '#game/common/ui/fitPage';
import { GROUPS } from './cards';
import { DiaryPage } from './DiaryPage';
import { EndingsPage, GalleryPage } from './GalleryPage';
import { NoteInfo } from './NoteInfo';
import { footTab, giveWay, head, veil } from './parts';

const PAGES: (new () => View)[] = [DiaryPage, GalleryPage, EndingsPage];
/** The value of `UPDATEHOT` for each tab. */
const [NOTES, CARDS, ENDINGS] = [1, 2, 3];

export class NoteView extends layout(
  veil(),
  box(
    'box_main',
    {},
    image('mainbg', { skin: 'pack/system/bg3.png', y: 183 }),
    box('box_page', {}, component('diary', DiaryPage)),
    head('pack/system/directorybg1.png', '笔记'),
    footTab(['btnSelect1', 'btnSel1', 'redbtnPoint1'], 287, '平行时光'),
    footTab(['btnSelect2', 'btnSel2', 'redbtnPoint2'], 441, '心跳回忆'),
    footTab(['btnSelect3', 'btnSel3', 'redbtnPoint3'], 595, '结局收集'),
  ),
  component('shareview', ShareView),
) {
  /** By tab; the gallery and the endings are made when they are first chosen. */
  private readonly pages: View[] = [];

  resize(): void {
    this.maskbg.height = LayerManager.FitScreenLong;
    fitPage(this.box_main, 169, 1471);
  }

  onAdd(): void {
    tween.to(this.maskbg, { alpha: 0.9 }, 500);
    EventCenter.instance.on(EGameEvent.UPDATEHOT, this, this.UPDATEHOT);
    EventCenter.instance.on(EGameEvent.CHANGENOTEINFO, this, this.CHANGENOTEINFO);
    EventCenter.instance.on(EGameEvent.OPENSHAREUI, this, this.OPENSHAREUI);
    this.closebtn.on('click', this, this.closeClick);
    giveWay(this.closebtn);
    this.shareview.closeShare.on('click', this, this.closeShareClick);
    [this.btnSelect1, this.btnSelect2, this.btnSelect3].forEach((button, tab) => {
      button.on('click', this, () => {
        playClick();
        this.btnSelectClick(tab);
      });
    });
    this.pages.push(this.diary);
    this.btnSelectClick(0);
    this.UPDATEHOT(CARDS);
    this.UPDATEHOT(ENDINGS);
    void NoteInfo.loadNotes().then(() => this.openDiary());
  }

  /** The notes have loaded. The reader may have closed the book in the meantime. */
  private openDiary(): void {
    if (!this.parent) return;
    this.UPDATEHOT(NOTES);
    this.diary.open();
  }

  private btnSelectClick(tab: number): void {
    this.pages[tab] ??= this.box_page.addChild(create(PAGES[tab]));
    this.pages.forEach((page, i) => {
      page.visible = i === tab;
    });
    [this.btnSel1, this.btnSel2, this.btnSel3].forEach((mark, i) => {
      mark.visible = i === tab;
    });
    this.mainbg.skin = `pack/system/${tab === 0 ? 'bg3' : 'bg4'}.png`;
    UserData.report_click_otherbutton(1009 + tab);
  }

  private UPDATEHOT(what: number): void {
    if (what === NOTES) {
      NoteInfo.initRoleNote();
      this.redbtnPoint1.visible = records.noteMarkers.list.some(({ hot }) => hot === 0);
      this.diary.updateBijiHot();
      return;
    }
    NoteInfo.initCGHeart();
    const isNew = ({ state, hot }: GalleryCard): boolean => state === 1 && hot === 0;
    const endings = NoteInfo.cardsOf(GROUPS.endings);
    if (what === ENDINGS) this.redbtnPoint3.visible = endings.some(isNew);
    else
      this.redbtnPoint2.visible = NoteInfo.comHeartArr.some(card => isNew(card) && !endings.includes(card));
  }

  private CHANGENOTEINFO(note: NoteRecord): void {
    this.diary.read(note);
  }

  private OPENSHAREUI({ state, shareid }: GalleryCard): void {
    if (state === 1) {
      this.shareview.show();
      this.shareview.setData(`pack/share/share${shareid}.png`);
    } else {
      playRefusal();
      AlterView.smallPop('该CG还未获得，加油~');
    }
  }

  private closeShareClick(): void {
    this.shareview.close();
  }

  private closeClick(): void {
    playClick();
    GameStateManger.instance.changeGameStateTo(GameStateType.GS_note);
  }
}
