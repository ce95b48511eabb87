/** What the banners show and how often, as a file from the network says; without one there are none. */
import { platform } from '#engine';
import { settings } from '#game/base/settings';
import { variant } from '#game/base/variant';
import { isObject } from '#game/tool/json';

interface Banners {
  imgArr?: string[];
  /** Where each picture leads. */
  touchUrl?: string[];
}

interface HallBanners extends Banners {
  interval?: number;
  continued?: number;
  centerUrl?: string;
  mp4Touch?: string;
  FlashScreen?: boolean;
}

interface BannerConfig {
  implantation?: { hall?: HallBanners; login?: Banners };
}

/** A chapter shows at most this many. */
const MOST = 2;

export class BannerType {
  static readonly WT_VX = 'VX';
  static readonly WT_VX2 = 'VX2';
  static readonly WT_ZEPH = 'ZEPH';
  static readonly WT_QM = 'QM';
  static readonly WT_LUM = 'LUM';

  /** The distribution channel of this build. */
  static readonly bannerWT: string = settings.channel;

  /** Seconds between two banners, and how long one stays. */
  static interval = 10;
  static continued = 5;
  /** Whether the title begins with a picture of its own. */
  static flashScreen = false;
  private static centerUrl = '';
  private static mp4Url = '';
  private static login: Banners = {};
  private static hall: Banners = {};
  private static loading = Promise.resolve();
  /** Shown in this chapter. */
  protected static showSumByChapter = 0;

  /** In this channel the game shows hardly any. */
  static get isQuiet(): boolean {
    return !variant.hasHost && BannerType.bannerWT === BannerType.WT_LUM;
  }

  /** Ends when the file has come, or cannot. */
  static get coming(): Promise<void> {
    return BannerType.loading;
  }

  static load(address: string): Promise<void> {
    BannerType.loading = BannerType.fetch(address);
    return BannerType.loading;
  }

  private static async fetch(address: string): Promise<void> {
    const config = await platform().loadJson(address);
    if (isObject(config)) BannerType.initConfig(config);
  }

  static initConfig({ implantation }: BannerConfig): void {
    if (!implantation) return;
    const login = implantation.login ?? {};
    const hall = implantation.hall ?? {};
    BannerType.login = { imgArr: texts(login.imgArr), touchUrl: texts(login.touchUrl) };
    BannerType.hall = { imgArr: texts(hall.imgArr), touchUrl: texts(hall.touchUrl) };
    BannerType.interval = hall.interval ?? BannerType.interval;
    BannerType.continued = hall.continued ?? BannerType.continued;
    BannerType.centerUrl = hall.centerUrl ?? BannerType.centerUrl;
    BannerType.mp4Url = hall.mp4Touch ?? BannerType.mp4Url;
    BannerType.flashScreen = hall.FlashScreen ?? BannerType.flashScreen;
  }

  static getLoginBannerArr(): string[] {
    return BannerType.login.imgArr ?? [];
  }

  static getLoginBannerTouchArr(): string[] {
    return BannerType.login.touchUrl ?? [];
  }

  static getHallBannerArr(): string[] {
    return BannerType.hall.imgArr ?? [];
  }

  static getHallBannerTouchArr(): string[] {
    return BannerType.hall.touchUrl ?? [];
  }

  static getCenterUrl(): string {
    return BannerType.centerUrl || settings.promotionUrl;
  }

  /** An empty text without a link. */
  static getMp4Url(): string {
    return BannerType.mp4Url;
  }

  static setChapterSum(sum: number): void {
    BannerType.showSumByChapter = sum;
  }

  static addChapterSum(more = 1): void {
    BannerType.showSumByChapter += more;
  }

  static isCanShowBannerInHall(): boolean {
    return BannerType.showSumByChapter < MOST;
  }
}

/** The file comes from elsewhere and may hold anything. */
const texts = (value: unknown): string[] =>
  Array.isArray(value) ? value.map(one => (typeof one === 'string' ? one : '')) : [];
