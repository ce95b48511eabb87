import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';

export class RoleItem3 extends BaseRoleItem {
  override readonly box = { blackSteps: [201] };
}
