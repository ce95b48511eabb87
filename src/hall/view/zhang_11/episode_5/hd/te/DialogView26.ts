import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** The courtyard between their houses: congratulations, and whose shadow it was. */
export class DialogView26 extends dialogView(image('shadow', { skin: pack5('hd/shadow.png') })) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen20.png')],
    visits: [{ entry: 1140, exits: { 1179: 1180 } }],
    during: [
      { from: 1140, to: 1180, music: 22 },
      { from: 1151, before: 1152, shows: ['shadow'] },
    ],
  };
}
