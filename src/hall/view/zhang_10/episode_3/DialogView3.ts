import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter10, pack3 } from '../chapter10';

const tells = folder(pack3('tells'), '.png');

/** The manager's office: a bridge that she does not step on. */
export class DialogView3 extends dialogView(
  image('leaves', { skin: tells('leaves') }),
  image('tear', { x: 60, y: 430, skin: tells('tear') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter10,
    back: wide(pack3('screen3')),
    visits: [{ entry: 300, exits: { 329: 330 } }],
    during: [
      { from: 300, to: 329, music: 2, x: -900 },
      { from: 304, to: 329, drawn: 'leaves' },
      { from: 301, to: 303, table: 'desk' },
      { from: 306, to: 329, shows: ['tear'] },
    ],
  };
}
