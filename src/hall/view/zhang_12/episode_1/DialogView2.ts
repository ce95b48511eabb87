import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter12 } from '../chapter12';

/** The cake shop: eight chairs, one fork, and no receipt. */
export class DialogView2 extends dialogView(
  dim('noses', image({ skin: 'pack/chapter12/wu_wen.png', y: 368 })),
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
      { from: 132, to: 227, table: 'tea' },
      { from: 156, to: 188, table: 'cake' },
      { from: 211, to: 227, table: 'cake' },
      { from: 228, to: 229, shows: ['noses'] },
      { from: 230, to: 243, table: 'tea' },
      { from: 245, to: 270, music: 2 },
      { from: 245, shows: ['noses'] },
      { from: 246, to: 256, table: 'tea' },
    ],
    choices: {
      150: choice(answer('选他身边的位置', 152), answer('选离他最远的位置', 211)),
      169: choice(answer('吐出来', 171), answer('为了形象吞下去', 181)),
    },
    jumps: { 180: 193, 210: 220 },
    beats: { 245: hotspot({ shows: () => this.noses, ends: 'wait' }) },
    card: { id: 35, role: 1, at: 250 },
  };
}
