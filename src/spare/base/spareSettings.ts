/** Settings of what the game does not use yet. A page sets them in `velmoraSettings`, like all others. */
const defaults = {
  /** What a messenger has given to this game, for logins there. */
  jxKey: '',
  /** Where a native shell fetches a newer game; without an address it never does. */
  hotUpdateUrl: '',
  /** Where the game server is; without an address nothing connects. */
  socketUrl: '',
  /** The name under which logins are counted. */
  analyticsUser: '',
};

export const spareSettings = { ...defaults, ...(globalThis.velmoraSettings as Partial<typeof defaults>) };
