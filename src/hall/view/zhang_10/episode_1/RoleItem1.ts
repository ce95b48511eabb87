import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import { tremble } from '#game/common/kit/box';
import { sound } from '../chapter10';

/** He comes for seven minutes. */
export class RoleItem1 extends BaseRoleItem {
  override readonly box = {
    entrances: {
      245: tremble({ who: 'role14', sound: sound(10), blur: [10, 3] }),
      271: tremble({ who: 'role14', sound: sound(9), blur: [0, 7], vanishes: true }),
    },
  };
}
