import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import { flicker } from '#game/common/kit/box';
import { pack5 } from '../chapter11';

export class RoleItem7 extends BaseRoleItem {
  override readonly box = {
    entrances: { 106: flicker(pack5('screen23_night.png')) },
  };
}
