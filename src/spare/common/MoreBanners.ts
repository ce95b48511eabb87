import { BannerType } from '#game/common/banners/BannerType';

/** How often banners have shown since the start. */
export class MoreBanners extends BannerType {
  static getChapterSum(): number {
    return BannerType.showSumByChapter;
  }
}
