import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter9, pack4, turn } from '../chapter9';

/** A hot-pot place with one table free: only for who does not want him to go. */
export class DialogView4 extends dialogView(
  image('held', { x: 200, y: 640, skin: turn('cup_held') }),
  image('solid', { y: 640, skin: turn('cup_solid') }),
  image('asks', { x: 150, y: 110, skin: turn('cup_asks') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter9,
    back: [pack4('screen1.png')],
    visits: [{ entry: 330, exits: { 349: 350 } }],
    during: [
      { from: 330, to: 349, music: 2 },
      { from: 332, to: 343, table: 'hotPot' },
      { from: 337, to: 342, drawn: turn('cup') },
      { from: 338, line: 1, shows: ['held'] },
      { from: 339, to: 341, shows: ['held'] },
      { from: 340, to: 342, shows: ['asks'] },
      { from: 342, shows: ['held'] },
      { from: 342, line: 1, shows: ['solid'] },
    ],
  };
}
