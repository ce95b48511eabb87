import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';

export class RoleItem1 extends BaseRoleItem {}
