import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter6, pack1 } from '../chapter6';
import { ResGroupsConfigs6 } from '../files';

const face = { x: 230, y: 290 };

/** The manager's office: two people and one chair, again. */
export class DialogView6 extends dialogView(
  image('sweet', { ...face, skin: pack1('chair/sweet.png') }),
  image('worried', { ...face, skin: pack1('chair/worried.png') }),
  image('trembles', { x: 150, y: 560, skin: pack1('chair/trembles.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter6,
    back: wide(pack1('screen1')),
    visits: [
      { entry: 600, exits: { 629: 630 }, opens: { caption: '09:52 经理办公室', from: 0, panTo: -900 } },
    ],
    during: [
      { from: 600, to: 629, music: 1, x: -900 },
      { from: 602, table: 'desk' },
      { from: 604, table: 'desk' },
      { from: 611, table: 'desk' },
      { from: 603, drawn: pack1('chair/sits.png') },
      { from: 605, to: 610, drawn: pack1('chair/sits.png') },
      { from: 605, to: 606, shows: ['sweet'] },
      { from: 609, shows: ['sweet'] },
      { from: 612, to: 614, drawn: pack1('chair/sits.png') },
      { from: 612, shows: ['trembles'] },
      { from: 613, to: 614, shows: ['worried'] },
    ],
    frees: { 600: ResGroupsConfigs6.clearSeen1_600 },
  };
}
