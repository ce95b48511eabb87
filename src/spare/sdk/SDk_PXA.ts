/** Counts visits with the script that the analytics page brings. The game has no such script and counts nothing. */

import { isOnline } from '#game/engine/shell';
import { spareSettings } from '#game/spare/base/spareSettings';

interface Analytics {
  clickStat(name: string, facts: object): void;
  pgv(): void;
}

declare global {
  var PxaH5: Analytics | undefined;
}

export class SDk_PXA {
  /** Brings no script: only the analytics page does. */
  static initSDk(): void {}

  static login(): void {
    if (!globalThis.PxaH5) return;
    alert('PxaH5 login');
    globalThis.PxaH5.clickStat('logininfo', { name: spareSettings.analyticsUser });
  }

  /** A page has been seen. */
  static pgv(): void {
    globalThis.PxaH5?.pgv();
  }

  /** Whether a native shell holds the page and has a network. */
  static isOnline(): boolean {
    return isOnline();
  }
}
