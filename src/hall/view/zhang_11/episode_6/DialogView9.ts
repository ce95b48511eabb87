import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { moment } from '#game/common/kit/beats';
import { dark, dim } from '#game/common/kit/parts';
import { Door, goesThrough } from '#game/common/kit/props/Door';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5, playSound } from '../chapter11';

/** A room that is on no plan of the hospital, and a child's raincoat in it. */
export class DialogView9 extends dialogView(
  component('door', Door),
  dim('squashed', image({ x: 50, y: 270, skin: pack5('vr/squashed.png') })),
  dim('raincoat', image({ skin: pack5('vr/raincoat.png') })),
  image('palm', { x: 400, y: 400, skin: pack5('vr/palm.png') }),
  image('dark', dark),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen22.png')],
    visits: [{ entry: 300, exits: { 339: 340 } }],
    during: [
      { from: 300, to: 339, music: 1, ambience: 14 },
      { from: 300, to: 302, shows: ['door'] },
      { from: 306, shows: ['squashed'] },
      { from: 311, to: 313, shows: ['raincoat'] },
      { from: 313, line: 1, shows: ['palm'] },
      // It rains in her memory, and not a line longer.
      { from: 315, shows: ['dark'], ambience: 21 },
    ],
    beats: {
      303: goesThrough(() => this.door),
      // Somebody falls into water.
      315: moment(() => playSound(18)),
    },
  };
}
