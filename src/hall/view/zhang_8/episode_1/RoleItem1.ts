import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import { tremble } from '#game/common/kit/box';
import { sound } from '../chapter8';

export class RoleItem1 extends BaseRoleItem {
  // He falls.
  override readonly box = { entrances: { 183: tremble({ sound: sound(15), blur: [10, 10] }) } };
}
