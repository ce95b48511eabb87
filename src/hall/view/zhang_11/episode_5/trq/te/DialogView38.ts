import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack2 } from '../../../chapter11';

/** Halden's office: the weather of a wrist. */
export class DialogView38 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack2('screen10.png')],
    visits: [
      {
        entry: 1780,
        exits: { 1789: 1790 },
        opens: { caption: '15:21 Halden办公室' },
        isSilentAfter: true,
      },
    ],
    during: [
      { from: 1780, to: 1789, music: 2, ambience: 14 },
      { from: 1781, to: 1788, table: 'doctor' },
    ],
  };
}
