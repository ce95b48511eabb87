import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan, wipeTo } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { aside, chapter8, inHand, morning, pack1 } from '../chapter8';
import { ResGroupsConfigs8 } from '../files';

/** The training room: the last lesson, and a roll call with one name too many. */
export class DialogView2 extends dialogView(
  image('brings', { skin: pack1('breakfast/brings.png') }),
  image('waits', { skin: pack1('breakfast/waits.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter8,
    back: wide(pack1('screen6')),
    pansSteadily: true,
    visits: [
      { entry: 130, exits: { 149: 150 }, opens: { caption: '06:25  V.O.R.X训练室', from: -1950, panTo: 0 } },
      { entry: 300, exits: { 329: 330 }, opens: { caption: '08:28  V.O.R.X训练室', from: 0 } },
    ],
    during: [
      { from: 130, to: 149, music: 1, x: 0 },
      { from: 131, drawn: 'brings' },
      { from: 142, drawn: aside('bites'), withLira: true },
      { from: 145, to: 147, table: 'training' },
      { from: 148, drawn: morning('chair') },
      { from: 300, to: 329, music: 1, x: 0 },
      { from: 304, to: 329, x: -800 },
      { from: 310, before: 317, x: -1442 },
      { from: 308, to: 309, drawn: inHand('calls') },
      { from: 322, drawn: inHand('calls') },
      { from: 317, drawn: 'waits' },
    ],
    beats: {
      145: wipeTo(),
      304: pan(-800),
      310: pan(-1442),
      316: wipeTo(),
      317: pan(-800),
      325: wipeTo(),
      326: wipeTo(),
    },
    frees: { 300: ResGroupsConfigs8.clearTiaoMan1 },
  };
}
