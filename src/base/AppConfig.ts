/** The reader's settings. */
import { QuickUtils } from './tools/QuickUtils';

export class AppConfig {
  /** 1 sound on, 0 everything muted. The sound player has to be told. */
  static get totalSoundVol(): number {
    return QuickUtils.getLocalVar('totalSoundVol', 1);
  }

  static set totalSoundVol(value: number) {
    QuickUtils.setLocalVar('totalSoundVol', value);
  }
}
