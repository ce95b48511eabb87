import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, lamp, pack2 } from '../chapter11';

/** The shopping street in the morning: a sheet of paper on the door of a cake shop. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack2('screen12')),
    visits: [{ entry: 130, exits: { 139: 140 }, opens: { caption: '08:26 商业街', from: 0, panTo: -1074 } }],
    during: [
      { from: 130, to: 139, music: 1, ambience: 13, x: -1074 },
      { from: 132, line: 1, drawn: lamp('wanted') },
      { from: 133, drawn: lamp('wanted') },
    ],
  };
}
