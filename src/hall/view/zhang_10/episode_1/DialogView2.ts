import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter10, pack1, standsThere } from '../chapter10';

const toast = folder(pack1('toast'), '.png');
const table = folder(pack1('table'), '.png');

/** The canteen: a vow over two chicken legs. */
export class DialogView2 extends dialogView(image('advertisement', standsThere)) {
  override readonly scene: Scene<this> = {
    ...chapter10,
    back: wide(pack1('screen4')),
    visits: [
      {
        entry: 150,
        exits: { 179: 180 },
        opens: { caption: '12:43 青训食堂', from: 0, panTo: -283, ms: 1500 },
      },
    ],
    during: [
      { from: 150, to: 179, music: 2, ambience: 8 },
      { from: 151, shows: ['advertisement'] },
      { from: 155, shows: ['advertisement'] },
      { from: 156, to: 169, table: 'canteen' },
      { from: 156, to: 157, drawn: toast('tastesBad') },
      { from: 164, drawn: toast('upper') },
      { from: 165, to: 166, drawn: table('silent') },
    ],
  };
}
