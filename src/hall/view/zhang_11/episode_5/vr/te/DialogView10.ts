import { dialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';
import { won } from '../won';

/** The stage, the evening before: two hands on one screen. */
export class DialogView10 extends dialogView(won) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen13.png')],
    visits: [{ entry: 530, exits: { 539: 540 } }],
    during: [
      { from: 530, to: 539, music: 23 },
      // Not before Kexa says so.
      { from: 532, line: 1, drawn: 'champions', withLira: true },
      { from: 533, drawn: 'champions', withLira: true },
      { from: 534, to: 539, drawn: 'glass', shows: ['meets'] },
    ],
  };
}
