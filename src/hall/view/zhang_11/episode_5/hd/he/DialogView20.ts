import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** The camp: he has something to say to everybody. */
export class DialogView20 extends dialogView(
  image('hers', { x: 330, y: 160, skin: pack5('hd/noHurry/hers.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen1')),
    visits: [{ entry: 920, exits: { 939: 940 } }],
    during: [
      { from: 920, to: 940, music: 1, x: -800 },
      { from: 928, to: 932, drawn: pack5('hd/noHurry/notes.png') },
      { from: 932, shows: ['hers'] },
    ],
  };
}
