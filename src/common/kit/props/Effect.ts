/**
 * A living picture that plays once, each time it appears: somebody vanishes in flames, a curtain is drawn.
 *
 *   component('fire', Effect, { y: 275 }, 'fire_disappear')
 *   …
 *   during: [{ from: 318, shows: ['fire'] }],
 *   beats: { 318: pause(2300, () => playSound(26)) },
 */
import { layout } from '#engine';
import type { Living } from '#game/common/dialogue/DialogStage';
import { KeelAnim } from '#game/common/dialogue/KeelAnim';

export class Effect extends layout() implements Living {
  private readonly keelAnim = new KeelAnim();

  constructor(private readonly picture: string) {
    super();
  }

  /** Its file comes while nobody sees it. */
  onAdd(): void {
    this.keelAnim.playSwf(this, this.picture, false);
  }

  appear(): void {
    this.keelAnim.playSwf(this, this.picture, false);
  }
}
