import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';

export class RoleItem2 extends BaseRoleItem {}
