/** A picture above the buttons of the chapter player, twice in a chapter at most, that leads outside the game. */
import { Image, image, layout, panel, random, timer } from '#engine';
import { FIRST_CHAPTER } from '#game/base/chapterLists';
import { UserData } from '#game/base/UserData';
import { variant } from '#game/base/variant';
import { BannerType } from '#game/common/BannerType';
import { openLink } from '#game/common/openLink';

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

  onAdd(): void {
    this.visible = false;
    this.bCloseImg.on('click', this, this.onTouchCloseBanner);
  }

  /** The player opens; a chapter that has had its banners stays without. */
  open(): void {
    if (UserData.userCmd.chapterId !== FIRST_CHAPTER) this.initBanner();
  }

  /** Another chapter begins, and with it the count. */
  changeChapter(): void {
    if (UserData.userCmd.chapterId !== FIRST_CHAPTER && !isQuiet()) this.begin();
  }

  begin(): void {
    BannerType.setChapterSum(0);
    this.initBanner();
  }

  private initBanner(): void {
    this.visible = false;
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
    this.visible = true;
    if (BannerType.isCanShowBannerInHall()) timer.once(BannerType.interval * 1000, this, this.playAutoBanner);
    timer.once(BannerType.continued * 1000, this, this.removeBanner);
  }

  private removeBanner(): void {
    this.visible = false;
  }

  /** Whoever closes one has seen enough in this chapter. */
  private onTouchCloseBanner(): void {
    BannerType.addChapterSum(3);
    this.visible = false;
  }
}

const isQuiet = (): boolean => BannerType.isQuiet && UserData.userCmd.chapterId <= QUIET_UNTIL;
