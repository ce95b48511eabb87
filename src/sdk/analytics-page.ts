/** Loads the counting script of whoever publishes the game. Without an address, nothing is loaded and counted. */
import { settings } from '#game/base/settings';

declare global {
  /** Where the counting script looks for its settings: it has the usual ones. */
  var PxaConfig: object;
}

globalThis.PxaConfig = {};

const { analyticsUrl, analyticsSite, analyticsChannel } = settings;

if (analyticsUrl) {
  const script = document.createElement('script');
  script.src = analyticsUrl;
  script.setAttribute('name', 'PXAH5');
  script.setAttribute('sid', analyticsSite);
  script.setAttribute('cid', analyticsChannel);
  const [first] = document.scripts;
  first.before(script);
}
