/**
 * What whoever publishes the game may set: a page does it with `velmoraSettings`, before the game's script.
 * Every default works without a network.
 */
const defaults = {
  /** Names the file that lists the versions of all others. */
  version: '1.0.2',
  /** The distribution channel of this build; see `BannerType`. */
  channel: 'VX2',
  /** What the banners show, and how often. */
  bannerConfigUrl: 'bannerGroup/vx2/configvx2.json',
  /** The same in the variant for a host app. */
  hostBannerConfigUrl: 'config.json',
  /** The video at the end of a chapter. */
  videoUrl: 'ftpres/webres/velmWeb/playVoidevx2.html',
  /** Where the promotion pictures lead when the banners do not say. */
  promotionUrl: 'promo.html',
  /** The store page of the channel, or of the host app. */
  storeUrl: 'promo.html',
};

declare global {
  var velmoraSettings: Partial<typeof defaults> | undefined;
}

export const settings = { ...defaults, ...globalThis.velmoraSettings };
