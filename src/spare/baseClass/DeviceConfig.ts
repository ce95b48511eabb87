/** What follows from the shell's answer about the app and the device. Before it has come, nothing is true. */
import { spareSettings } from '#game/spare/base/spareSettings';
import { MobileUtils } from '#game/spare/qv/utils/MobileUtils';

export class DeviceConfig extends MobileUtils {
  /**
   * Read once, when the class is loaded; a later change of the settings does not reach it.
   */
  static readonly JX_KEY = spareSettings.jxKey;
  static readonly version = '0';

  static get bundleVersion(): string {
    // An app version '2.3' becomes '2.3.0', and an empty one '1.0.0'.
    return `${DeviceConfig.app.appVer || '1.0'}.${DeviceConfig.version}`;
  }

  static get isMainLand(): boolean {
    return DeviceConfig.app.country === 'China';
  }

  static get isJxInstalled(): boolean {
    return DeviceConfig.isKnown && DeviceConfig.app.jxinstall > 0;
  }

  static get isIPad(): boolean {
    return DeviceConfig.app.deviceModel.startsWith('iPad');
  }

  static get isIPhone(): boolean {
    return DeviceConfig.app.deviceModel.startsWith('iPho');
  }

  static get isIOS(): boolean {
    return DeviceConfig.isIPad || DeviceConfig.isIPhone;
  }

  static get isAndroid(): boolean {
    // Android is whatever is left when the device is no iPad or iPhone. Without the first check, a
    // device that has not answered yet would count as one.
    return DeviceConfig.isKnown && !DeviceConfig.isIOS;
  }

  private static get isKnown(): boolean {
    // An empty app version is the sign that no answer has come.
    return DeviceConfig.app.appVer !== '';
  }
}
