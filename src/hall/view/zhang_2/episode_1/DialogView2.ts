import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter2, pack1 } from '../chapter2';
import { ResGroupsConfigs2 } from '../files';

/** The dining room, later: what becomes of a hero who is not at home, and what he is in hers. */
export class DialogView2 extends dialogView(
  image('pane', { skin: pack1('pane.png') }),
  image('asks', { skin: pack1('asks.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter2,
    box: { blackSteps: [80] },
    back: [pack1('screen3.png')],
    visits: [{ entry: 51, exits: { 120: 120 }, opens: { pause: 0 } }],
    during: [
      { from: 51, to: 80, music: 20 },
      // He gets up for the fridge, and for the sofa.
      { from: 51, before: 89, table: 'supper' },
      { from: 100, before: 116, table: 'supper' },
      { from: 82, to: 120, music: 24 },
      { from: 58, drawn: 'pane' },
      { from: 112, to: 115, drawn: 'asks' },
    ],
    choices: { 80: choice(answer('担心Varen也会被销毁', 82, 'varen'), answer('觉得很正常', 100)) },
    jumps: { 99: 110 },
    frees: { 51: ResGroupsConfigs2.clearTiaoMan1 },
  };
}
