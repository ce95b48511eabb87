import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter2, pack2 } from '../chapter2';

/** The street: people take him for somebody who plays him. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter2,
    back: wide(pack2('screen3')),
    visits: [{ entry: 103, exits: { 107: 107 }, opens: { caption: '10:06 建设路', from: -1500, panTo: 0 } }],
    during: [
      { from: 103, before: 502, music: 21, ambience: 0 },
      { from: 502, to: 107, music: 22, ambience: 0 },
    ],
  };
}
