/** How the menus answer a tap. */
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { SoundInfo1 } from './SoundInfos';

const play = (cue: number): void => BaseSoundPlay.instance.playSound(SoundInfo1.getUrlByIndex(cue));

export const playClick = (): void => play(23);

/** It is locked, or not there yet. */
export const playRefusal = (): void => play(60);
