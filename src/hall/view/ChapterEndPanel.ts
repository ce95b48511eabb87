/** Covers the end of a chapter: a picture of what is to come, or later in the story a film with a short wait. */
import { box, closeWebView, image, label, layout, openWebView, platform, random, timer } from '#engine';
import { LAST_MAIN_CHAPTER } from '#game/base/chapterLists';
import { settings } from '#game/base/settings';
import { UserData } from '#game/base/UserData';
import { variant } from '#game/base/variant';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BannerType } from '#game/common/banners/BannerType';
import { openLink } from '#game/common/banners/openLink';
import { black } from '#game/common/kit/parts';
import { fitPage } from '#game/common/ui/fitPage';

/** Up to this chapter a picture shows, after it a film. */
const LAST_WITH_PICTURE = 10003;
/** Seconds on the plate: where the count begins, and where the film can be closed. */
const COUNT = variant.hasHost ? { from: 15, to: 1, shown: '20s' } : { from: 30, to: 15, shown: '30s' };
const PICTURES = variant.hasHost ? 12 : 11;
const hidden = { visible: false };
/**
 * Worked out once, when the module loads; a later change of `bannerWT` does not reach it.
 */
const isForZeph = !variant.hasHost && BannerType.bannerWT === BannerType.WT_ZEPH;

/**
 * `open` fills the panel in one of two ways, and `videGroup.visible` remembers which: a film,
 * whose close button waits for the countdown, or a picture, which can be closed at once. A tap on
 * either close button ends in `close`; a tap on the picture or the ready button goes through
 * `onTouchReady`, which also opens a link.
 */
export class ChapterEndPanel extends layout(
  image('maskbg', { ...black, mouseEnabled: true }),
  box(
    'box_main',
    {},
    image('bannerImg', { x: 70, y: 407 }),
    image('closeBanner', {
      skin: 'pack/finishEnd/close.png',
      x: 670,
      y: 382,
      hitArea: { x: -20, y: -20, width: 100, height: 100 },
    }),
    image('bannerZEPH_img', { ...hidden, x: 69, y: 271, skin: 'pack/system/bannerZEPHsys.png' }),
    image(
      'videGroup',
      { ...hidden, x: 52, y: 33, width: 666, height: 1004 },
      image('videCloseBanner', {
        skin: 'pack/common/bannerTimeBgClose.png',
        x: 590,
        y: 260,
        hitArea: { x: -20, y: -20, width: 96, height: 96 },
      }),
      image('iconImg', { x: 149, y: 400, skin: 'pack/common/bannerIcon.png' }),
      image(
        'timeBg',
        { x: 548, y: 260, skin: 'pack/common/bannerTimeBg.png' },
        label('timeLab', {
          y: 2,
          width: 118,
          height: 48,
          fontSize: 28,
          color: '#ffffff',
          align: 'center',
          valign: 'middle',
        }),
      ),
    ),
    image('readyBtn', { skin: 'pack/finishEnd/readyBtn.png', x: 220, y: variant.hasHost ? 1000 : 1100 }),
  ),
) {
  /**
   * Set by `open` and kept through `close`, since `onTouchReady` still reads it after closing.
   */
  private chapterIdNow = 0;
  private closeIndex = 0;

  resize(): void {
    this.maskbg.height = LayerManager.FitScreenLong;
    fitPage(this.box_main, 271, 1353);
  }

  onAdd(): void {
    this.visible = false;
    if (isForZeph) this.iconImg.skin = 'pack/common/bannerZEPHSP.png';
    this.closeBanner.on('click', this, this.close);
    this.videCloseBanner.on('click', this, this.close);
    this.bannerImg.on('click', this, this.onTouchReady);
    this.bannerZEPH_img.on('click', this, this.onTouchReady);
    this.readyBtn.on('click', this, this.onTouchReady);
  }

  /** Only a native shell can show the film. In a browser the picture shows, and nothing after the last chapter. */
  open(chapterId: number): void {
    // The chapter is tested first, so up to 10003 no web view is asked for. When no film opens,
    // the last chapter returns on the next line with the panel still hidden.
    const hasFilm = chapterId > LAST_WITH_PICTURE && openWebView(settings.videoUrl, this.film);
    if (!hasFilm && chapterId === LAST_MAIN_CHAPTER) return;
    this.chapterIdNow = chapterId;
    this.visible = true;
    this.bannerImg.visible = this.closeBanner.visible = !hasFilm;
    this.readyBtn.visible = this.videGroup.visible = hasFilm;
    this.bannerZEPH_img.visible = isForZeph;
    if (hasFilm) this.countDown();
    else this.bannerImg.skin = `pack/finishEnd/img${random.below(PICTURES) + 1}.png`;
  }

  close(): void {
    // `videGroup` is shown only when `open` got a film, so a picture closes without touching the
    // web view.
    if (this.videGroup.visible) closeWebView();
    this.visible = false;
  }

  private countDown(): void {
    this.videCloseBanner.visible = false;
    this.timeBg.visible = true;
    this.timeLab.text = COUNT.shown;
    this.closeIndex = COUNT.from;
    // Opening again during a count replaces the running loop, because owner and method are the
    // same.
    timer.loop(1000, this, this.showCloseBtn);
  }

  /** Where the film lies, in the screen's own pixels. */
  private get film(): { x: number; y: number; width: number; height: number } {
    const y = this.iconImg.y + 500;
    const { width } = platform().screen;
    // Without a host the height keeps 16 to 9 and adds 50: a screen 1280 wide gives 770.
    return variant.hasHost
      ? { x: 40, y, width: 1000, height: 600 }
      : { x: -15, y, width, height: (width * 720) / 1280 + 50 };
  }

  private showCloseBtn(): void {
    // Without a host the count starts at 30 and falls by one a second, so `closeIndex` is 14 at
    // the seventeenth call: the plate goes, the close button comes and the loop ends. With a host
    // the plate begins at 20s, jumps to 15s after a second, and the button comes at the sixteenth
    // call.
    const isOver = this.closeIndex < COUNT.to;
    this.timeLab.text = isOver ? '' : `${this.closeIndex}s`;
    this.timeBg.visible = !isOver;
    this.videCloseBanner.visible = isOver;
    this.closeIndex -= 1;
    if (isOver) timer.clear(this, this.showCloseBtn);
  }

  private onTouchReady(): void {
    // While `isQuiet` holds, a tap does nothing for the picture chapters, and the panel stays
    // open.
    if (BannerType.isQuiet && this.chapterIdNow <= LAST_WITH_PICTURE) return;
    this.close();
    UserData.setBannerInFinish(this.chapterIdNow);
    openLink(variant.hasHost ? settings.storeUrl : BannerType.getMp4Url());
  }
}
