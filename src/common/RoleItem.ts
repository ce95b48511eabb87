/** The dialogue box of the very first episode. */
import { BaseRoleItem } from './BaseRoleItem';
import type { BoxScript } from './kit/box';
import { SoundInfo1 } from './soundinfo/SoundInfos';

export class RoleItem extends BaseRoleItem {
  override readonly box: BoxScript = {
    blackSteps: [74],
    stillLeft: true,
    // The clatter of a keyboard, and a chair that is pushed back.
    cues: { 21: { 0: SoundInfo1.getUrlByIndex(19) }, 23: { 0: SoundInfo1.getUrlByIndex(12) } },
  };
}
