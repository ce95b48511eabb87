import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter20, pack } from '../chapter20';

/** The haunted house: its ghosts are examined. */
export class DialogView3 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter20,
    back: [pack('screen1.png')],
    visits: [
      { entry: 160, exits: { 189: 190 }, opens: { caption: '11:03 游乐园鬼屋', from: -700, panTo: -300 } },
    ],
    during: [{ from: 160, to: 189, music: 1 }],
  };
}
