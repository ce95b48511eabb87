import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter13, pack, rest } from '../chapter13';

const face = { x: 110, y: 360 };

/** The cabin: one bed, a row of life jackets, and cards until morning. */
export class DialogView5 extends dialogView(
  image('asleep', { skin: rest('asleep') }),
  image('frowns', { ...face, skin: rest('frowns') }),
  image('wakes', { ...face, skin: rest('wakes') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter13,
    back: [pack('screen4.png')],
    visits: [
      {
        entry: 210,
        exits: { 249: 250 },
        opens: { caption: '20:46 游艇客房' },
        end: '游艇篇 完',
        lastWords: 235,
        isSilentAfter: true,
      },
    ],
    during: [
      { from: 210, to: 250, music: 2 },
      { from: 216, to: 229, table: 'bed' },
      { from: 235, to: 250, drawn: 'asleep' },
      // As soon as nobody speaks.
      { from: 235, line: 1, shows: ['frowns'] },
      { from: 236, shows: ['frowns'] },
      { from: 241, to: 243, shows: ['wakes'] },
    ],
  };
}
