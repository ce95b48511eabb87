import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { tremble } from '#game/common/kit/box';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter8, pack1, sound } from '../chapter8';

const race = folder(pack1('race'), '.png');
const lying = folder(pack1('fallen'), '.png');

/** The shopping street: a race that he is winning, until he falls. */
export class DialogView4 extends dialogView(
  image('laughs', { x: 190, y: 190, skin: race('laughs') }),
  image('cares', { x: 190, y: 190, skin: race('cares') }),
  image('fallen', { skin: lying('fallen') }),
  image('shoe', { x: 40, skin: lying('shoe') }),
  image('through', { skin: lying('through') }),
  image('closed', { x: 40, y: 330, skin: lying('closed') }),
  image('stern', { x: 40, y: 330, skin: lying('stern') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter8,
    // He falls.
    box: { entrances: { 183: tremble({ sound: sound(15), blur: [10, 10] }) } },
    back: wide(pack1('screen12')),
    pansSteadily: true,
    visits: [
      { entry: 170, exits: { 199: 200 }, opens: { caption: '08:17  商业街道', from: 0, panTo: -600 } },
    ],
    during: [
      { from: 170, to: 199, music: 2, ambience: 8, x: -600 },
      { from: 171, to: 182, drawn: race('runs') },
      { from: 174, to: 176, shows: ['laughs'] },
      { from: 180, to: 182, shows: ['cares'] },
      { from: 183, to: 199, drawn: 'fallen' },
      { from: 187, shows: ['closed'] },
      { from: 188, shows: ['shoe'] },
      { from: 193, shows: ['through'] },
      { from: 194, to: 199, shows: ['stern'] },
    ],
  };
}
