import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { look } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter6, pack1, pack2 } from '../chapter6';

/** The way home by night: forty minutes with somebody who can not talk. */
export class DialogView4 extends dialogView(
  dim('poster', image({ x: 22, y: 225, skin: pack2('shubg.png') })),
  dim('posterBehind', image({ x: 22, y: 225, skin: pack2('behind.png') })),
  image('startled', { x: 60, y: 160, skin: pack2('drive/startled.png') }),
  image('him', { x: 60, y: 190, skin: pack2('window/him.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter6,
    box: { blackSteps: [655] },
    back: [pack1('screen14.png')],
    visits: [{ entry: 650, exits: { 799: 800 } }],
    during: [
      { from: 650, to: 799, music: 3 },
      { from: 651, to: 686, table: 'seat' },
      { from: 672, to: 675, drawn: pack2('drive/wakes.png'), withLira: true },
      { from: 673, to: 674, shows: ['startled'] },
      { from: 690, to: 692, shows: ['poster'] },
      { from: 696, shows: ['posterBehind'] },
      { from: 702, to: 703, drawn: pack2('window/dark.png') },
      { from: 702, line: 1, shows: ['him'] },
      { from: 703, shows: ['him'] },
    ],
    choices: {
      655: choice(answer('主动找话题', 657), answer('睡觉', 671), answer('继续沉默', 681, 'teoric')),
    },
    jumps: { 670: 690, 680: 690 },
    beats: { 690: look },
  };
}
