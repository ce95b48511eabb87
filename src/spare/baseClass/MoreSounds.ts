import { BaseConfig } from '#game/baseClass/BaseConfig';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';

const FADE = 1000;

/** The music alone can be stopped, too: it fades, except on iOS. */
export class MoreSounds extends BaseSoundPlay {
  pauseMusicSound(): void {
    if (BaseConfig.onIOS) this.music.stop();
    else this.music.play('', FADE);
  }
}
