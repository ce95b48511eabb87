/**
 * The title. On its first showing it puts the reader back where the autosave left off and loads that chapter;
 * then it offers the way in.
 */
import { create, timer } from '#engine';
import { AppConfig } from '#game/base/AppConfig';
import { ChapterUpdate } from '#game/base/ChapterUpdate';
import { whenChapterIsHere } from '#game/base/chapters';
import { UserData } from '#game/base/UserData';
import { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
import { LayerManager } from '#game/baseClass/LayerManager';
import { ModuleManager } from '#game/baseClass/load/ModuleManager';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { SoundInfo1 } from '#game/common/soundinfo/SoundInfos';
import { AbstractLayer } from '#game/qv/framework/mvc/AbstractLayer';
import { LoginViewUI } from './LoginViewUI';

const TITLE_MUSIC = 56;

export class LoginView extends AbstractLayer {
  private gui: LoginViewUI | undefined;

  override onAdd(): void {
    const gui = create(LoginViewUI);
    this.gui = gui;
    this.resize(gui);
    LayerManager.ui.addChild(gui);
    UserData.isInLogin = true;
    gui.btn_start.on('click', this, this.startClick);
    gui.btn_menu.on('click', this, this.menuClick);
    this.baseBtnAni.btnAniType = 'SmallToBigType';
    this.baseBtnAni.allBtnVec.push(gui.btn_start);
    this.applySoundSwitch();
    if (UserData.isShowLoading) this.showReady();
    else this.showLoading(gui);
    timer.once(100, this, () => BaseSoundPlay.instance.playMusic(SoundInfo1.getUrlByIndex(TITLE_MUSIC)));
  }

  override onRemove(): void {
    super.onRemove();
    timer.clearAll(this);
    this.gui?.destroy();
    this.gui = undefined;
  }

  private resize(gui: LoginViewUI): void {
    gui.mainbg.height = LayerManager.FitScreenLong;
    for (const control of [gui.logo, gui.btn_start, gui.bar]) control.y += LayerManager.bOffset;
  }

  private applySoundSwitch(): void {
    const isMuted = AppConfig.totalSoundVol === 0;
    BaseSoundPlay.instance.soundMuted(isMuted);
    BaseSoundPlay.instance.musicMuted(isMuted);
  }

  /** Once after every start of the program. */
  private showLoading(gui: LoginViewUI): void {
    UserData.isShowLoading = true;
    UserData.isAuto = 0;
    gui.bar.start(gui.box_loading, () => this.showReady());
    UserData.setChapterList();
    UserData.initProgress();
    whenChapterIsHere(UserData.savedChapter, () => {
      UserData.restorePosition();
      ChapterUpdate.downloadFiles(share => {
        gui.bar.loaded = share;
      });
      UserData.initFanHot({ chapterId: 10012 });
    });
  }

  private showReady(): void {
    if (!this.gui) return;
    this.gui.box_loading.visible = false;
    this.gui.btn_start.visible = true;
    this.gui.btn_menu.visible = true;
    this.gui.ani2.play({ loop: true });
  }

  private startClick(): void {
    UserData.setBeginChapterTimer();
    BaseSoundPlay.instance.playSound(SoundInfo1.getUrlByIndex(59));
    ModuleManager.instance.OpenHallModule();
  }

  private menuClick(): void {
    BaseSoundPlay.instance.playSound(SoundInfo1.getUrlByIndex(23));
    GameStateManger.instance.changeGameStateTo(GameStateType.GS_mainSystem);
  }
}
