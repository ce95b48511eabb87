import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack2 } from '../chapter11';
import { RoleItem2 } from './RoleItem2';

/** Halden's room: he has a question, and somebody comes in through the window. */
export class DialogView1 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    box: RoleItem2,
    back: [pack2('screen10.png')],
    visits: [{ entry: 100, exits: { 129: 130 } }],
    during: [
      { from: 100, to: 129, music: 1, ambience: 14 },
      { from: 101, to: 118, table: 'doctor' },
    ],
  };
}
