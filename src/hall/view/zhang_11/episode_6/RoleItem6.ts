import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';

export class RoleItem6 extends BaseRoleItem {
  override readonly box = { blackSteps: [201, 218] };
}
