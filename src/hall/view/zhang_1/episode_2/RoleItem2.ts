import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import type { BoxScript } from '#game/common/kit/box';
import { sound } from '../chapter1';

export class RoleItem2 extends BaseRoleItem {
  override readonly box: BoxScript = {
    blackSteps: [38],
    stillLeft: true,
    // She slaps her screen, and later looks him up.
    cues: { 25: { 2: sound(13) }, 73: { 0: sound(20) } },
  };
}
