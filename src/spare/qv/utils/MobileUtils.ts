/** Which device and browser the reader has, by what the browser says of itself. */
import { platform, shell } from '#engine';
import { BaseConfig } from '#game/baseClass/BaseConfig';

const says = (word: RegExp): boolean => word.test(platform().userAgent);

export class MobileUtils extends BaseConfig {
  static get onMobile(): boolean {
    return says(/AppleWebKit.*Mobile/);
  }

  static get onPC(): boolean {
    return !MobileUtils.onMobile;
  }

  static get onIPhone(): boolean {
    return says(/iPhone/);
  }

  static get onAndriod(): boolean {
    return says(/Android|Adr/);
  }

  static get onWP(): boolean {
    return says(/Windows Phone/);
  }

  static get onPelioBrowser(): boolean {
    return says(/PelioBrowser/);
  }

  static get onMPelioBrowser(): boolean {
    return says(/MPelioBrowser/);
  }

  static get onTavo(): boolean {
    return says(/TavoBrowser/);
  }

  static get onSafari(): boolean {
    return says(/Safari/);
  }

  static get isNativeMobileApp(): boolean {
    return shell() !== undefined;
  }
}
