/** The game runs in two variants, and the page names its own: alone, or in a host app that keeps a copy of everything. */

declare global {
  var velmoraVariant: 'standalone' | 'host' | undefined;
}

export const variant = {
  /** Records, reports and read chapters go to the host app as well. */
  hasHost: globalThis.velmoraVariant === 'host',
};
