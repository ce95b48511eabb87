import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import type { BoxScript } from '#game/common/kit/box';
import { tremble } from '#game/common/kit/box';
import { sound } from '../chapter3';

export class RoleItem1 extends BaseRoleItem {
  override readonly box: BoxScript = {
    blackSteps: [114, 260, 277],
    // He is faster than a horn.
    entrances: { 102: tremble({ sound: sound(46), blur: [10, 3], vanishes: true }) },
  };
}
