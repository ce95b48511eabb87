/** A news page that pops up in the middle of a match. Lira takes it for adverts; it is the plot. */
import { component, image, label, layout, panel, timer, tween } from '#engine';
import { settings } from '#game/base/settings';
import { UserData } from '#game/base/UserData';
import { variant } from '#game/base/variant';
import { BannerType } from '#game/common/banners/BannerType';
import { openLink } from '#game/common/banners/openLink';
import { playClick } from '#game/common/soundinfo/taps';
import { FiingerAnimUI } from '#game/common/ui/FiingerAnimUI';
import { popUp, sheet } from './popUp';

/** From one slide to the next. */
const PITCH = 705;
const [LIT, UNLIT] = ['pack/common/point1.png', 'pack/common/point2.png'];

export class NewsPage extends layout(
  sheet(
    'pack/big/dialogpage.png',
    1250,
    panel(
      { x: 68, y: 244, width: 629, height: 335 },
      image(
        'slide1',
        { scale: 0.89, skin: 'pack/big/notice1.png' },
        image({ y: 314, skin: 'pack/big/txtbg.png' }),
        label({ x: 17, y: 328, fontSize: 32, color: '#ffffff', text: '《夜归》年度总决赛 · 寻人启事' }),
      ),
      image(
        'slide2',
        { x: PITCH, scale: 0.89, skin: 'pack/big/notice2.png' },
        image({ y: 314, skin: 'pack/big/txtbg.png' }),
        image('headline', { x: 16, y: 329, alpha: 0, skin: 'pack/big/txt1.png' }),
      ),
      image('point1', { x: 550, y: 240, skin: LIT }),
      image('point2', { x: 585, y: 240, skin: UNLIT }),
    ),
    image('banner', { x: 39, y: 1025, skin: 'pack/common/banner07.png' }),
    image('bannerClose', { x: 684, y: 1022, skin: 'pack/common/gameBannerClose.png' }),
    component('hint', FiingerAnimUI, { x: 629, y: -3, mouseThrough: true, visible: false }),
  ),
) {
  /** Hears that the reader has closed the page. */
  closed: () => void = () => {};

  onAdd(): void {
    this.visible = false;
    const isSold = !BannerType.isQuiet;
    this.banner.visible = isSold;
    this.bannerClose.visible = isSold;
    this.btn_closeWeb.on('click', this, this.close);
    this.bannerClose.on('click', this, this.closeBanner);
    if (!isSold) return;
    this.banner.on('click', this, this.openBanner);
    this.slide1.on('click', this, this.openBanner);
  }

  open(): void {
    popUp(this);
    timer.loop(2000, this, this.turn);
    timer.once(3000, this, this.showHint);
  }

  private close(): void {
    playClick();
    timer.clearAll(this);
    this.hint.ani1.stop();
    this.visible = false;
    this.closed();
  }

  private showHint(): void {
    this.hint.visible = true;
    this.hint.ani1.play({ loop: true });
  }

  /** The next slide comes in, and the one before waits behind it. */
  private turn(): void {
    const isSecond = this.slide2.x === PITCH;
    const [next, last] = isSecond ? [this.slide2, this.slide1] : [this.slide1, this.slide2];
    const ended = (): void => {
      last.x = PITCH;
      this.point1.skin = isSecond ? UNLIT : LIT;
      this.point2.skin = isSecond ? LIT : UNLIT;
      this.headline.alpha = 0;
      if (isSecond) tween.to(this.headline, { alpha: 1 }, 500);
    };
    tween.to(next, { x: 0 }, 500);
    tween.to(last, { x: -PITCH }, 500, { ended });
  }

  private closeBanner(): void {
    this.banner.visible = false;
    this.bannerClose.visible = false;
  }

  private openBanner(): void {
    UserData.setBannerInChapter(UserData.userCmd.chapterId);
    openLink(variant.hasHost ? settings.storeUrl : BannerType.getCenterUrl());
  }
}
