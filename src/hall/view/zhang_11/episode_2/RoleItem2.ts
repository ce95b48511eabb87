import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import { flicker, tremble } from '#game/common/kit/box';
import { SoundInfo10 } from '#game/common/soundinfo/SoundInfos';
import { pack1 } from '../chapter11';

export class RoleItem2 extends BaseRoleItem {
  override readonly box = {
    entrances: {
      108: tremble({ sound: SoundInfo10.getUrlByIndex(10) }),
      // The corridor shines through him until he has made up his mind to be seen.
      131: flicker(pack1('screen8.png')),
    },
  };
}
