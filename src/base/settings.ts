/**
 * What whoever publishes the game may set: a page does it with `velmoraSettings`, before the game's script.
 * Every default works without a network.
 */
const defaults = {
  /** Alone, or in a host app that keeps a copy of everything. */
  variant: 'standalone' as 'standalone' | 'host',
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
  /** The scripts of the host app and of the channel. Ours stand in for them; the pages are built with these two. */
  hostBridge: '/host-stub.js',
  channelSdk: '/channel-stub.js',
  /** Besides the page's own, messages from this origin are listened to. */
  hostOrigin: '',
  /** A counting script and its ids: none. */
  analyticsUrl: '',
  analyticsSite: '',
  analyticsChannel: '',
};

declare global {
  var velmoraSettings: Partial<typeof defaults> | undefined;
}

export const settings = { ...defaults, ...globalThis.velmoraSettings };
