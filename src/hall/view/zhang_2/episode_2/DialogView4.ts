import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { inTurn, pan } from '#game/common/kit/beats';
import { closer } from '#game/common/kit/camera';
import { game } from '#game/common/kit/games';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter2, pack2 } from '../chapter2';
import { FittingRoom } from './FittingRoom';

/** The mall: a coat with two rows of buttons, and a receipt. */
export class DialogView4 extends dialogView(
  // Over the curtain in the background, when he has drawn it aside.
  image('booth', { x: 168, y: 398, skin: pack2('booth.png') }),
  image('dressed', { x: 168, y: 398, skin: pack2('dressed.png') }),
  inFront(component('box_lian', FittingRoom)),
) {
  override readonly scene: Scene<this> = {
    ...chapter2,
    box: { blackSteps: [131] },
    back: wide(pack2('screen9')),
    visits: [{ entry: 1000, exits: { 161: 161 }, opens: { caption: '10:21 某商场内' } }],
    during: [
      { from: 1000, before: 131, music: 21, ambience: 2 },
      { from: 131, to: 161, music: 25, ambience: 2 },
      { from: 1000, to: 130, x: -160 },
      { from: 131, to: 161, x: -1369, scale: 1.1 },
      { from: 136, line: 1, shows: ['dressed'] },
      { from: 137, shows: ['dressed'] },
      { from: 138, drawn: pack2('noNumber.png') },
      { from: 144, line: 1, shows: ['dressed'] },
      { from: 145, shows: ['dressed'] },
      { from: 146, drawn: pack2('noNumber.png') },
      { from: 147, to: 154, shows: ['booth'] },
      { from: 155, to: 157, drawn: pack2('givesBack.png') },
      { from: 158, shows: ['booth'] },
      { from: 159, to: 160, drawn: pack2('receipt.png') },
    ],
    beats: { 131: inTurn(pan(-1369, { ms: 1000 }), closer(1.1)) },
    choices: {
      131: {
        ...choice(
          answer(
            '去看看',
            game(() => this.box_lian, { waitsAt: 133 }),
          ),
          answer('再等等', 140),
        ),
        isForgotten: true,
      },
    },
    jumps: { 139: 146 },
    card: [
      { id: 3, role: 1, at: 137 },
      { id: 3, role: 1, at: 145 },
    ],
  };
}
