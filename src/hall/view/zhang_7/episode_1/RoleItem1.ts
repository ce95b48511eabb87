import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import { pack1 } from '../chapter7';

export class RoleItem1 extends BaseRoleItem {
  override readonly box = {
    // The room shines through him: nobody else can see him.
    veils: [{ from: 312, to: 327, skin: pack1('screen7.png'), alpha: 0.5 }],
  };
}
