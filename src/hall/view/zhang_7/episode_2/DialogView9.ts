import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter7, pack1, pack2 } from '../chapter7';

/** The lounge: a bag with two sweets, and a question that stays open. */
export class DialogView9 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter7,
    back: [pack1('screen5.png')],
    visits: [{ entry: 580, exits: { 599: 600 }, end: '第七章 完' }],
    during: [
      { from: 580, to: 599, music: 1 },
      { from: 584, table: 'tea' },
      { from: 584, line: 1, drawn: pack2('mirela/secondSweet.png') },
      { from: 585, to: 586, drawn: pack2('mirela/secondSweet.png') },
    ],
  };
}
