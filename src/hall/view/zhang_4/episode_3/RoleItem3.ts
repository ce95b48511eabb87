import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import { sound } from '../chapter4';

export class RoleItem3 extends BaseRoleItem {
  // A contract slides across the table.
  override readonly box = { cues: { 202: { 1: sound(9) } } };
}
