/** Volumes that the device remembers. Reading one applies it as well. The game itself only switches its sound on and off. */
import { sounds } from '#engine';
import { StoredValues } from '#game/tool/StoredValues';

const USUAL = 0.7;

export class StoredVolumes {
  static get soundVol(): number {
    sounds.effectVolume = StoredValues.getLocalVar('soundVol', USUAL);
    return sounds.effectVolume;
  }

  static set soundVol(value: number) {
    StoredValues.setLocalVar('soundVol', value);
    sounds.effectVolume = value;
  }

  static get musicVol(): number {
    sounds.musicVolume = StoredValues.getLocalVar('musicVol', USUAL);
    return sounds.musicVolume;
  }

  static set musicVol(value: number) {
    StoredValues.setLocalVar('musicVol', value);
    sounds.musicVolume = value;
  }

  /** Volume of recorded voices, which the native shell plays. */
  static get talkVol(): number {
    return StoredValues.getLocalVar('talkVol', USUAL);
  }

  static set talkVol(value: number) {
    StoredValues.setLocalVar('talkVol', value);
  }
}
