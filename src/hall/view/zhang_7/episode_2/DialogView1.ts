import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { dark, folder } from '#game/common/kit/parts';
import { Rain } from '#game/common/kit/props/Rain';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter7, pack1 } from '../chapter7';

const rain = folder(pack1('rain'), '.png');

/** The street again: a hand over her eyes, and a puddle. */
export class DialogView1 extends dialogView(
  image('muddy', { skin: rain('muddy') }),
  component('rain', Rain),
  image('hand', dark),
) {
  override readonly scene: Scene<this> = {
    ...chapter7,
    back: wide(pack1('screen4')),
    visits: [{ entry: 100, exits: { 119: 120 } }],
    during: [
      { from: 100, to: 119, music: 3, ambience: 9, x: -1200 },
      { from: 100, to: 101, shows: ['hand'] },
      { from: 102, to: 106, drawn: rain('puddle'), withLira: true },
      { from: 102, line: 1, shows: ['muddy'] },
      { from: 103, to: 106, shows: ['muddy'] },
      { from: 107, to: 119, shows: ['rain'] },
      { from: 108, to: 113, drawn: rain('onTheWay'), lower: 70, withLira: true },
    ],
  };
}
