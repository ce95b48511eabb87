import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

const yard = folder(pack5('hd/courtyard'), '.png');
const face = { x: 160, y: 310 };

/** The courtyard between their houses: congratulations, and whose shadow it was. */
export class DialogView26 extends dialogView(
  image('shadow', { skin: pack5('hd/shadow.png') }),
  image('tells', { ...face, skin: yard('tells') }),
  image('aside', { ...face, skin: yard('aside') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen20.png')],
    visits: [{ entry: 1140, exits: { 1179: 1180 } }],
    during: [
      { from: 1140, to: 1180, music: 22 },
      { from: 1142, to: 1150, drawn: yard('runs') },
      { from: 1150, shows: ['tells'] },
      { from: 1151, shows: ['shadow'] },
      { from: 1152, to: 1158, drawn: yard('runs') },
      { from: 1152, to: 1156, shows: ['tells'] },
      { from: 1157, to: 1158, shows: ['aside'] },
    ],
  };
}
