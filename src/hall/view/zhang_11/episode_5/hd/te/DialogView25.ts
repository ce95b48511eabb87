import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, look } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** The hall of his flat: a coat has two pockets. */
export class DialogView25 extends dialogView(
  dim('coat', image({ y: 240, skin: pack5('hd/wu_yi1.png') })),
  dim('ring', image({ y: 240, skin: pack5('hd/wu_yi2.png') })),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen8.png')],
    visits: [{ entry: 1120, exits: { 1139: 1140 } }],
    during: [
      { from: 1120, to: 1140, music: 22 },
      { from: 1130, before: 1137, shows: ['coat'] },
      { from: 1132, before: 1137, shows: ['coat', 'ring'] },
    ],
    beats: { 1130: hotspot({ shows: () => this.coat }), 1133: look },
  };
}
