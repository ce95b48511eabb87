import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter13, coat, pack, rest } from '../chapter13';

const face = { x: 110, y: 360 };

/** The cabin: one bed, a row of life jackets, and cards until morning. */
export class DialogView5 extends dialogView(
  image('jokers', { x: 180, y: 30, skin: coat('jokers') }),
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
      { from: 216, to: 231, table: 'bed' },
      { from: 220, to: 223, drawn: coat('cards') },
      { from: 228, to: 230, drawn: coat('cards'), shows: ['jokers'] },
      { from: 235, to: 250, drawn: 'asleep' },
      // As soon as nobody speaks.
      { from: 235, line: 1, shows: ['frowns'] },
      { from: 236, shows: ['frowns'] },
      { from: 241, to: 243, shows: ['wakes'] },
    ],
  };
}
