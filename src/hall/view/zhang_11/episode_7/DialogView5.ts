import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { caption } from '#game/common/kit/beats';
import { messenger } from '#game/common/kit/chats';
import type { Scene } from '#game/common/kit/scene';
import { address, chapter11, pack5 } from '../chapter11';
import { fromShanghai } from './words';

/** The office in Shanghai: whoever is cross types full stops, and a form asks who he is. */
export class DialogView5 extends dialogView(
  image('neighbour', { x: 480, y: 500, skin: address('neighbour') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen26.png')],
    visits: [
      {
        entry: 230,
        exits: { 289: 290 },
        opens: { pause: 0, after: messenger({ title: 'Halden', thread: fromShanghai, ends: 270 }) },
      },
    ],
    during: [
      { from: 230, to: 290, music: 1 },
      { from: 271, to: 279, table: 'desk' },
      { from: 272, to: 275, drawn: address('form') },
      { from: 273, to: 275, shows: ['neighbour'] },
    ],
    beats: { 270: caption('14:26 上海分部办公室') },
  };
}
