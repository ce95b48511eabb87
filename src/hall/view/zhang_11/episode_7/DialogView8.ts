import { component } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { Door, goesThrough } from '#game/common/kit/props/Door';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack2 } from '../chapter11';
import { RoleItem7 } from './RoleItem7';

/** His office: she has come by the night train, and for the first time nothing is the matter. */
export class DialogView8 extends dialogView(component('door', Door)) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    box: RoleItem7,
    back: [pack2('screen10.png')],
    visits: [
      {
        entry: 340,
        exits: { 369: 370 },
        opens: { caption: '10:46 Halden办公室', after: goesThrough(() => this.door, 'next') },
      },
    ],
    during: [
      { from: 340, to: 370, music: 22, ambience: 14 },
      { from: 340, shows: ['door'] },
    ],
  };
}
