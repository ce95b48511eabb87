import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import { sound } from '../chapter2';

export class RoleItem2 extends BaseRoleItem {
  // Halden's telephone rings before anybody speaks of it.
  override readonly box = { blackSteps: [131, 191], cues: { 205: { 0: sound(10) } } };
}
