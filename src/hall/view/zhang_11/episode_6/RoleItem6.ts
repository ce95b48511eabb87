import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import { pack5 } from '../chapter11';

/** Where Varen fades, the room behind him shows through. */
const behindHim = { skin: pack5('screen6.png'), alpha: 0.5 };

export class RoleItem6 extends BaseRoleItem {
  override readonly box = {
    blackSteps: [218],
    veils: [
      { from: 207, to: 212, ...behindHim },
      { from: 218, to: 221, ...behindHim },
      { from: 261, to: 263, ...behindHim },
    ],
  };
}
