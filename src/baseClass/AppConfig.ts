/** The reader's settings. */
import { StoredValues } from '#game/tool/StoredValues';

export class AppConfig {
  /** 1 sound on, 0 everything muted. The sound player has to be told. */
  static get totalSoundVol(): number {
    return StoredValues.getLocalVar('totalSoundVol', 1);
  }

  static set totalSoundVol(value: number) {
    StoredValues.setLocalVar('totalSoundVol', value);
  }
}
