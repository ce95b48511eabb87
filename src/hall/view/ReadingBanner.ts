/** A picture above the buttons of the chapter player, twice in a chapter at most, that leads outside the game. */
import { Image, image, layout, panel, random, timer } from '#engine';
import { FIRST_CHAPTER } from '#game/base/chapterLists';
import { UserData } from '#game/base/UserData';
import { variant } from '#game/base/variant';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { BannerType } from '#game/common/banners/BannerType';
import { openLink } from '#game/common/banners/openLink';

/** Up to this chapter one of the channels shows nothing. */
const QUIET_UNTIL = 10003;

export class ReadingBanner extends layout(
  panel('bannerPanel', {
    x: variant.hasHost ? 4 : 11,
    y: 18,
    width: 683,
    height: variant.hasHost ? 160 : 166,
  }),
  image('bCloseImg', {
    skin: variant.hasHost ? 'pack/common/BcloseBtn.png' : 'pack/common/gameBannerClose.png',
    x: variant.hasHost ? 661 : 656,
    y: variant.hasHost ? -6 : 18,
    hitArea: { x: -24, y: -24, width: 90, height: 90 },
  }),
) {
  private pictures: Image[] = [];
  /** Whether it is time for a banner, and whether nothing else needs its place. */
  private isDue = false;
  private isFree = true;

  onAdd(): void {
    this.visible = false;
    EventCenter.instance.on(EventCenter.OPENAUTOMASK, this, this.giveWay);
    this.bCloseImg.on('click', this, this.onTouchCloseBanner);
  }

  /** The chapter player opens. A chapter that has already had its banners shows no more. */
  open(): void {
    if (UserData.userCmd.chapterId !== FIRST_CHAPTER) this.initBanner();
  }

  onRemove(): void {
    EventCenter.instance.offAll(this);
  }

  /** Another chapter begins, and with it the count. What was still due belonged to the last one. */
  changeChapter(): void {
    timer.clearAll(this);
    this.show(false);
    this.giveWay(true);
    if (UserData.userCmd.chapterId !== FIRST_CHAPTER && !isQuiet()) this.begin();
  }

  begin(): void {
    BannerType.setChapterSum(0);
    this.initBanner();
  }

  /** Hides while a choice, a card or a small game is open. */
  private giveWay(isFree: boolean): void {
    this.isFree = isFree;
    this.show(this.isDue);
  }

  private show(isDue: boolean): void {
    this.isDue = isDue;
    this.visible = isDue && this.isFree;
  }

  private initBanner(): void {
    this.show(false);
    if (!BannerType.isCanShowBannerInHall()) return;
    const links = BannerType.getHallBannerTouchArr();
    for (const old of this.pictures) old.destroy();
    this.pictures = BannerType.getHallBannerArr().map((skin, i) => this.picture(skin, links[i] ?? ''));
    BannerType.setChapterSum(0);
    this.playAutoBanner();
  }

  private picture(skin: string, link: string): Image {
    const picture = this.bannerPanel.addChild(new Image());
    picture.on('click', this, () => {
      UserData.setBannerInReadyNow(link);
      openLink(link);
    });
    return Object.assign(picture, { skin, width: 680, height: 160, visible: false });
  }

  private playAutoBanner(): void {
    if (this.pictures.length === 0 || isQuiet() || !BannerType.isCanShowBannerInHall()) return;
    BannerType.addChapterSum();
    // The ones in the middle come more often than those at the ends.
    const chosen = Math.round(random.next() * (this.pictures.length - 1));
    this.pictures.forEach((picture, i) => {
      picture.visible = i === chosen;
    });
    this.show(true);
    if (BannerType.isCanShowBannerInHall()) timer.once(BannerType.interval * 1000, this, this.playAutoBanner);
    timer.once(BannerType.continued * 1000, this, this.removeBanner);
  }

  private removeBanner(): void {
    this.show(false);
  }

  /** After one has been closed, this chapter shows no more. */
  private onTouchCloseBanner(): void {
    BannerType.addChapterSum(3);
    this.show(false);
  }
}

const isQuiet = (): boolean => BannerType.isQuiet && UserData.userCmd.chapterId <= QUIET_UNTIL;
