import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import type { BoxScript } from '#game/common/kit/box';
import { sound } from '../chapter1';

export class RoleItem extends BaseRoleItem {
  override readonly box: BoxScript = {
    blackSteps: [74],
    stillLeft: true,
    // The clatter of a keyboard, and a chair that is pushed back.
    cues: { 21: { 0: sound(19) }, 23: { 0: sound(12) } },
  };
}
