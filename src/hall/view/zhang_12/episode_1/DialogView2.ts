import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, wipeTo } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter12, fork, shop } from '../chapter12';

/** The cake shop: eight chairs, one fork, and no receipt. */
export class DialogView2 extends dialogView(
  dim('kiss', image({ skin: 'pack/chapter12/wu_wen.png', y: 368 })),
  image('hops', { y: 150, skin: shop('hops') }),
  image('hopsOn', { y: 150, skin: shop('hopsOn') }),
  image('overleaf', { x: 150, y: 250, skin: shop('overleaf') }),
  image('turned', { y: 80, skin: shop('turned') }),
  image('burns', { x: 430, y: 450, skin: fork('burns') }),
  image('written', { x: 60, y: 560, skin: fork('written') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter12,
    back: wide('pack/chapter12/screen3'),
    visits: [
      {
        entry: 130,
        exits: { 269: 270 },
        opens: { caption: '11:42 蛋糕店', from: -1400, panTo: 0 },
        end: '蛋糕篇 完',
        lastWords: 259,
        isSilentAfter: true,
      },
    ],
    during: [
      { from: 130, to: 270, music: 1, x: 0 },
      { from: 131, drawn: shop('couples') },
      { from: 131, line: 1, drawn: shop('table') },
      { from: 132, to: 133, drawn: shop('table') },
      { from: 134, to: 227, table: 'tea' },
      { from: 152, line: 1, drawn: shop('named') },
      { from: 153, drawn: shop('named') },
      { from: 155, drawn: shop('named') },
      { from: 155, line: 1, shows: ['overleaf'] },
      { from: 156, to: 159, table: 'cake' },
      { from: 159, line: 1, drawn: shop('bitten'), lower: 50 },
      { from: 169, drawn: shop('bitten'), lower: 50 },
      { from: 171, to: 172, table: 'cake' },
      { from: 173, to: 177, drawn: shop('bitten'), lower: 50 },
      // It should not hear what is said about it.
      { from: 175, to: 177, shows: ['turned'] },
      { from: 181, to: 186, table: 'cake' },
      { from: 186, line: 1, drawn: shop('again') },
      { from: 187, to: 188, drawn: shop('again') },
      { from: 193, to: 195, drawn: shop('tears'), lower: 80 },
      // She sits at the other end, and he comes chair by chair.
      { from: 211, to: 216, drawn: shop('table') },
      { from: 213, line: 1, shows: ['hops'] },
      { from: 214, to: 215, shows: ['hops'] },
      { from: 216, shows: ['hopsOn'] },
      { from: 217, to: 222, table: 'cake' },
      { from: 223, to: 227, drawn: fork('cream'), withLira: true },
      { from: 228, to: 229, drawn: fork('noses'), withLira: true },
      { from: 230, to: 243, table: 'tea' },
      { from: 237, to: 239, drawn: fork('tin') },
      { from: 242, to: 243, drawn: fork('cream'), withLira: true },
      { from: 245, to: 270, music: 2 },
      { from: 245, shows: ['kiss'] },
      { from: 246, to: 248, drawn: fork('sleeve'), lower: 50 },
      // She sees it before he smells it.
      { from: 247, to: 248, shows: ['burns'] },
      { from: 250, before: 259, back: [shop('free')] },
      { from: 251, to: 256, table: 'tea' },
      { from: 253, to: 255, drawn: fork('receipt') },
      { from: 253, line: 1, shows: ['written'] },
      { from: 254, to: 255, shows: ['written'] },
      { from: 259, to: 270, back: [fork('street')] },
      { from: 265, to: 267, drawn: fork('cuff'), lower: 60 },
      { from: 268, drawn: fork('lower'), lower: 80, withLira: true },
    ],
    choices: {
      150: choice(answer('选他身边的位置', 152), answer('选离他最远的位置', 211)),
      169: choice(answer('吐出来', 171), answer('为了形象吞下去', 181)),
    },
    jumps: { 180: 193, 210: 220 },
    beats: { 245: hotspot({ shows: () => this.kiss, ends: 'wait' }), 259: wipeTo() },
    card: { id: 35, role: 1, at: 250 },
  };
}
