/** The device: what its browser says of itself, and what a native shell knows of it. */
import { platform } from '#engine';

const facts = {
  appVer: '',
  appName: '',
  duid: '',
  adid: '',
  adtrack: false,
  deviceModel: '',
  country: '',
  langareacode: '',
  deviceName: '',
  systemVersion: '',
  bundleID: '',
  channel: '',
  cdnroot: '',
  /** Above 0 if a messenger is installed. */
  jxinstall: 1,
};

/** The shell's names for these facts, where they differ. */
const SHELL_NAMES: Partial<Record<keyof typeof facts, string>> = {
  appVer: 'ver',
  appName: 'appname',
  deviceName: 'name',
  bundleID: 'bundleid',
  cdnroot: 'url',
};

export class BaseConfig {
  /** Empty outside a native shell. */
  static readonly app = facts;

  static get onIPad(): boolean {
    return platform().userAgent.includes('iPad');
  }

  static get onIOS(): boolean {
    return /\(i[^;]+;(U;)? CPU.+Mac OS X/.test(platform().userAgent);
  }

  /** The shell's answer about the app and the device. */
  static takeAppInfo(info: Record<string, unknown>): void {
    for (const name of Object.keys(facts) as (keyof typeof facts)[]) {
      const fact = info[SHELL_NAMES[name] ?? name];
      if (fact !== undefined) Object.assign(facts, { [name]: fact });
    }
  }
}
