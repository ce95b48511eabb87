/** The words for a chapter's cues: the file that a number means, and how it is heard. */
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { SoundInfo } from '../soundinfo/SoundInfo';
import type { YuYinInfo } from '../yuyin/YuYinInfo';

export function cuesOf(sounds: typeof SoundInfo, voices?: typeof YuYinInfo) {
  const sound = (cue: number): string => sounds.getUrlByIndex(cue);
  const voice = (cue: number): string => voices?.getUrlByIndex(cue) ?? '';
  return {
    sound,
    voice,
    playSound: (cue: number): void => BaseSoundPlay.instance.playSound(sound(cue)),
    playMusic: (cue: number): void => BaseSoundPlay.instance.playMusic(sound(cue)),
    playAmbience: (cue: number): void => BaseSoundPlay.instance.playBackMusic(sound(cue)),
    playVoice: (cue: number): void => BaseSoundPlay.instance.playYuYinSound(voice(cue)),
  };
}

/** Plays the ambience of a place. Without one it ends the ambience of the place before. */
export function surroundWith(ambience: string | undefined): void {
  if (ambience) BaseSoundPlay.instance.playBackMusic(ambience);
  else BaseSoundPlay.instance.pauseBackSound();
}
