import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter6, pack1 } from '../chapter6';

/** In Teoric's van: a blanket that has always been there, since this morning. */
export class DialogView5 extends dialogView(
  image('sinceToday', { x: 380, y: 560, skin: pack1('kept/sinceToday.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter6,
    back: [pack1('screen13.png')],
    visits: [{ entry: 560, exits: { 569: 600 } }],
    during: [
      { from: 560, to: 569, music: 2, table: 'seat' },
      { from: 563, to: 564, drawn: pack1('kept/blanket.png') },
      { from: 566, drawn: pack1('kept/blanket.png') },
      { from: 566, shows: ['sinceToday'] },
    ],
  };
}
