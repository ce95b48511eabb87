import { tween } from '#engine';
import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import type { BoxScript, Veil } from '#game/common/kit/box';
import { playSound, sound } from '../chapter1';
import { pack } from './pages';

/** While Halden is there, the room shows through Varen. */
const thin = (from: number, to = from): Veil => ({ from, to, skin: pack('screen3'), alpha: 0.4 });

export class RoleItem4 extends BaseRoleItem {
  override readonly box: BoxScript = {
    blackSteps: [49],
    // The fridge, the first bite, the door.
    cues: { 21: { 1: sound(18) }, 29: { 0: sound(16) }, 33: { 0: sound(14) } },
    veils: [thin(48, 49), thin(56), thin(61)],
  };

  /** He turns as thin as the air, for everybody but Lira. */
  growThin(): void {
    this.visible = true;
    this.alpha = 1;
    this.showFigure('role5');
    playSound(29);
    this.shineThrough(pack('screen4'), 0);
    tween.to(this.alphaImage, { alpha: 0.4 }, 300);
  }
}
