/** Answers the app around the game, whatever screen shows. */

import { EventCenter } from '#game/baseClass/event/EventCenter';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { GameTools } from '#game/common/chapter/GameTools';
import { AbstractLayer } from '#game/qv/framework/mvc/AbstractLayer';

export class CommonController extends AbstractLayer {
  override onAdd(): void {
    EventCenter.instance.on(EventCenter.OPEN_ONSHOW, this, this.OPEN_ONSHOW);
    EventCenter.instance.on(EventCenter.OPEN_ONHIDE, this, this.save);
    EventCenter.instance.on(EventCenter.CLOSE_WEB, this, this.save);
  }

  private OPEN_ONSHOW(): void {
    BaseSoundPlay.instance.onShow();
    // If a voice is playing, its end lets auto-play go on.
    if (!BaseSoundPlay.instance.isSpeaking) EventCenter.instance.event(EventCenter.STOPAUTO, false);
  }

  private save(): void {
    GameTools.saveAutoProgress();
  }
}
