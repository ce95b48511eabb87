/**
 * The title. On its first showing it puts the reader back where the autosave left off and loads that chapter;
 * then it offers the way in.
 */
import { type Control, create, dispose, shell, timer } from '#engine';
import { settings } from '#game/base/settings';
import { UserData } from '#game/base/UserData';
import { variant } from '#game/base/variant';
import { AppConfig } from '#game/baseClass/AppConfig';
import { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { BannerType } from '#game/common/banners/BannerType';
import { ChapterUpdate } from '#game/common/chapter/ChapterUpdate';
import { whenChapterIsHere } from '#game/common/chapter/chapters';
import { ModuleManager } from '#game/common/load/ModuleManager';
import { SoundInfo1 } from '#game/common/soundinfo/SoundInfos';
import { playClick, playRefusal } from '#game/common/soundinfo/taps';
import { AlterView } from '#game/common/ui/AlterView';
import { AbstractLayer } from '#game/qv/framework/mvc/AbstractLayer';
import { LoginViewUI } from './LoginViewUI';
import { NoteInfo } from './NoteInfo';
import { PhoneLogin } from './PhoneLogin';
import { TitleBanners } from './TitleBanners';

const TITLE_MUSIC = 56;
/** The highest place of the logo's middle. */
const UNDER_THE_EDGE = 190;
/** Where the banners begin at the earliest while a phone number is asked for. */
const BELOW_THE_FORM = 836;

export class LoginView extends AbstractLayer {
  private gui: LoginViewUI | undefined;
  /**
   * One set of banners for the whole view. It is made when first needed and handed from the phone
   * form to the title. Whether it exists also tells showReady if someone has already brought it.
   */
  private banners: TitleBanners | undefined;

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
    // The picture delays everything in begin by a second; where there is a host it is left out.
    if (BannerType.flashScreen && !variant.hasHost) this.showFlashScreen(gui);
    else this.begin(gui);
  }

  override onRemove(): void {
    super.onRemove();
    // Drops the delayed start and the delayed music, which would otherwise run for a title that is
    // gone. Clearing gui and banners below does the same for later callbacks, which check these
    // fields.
    timer.clearAll(this);
    if (this.gui) dispose(this.gui);
    this.gui?.destroy();
    this.gui = undefined;
    this.banners = undefined;
  }

  private resize(gui: LoginViewUI): void {
    const { FitScreenLong, bOffset } = LayerManager;
    gui.mainbg.y = FitScreenLong / 2;
    // Enlarges the background on long screens but never shrinks it: a picture 1000 high on a
    // screen of 1200 gets 1.2, on one of 900 it stays at 1.
    gui.mainbg.scale = Math.max(1, FitScreenLong / gui.mainbg.height);
    gui.flashScreen_img.height = FitScreenLong;
    for (const control of [gui.logo, gui.btn_start, gui.bar]) control.y += bOffset;
    // Has to follow the shift above, since a negative bOffset can push the logo too high: from 200
    // with an offset of -50 it would land at 150 and is put back to 190.
    gui.logo.y = Math.max(gui.logo.y, UNDER_THE_EDGE);
  }

  /** A picture alone, before anything else. */
  private showFlashScreen(gui: LoginViewUI): void {
    gui.flashScreen_img.skin = 'pack/login/logobg.png';
    gui.flashScreen_img.visible = true;
    timer.once(1000, this, () => {
      gui.flashScreen_img.visible = false;
      this.begin(gui);
    });
  }

  /**
   * The phone form doesn't hold up the rest: sound, loading and music start beneath it. The mute
   * switches are set before the music is asked for.
   */
  private begin(gui: LoginViewUI): void {
    if (shell() && !UserData.getIsRegister(UserData.getLocalRegisterInfo())) this.askForPhone(gui);
    this.applySoundSwitch();
    // The flag outlives this view, so when the title is shown again it skips loading and goes
    // straight to the buttons.
    if (UserData.isShowLoading) this.showReady();
    else this.showLoading(gui);
    timer.once(100, this, () => BaseSoundPlay.instance.playMusic(SoundInfo1.getUrlByIndex(TITLE_MUSIC)));
  }

  /** Nothing else can be reached until a number has been confirmed, once on every device. */
  private askForPhone(gui: LoginViewUI): void {
    const login = gui.addChild(create(PhoneLogin));
    const banners = this.showBanners(login, 300);
    // Keeps the banners clear of the form: on a screen of 1334 with banners 200 high, 1334 - 300 -
    // 200 gives 834, which becomes 836.
    banners.y = Math.max(banners.y, BELOW_THE_FORM);
    banners.touched = link => UserData.setBannerInlogin(link);
    login.confirmed = () => {
      // The banners move to the title first, so that they don't belong to the form when it is
      // destroyed.
      this.bringBanners(gui);
      dispose(login);
      login.destroy();
    };
  }

  private bringBanners(gui: LoginViewUI): void {
    const banners = this.showBanners(gui, 20);
    banners.touched = link => UserData.setBannerInReady(link);
    this.makeRoom();
    // The banners' content may arrive later than the title. By then the view may have been closed,
    // or the banners may be showing already, and in both cases nothing is left to do. Otherwise
    // they are filled, and room is made again, because the first call passes over invisible
    // banners.
    void BannerType.coming.then(() => {
      if (!this.banners || this.banners.visible) return;
      this.banners.fill();
      this.makeRoom();
    });
  }

  /** On a short screen the banners would lie over the way in. */
  private makeRoom(): void {
    const { gui, banners } = this;
    // Moves the button only upwards: with banners at 1020 a button at 1000 goes to 950, while one
    // at 900 stays. Calling it twice therefore does no harm.
    if (gui && banners?.visible) gui.btn_start.y = Math.min(gui.btn_start.y, banners.y - 70);
  }

  /** Their distance from the lower edge. */
  private showBanners(home: Control, above: number): TitleBanners {
    // Reuses the banners if they exist, but works out their place anew, as the form and the title
    // want different distances.
    this.banners ??= create(TitleBanners);
    this.banners.y = LayerManager.FitScreenLong - above - this.banners.height;
    return home.addChild(this.banners);
  }

  private applySoundSwitch(): void {
    const isMuted = AppConfig.totalSoundVol === 0;
    BaseSoundPlay.instance.soundMuted(isMuted);
    BaseSoundPlay.instance.musicMuted(isMuted);
  }

  /** Once after every start of the program. */
  private showLoading(gui: LoginViewUI): void {
    // Set at the start and not at the end, so a title opened again in the meantime doesn't load a
    // second time.
    UserData.isShowLoading = true;
    UserData.isAuto = 0;
    gui.bar.start(gui.box_loading, () => this.showReady());
    if (variant.hasHost) void BannerType.load(settings.hostBannerConfigUrl);
    UserData.setChapterList();
    UserData.initProgress();
    NoteInfo.initCGHeart();
    UserData.initFanHot({ chapterId: 10012 });
    // savedChapter is read only after the progress has been initialised above. The position is
    // restored once that chapter has come, and only then do the downloads begin that move the bar.
    whenChapterIsHere(UserData.savedChapter, () => {
      UserData.restorePosition();
      ChapterUpdate.downloadFiles(share => {
        gui.bar.loaded = share;
      });
    });
  }

  private showReady(): void {
    const { gui } = this;
    // The bar may finish after the title has been closed.
    if (!gui) return;
    gui.box_loading.visible = false;
    gui.btn_start.visible = true;
    gui.btn_menu.visible = true;
    gui.ani2.play({ loop: true });
    // If the phone form is open it already holds the banners; they stay there until confirmed
    // fetches them.
    if (!this.banners) this.bringBanners(gui);
  }

  private startClick(): void {
    UserData.setBeginChapterTimer();
    // Applies only while isLimitByUpdate is 1. With 10008 as the last chapter a reader at 10009 is
    // turned away, while one at 10008 gets in.
    if (UserData.isLimitByUpdate === 1 && UserData.lastUpdateChapterId < UserData.userCmd.chapterId) {
      playRefusal();
      AlterView.smallPop('爆肝制作中，敬请期待~');
      return;
    }
    BaseSoundPlay.instance.playSound(SoundInfo1.getUrlByIndex(59));
    ModuleManager.instance.OpenHallModule();
  }

  private menuClick(): void {
    playClick();
    GameStateManger.instance.changeGameStateTo(GameStateType.GS_mainSystem);
  }
}
