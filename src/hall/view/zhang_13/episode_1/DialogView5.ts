import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter13, pack } from '../chapter13';

/** The cabin: one bed, a row of life jackets, and cards until morning. */
export class DialogView5 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter13,
    back: [pack('screen4.png')],
    visits: [
      {
        entry: 210,
        exits: { 249: 250 },
        opens: { caption: '20:46 游艇客房' },
        end: '游艇篇 完',
        isSilentAfter: true,
      },
    ],
    during: [{ from: 210, to: 250, music: 2 }],
  };
}
