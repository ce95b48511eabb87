import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';

export class RoleItem4 extends BaseRoleItem {}
