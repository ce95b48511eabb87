/** It rains for as long as `during` shows it. */
import { layout } from '#engine';
import type { Living } from '#game/common/dialogue/DialogStage';
import { YuAnim } from '#game/common/kit/props/YuAnim';

export class Rain extends layout() implements Living {
  private rain: YuAnim | undefined;

  appear(): void {
    this.rain = new YuAnim(this);
    this.rain.loopAnim();
  }

  leave(): void {
    this.rain?.stop();
  }
}
