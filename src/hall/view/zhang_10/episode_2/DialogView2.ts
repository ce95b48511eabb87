import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter10, pack1, standsThere } from '../chapter10';

const table = folder(pack1('table'), '.png');

/** The canteen: somebody would like to know how late the stream is. */
export class DialogView2 extends dialogView(image('advertisement', { ...standsThere, x: 410 })) {
  override readonly scene: Scene<this> = {
    ...chapter10,
    back: wide(pack1('screen4_dusk')),
    visits: [{ entry: 240, exits: { 259: 260 }, opens: { from: -283 } }],
    during: [
      { from: 240, to: 259, music: 1, ambience: 8 },
      // One looks past Mirela at the other one; past Dorin nobody can.
      { from: 241, before: 243, shows: ['advertisement'] },
      { from: 244, before: 250, shows: ['advertisement'] },
      { from: 247, to: 248, drawn: table('on') },
      { from: 251, to: 259, shows: ['advertisement'] },
      { from: 241, to: 257, table: 'canteen' },
    ],
  };
}
